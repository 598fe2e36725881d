/*
 * Lists the rooms of the world battle as a table, and opens the game as a spectator when a row is
 * tapped. The request goes to the paging hook, while the rows themselves are read from the store,
 * so the table redraws when the store's list changes. The heading strip and the rows lay out their
 * cells through the same column component, which keeps them aligned.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { formatXiuXianCount } from '@/core/utils/formatUtils';
import { press } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { XiuXianFrame } from '../parts/XiuXianFrame';
import { openGame, worldBattleRooms } from '../state/requests';
import type { WorldBattleRoom } from '../state/worldBattle';

/**
 * Merges this route into the app-wide map of route parameters; `undefined` says that the screen
 * takes none.
 */
declare global {
  interface RouteParams {
    WorldBattleRooms: undefined;
  }
}

/**
 * Used both for the list's `rowHeight` and for the row's own style; the two must agree, or the
 * list would reckon with the wrong row positions.
 */
const ROW_HEIGHT = scaleSizeW(94);
/**
 * Matched by position with the four cells that `RoomRow` builds, so a column must be added or
 * moved in both places.
 */
const titles = ['序号', '房间战力', '奖励倍数', '当前热度'];
/**
 * Kept outside the component so that the list gets the same function on each render. The place is
 * counted from one: index 0 shows 1.
 */
const renderRow = (room: WorldBattleRoom, index: number) => <RoomRow room={room} place={index + 1} />;

/** The rooms of the running world battle, to be watched in the game. */
export default function WorldBattleRooms() {
  const rooms = useAppSelector(({ xiuxian }) => xiuxian.worldBattleRoomList);
  const paging = usePaging({ first: worldBattleRooms });
  return (
    <XiuXianFrame title="zuzo房间列表" onBack={useCloseSelf()}>
      <View style={styles.panel}>
        <View style={styles.strip}>
          <Columns
            cells={titles.map((title) => (
              <Text key={title} style={styles.title}>
                {tranlationText(title)}
              </Text>
            ))}
          />
        </View>
        <PagedList
          rows={rooms}
          renderRow={renderRow}
          paging={paging}
          rowHeight={ROW_HEIGHT}
          footer={null}
          failedFooter={null}
          empty={null}
        />
        <Text style={styles.hint}>{tranlationText('点击进入对应的房间')}</Text>
      </View>
    </XiuXianFrame>
  );
}

function RoomRow({ room, place }: { room: WorldBattleRoom; place: number }) {
  const dispatch = useAppDispatch();
  const watch = () => dispatch(openGame(`audience_world_id_${room._id}`, { audience_room_id: room._id }));
  // Splits the formatted power into number and unit so that they can be coloured apart: a text
  // such as `12.5万` gives `12.5` and `万`. If the text doesn't start with a number, the power stays
  // undefined and the unit empty.
  const [, power, unit = ''] =
    /^(-?\d+(?:\.\d+)?)(.*)$/.exec(formatXiuXianCount(room.average_combat_power)) ?? [];
  // The nested text takes its size from the outer one and overrides just colour and weight, so
  // number and unit share a line and a baseline.
  const figure = (value: ReactNode, after: string) => (
    <Text style={styles.text}>
      <Text style={styles.value}>{value}</Text>
      {tranlationText(after)}
    </Text>
  );
  const heat = (
    <>
      <Text style={styles.text}>{room.heat_value}</Text>
      <Image source={require('@assets/img/xiuxian/heat.png')} style={sized(28)} />
    </>
  );
  const number = <Text style={styles.text}>{place}</Text>;
  return (
    <View style={styles.row}>
      <Plate
        source={
          room.is_self
            ? require('@assets/img/xiuxian/room_self_bg.png')
            : require('@assets/img/xiuxian/room_item_bg.png')
        }
        size={[660, 74]}
        onPress={() => press(`WorldBattleRooms_${room._id}`, watch)}
      >
        <Columns cells={[number, figure(power, unit), figure(room.awards_rate, '倍'), heat]} />
      </Plate>
    </View>
  );
}

/**
 * The first column is 124 wide and the others split the rest evenly: of 660, three columns get
 * about 179 each. Cells never change order, so their index will do as a key.
 */
const Columns = ({ cells }: { cells: readonly ReactNode[] }) => (
  <View style={styles.columns}>
    {cells.map((cell, column) => (
      <View key={column} style={[styles.cell, column === 0 ? styles.first : styles.share]}>
        {cell}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    width: scaleSizeW(703),
    marginTop: scaleSizeW(44),
    marginBottom: scaleSizeW(40) + BOTTOM_PADDING,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: scaleSizeW(28),
    borderWidth: scaleSizeW(3),
    borderColor: '#EBCB85',
    backgroundColor: 'rgba(238, 238, 252, 0.94)',
  },
  strip: {
    height: scaleSizeW(76),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#453C9A',
  },
  title: writing(25, inks.gold, '600'),
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  columns: { width: scaleSizeW(660), flexDirection: 'row' },
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleSizeW(4) },
  first: { width: scaleSizeW(124) },
  share: { flex: 1 },
  text: writing(26, inks.dark),
  value: { color: inks.amber, fontWeight: '700' },
  hint: { ...writing(24, inks.quiet), marginVertical: scaleSizeW(20), textAlign: 'center' },
});
