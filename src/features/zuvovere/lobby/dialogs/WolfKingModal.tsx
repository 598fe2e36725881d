/*
 * Lets the player pick one of at most two table sizes and then start matching. `TableChoice` owns
 * the selection and passes the chosen row up to `start`, which holds the room entry in
 * `useAfterClose` and closes the dialog; the end of the closing animation sets the match off. The
 * table sizes come from the app's configuration, with a built-in pair to fall back on. Leaving by
 * the close button holds nothing, so no match follows.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { useAppSelector } from '@/core/store/connect';
import type { WolfKingType } from '@/core/store/state/appConfig';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { matchInto } from '../../parts/matching';
import { night } from '../../parts/NightScreen';
import { Plate } from '../../parts/Plate';

/**
 * The same name goes to `useMayShow` and to `TcModal`; keep the two in step, as both identify this
 * dialog by it.
 */
const NAME = 'WolfKingModal';

/**
 * Stands in when `readRows` finds no rows in the configuration. A row's `type` is what `matchInto`
 * gets; `title` is a text key that is translated on display.
 */
const builtInTypes: readonly WolfKingType[] = [
  { type: 'simple_9', title: '9人局' },
  { type: 'high_king', title: '12人局' },
];

/**
 * `chosen` and `other` are the two looks of a table cell, `start` and `waiting` those of the match
 * button, which waits until a cell is picked.
 */
const pictures = {
  chosen: require('@assets/img/zuvovere/wolf_king_type_s.png'),
  other: require('@assets/img/zuvovere/wolf_king_type_n.png'),
  start: require('@assets/img/zuvovere/wolf_king_modal_match_s.png'),
  waiting: require('@assets/img/zuvovere/wolf_king_modal_match_n.png'),
};

/** The choice of a table size for the tournament; the match starts once the dialog has gone. */
export function WolfKingModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const afterClose = useAfterClose();
  const mayShow = useMayShow(NAME);

  // Hold first, then close: the held entry has to be in place before the closing animation can
  // end. `child_type` tells apart variants that share a `type`, so both go into the match.
  const start = ({ type, child_type }: WolfKingType) => {
    afterClose.hold(() =>
      enterRoom({ ...matchInto(type, child_type), enter_room_from: '狼王争霸赛', entry_from: 'wolf_king' }),
    );
    onClose();
  };

  // One that is closing stays: its match starts when it has gone.
  if (!mayShow && visible) return null;
  return (
    <TcModal name={NAME} visible={visible} onClose={onClose} onAnimationEnd={afterClose.onAnimationEnd}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('关闭')}
        onPress={() => onClose()}
        style={styles.close}
      >
        <CachedImage
          source={require('@assets/img/zuvovere/wolf_king_modal_close.png')}
          style={styles.cross}
        />
      </TouchableOpacity>
      <TableChoice onStart={start} />
    </TcModal>
  );
}

/**
 * Keeps the selection apart from the dialog, so tapping a cell re-renders this panel and not
 * `WolfKingModal`.
 */
function TableChoice({ onStart }: { onStart: (type: WolfKingType) => void }) {
  const configured = useAppSelector((state) => state.checkRegisterReducer.data?.wolf_king_types);
  const gameTypes = readRows(configured) ?? builtInTypes;
  // By place: two variants can share a type.
  const [chosenPlace, setChosenPlace] = useState(-1);
  // At -1, or past the end of a list that has become shorter, this is undefined; the button then
  // stays disabled and shows its waiting look.
  const chosen = gameTypes[chosenPlace];
  return (
    <Plate source={require('@assets/img/zuvovere/wolf_king_modal_bg.png')} style={styles.panel}>
      <Text style={styles.title}>{tranlationText('狼王争霸赛')}</Text>
      <Text style={styles.prompt}>{tranlationText('请选择对局人数')}</Text>
      <View style={styles.cells}>
        {gameTypes.slice(0, 2).map(({ title }, place) => (
          <TouchableOpacity
            key={place}
            accessibilityRole="radio"
            aria-checked={place === chosenPlace}
            onPress={() => setChosenPlace(place)}
          >
            <Plate source={place === chosenPlace ? pictures.chosen : pictures.other} style={styles.cell}>
              <Text style={[styles.label, place === chosenPlace && styles.lit]}>{tranlationText(title)}</Text>
            </Plate>
          </TouchableOpacity>
        ))}
      </View>
      <TouchableOpacity
        testID="wolf-king-start"
        accessibilityRole="button"
        disabled={!chosen}
        onPress={() => chosen && onStart(chosen)}
      >
        <Plate source={chosen ? pictures.start : pictures.waiting} style={[styles.cell, styles.start]}>
          <Text style={[styles.label, chosen && styles.lit]}>{tranlationText('开始匹配')}</Text>
        </Plate>
      </TouchableOpacity>
    </Plate>
  );
}

/**
 * The panel's heights are fixed and add up: 42 + 66 + 14 + 38 + 40 + 110 + 40 + 84 = 434 of its
 * 490 units. Two cells and their gap take 230 + 36 + 230 = 496 of 620 in width, so a third cell
 * would not fit.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginBottom: scaleSizeW(16) },
  cross: { width: scaleSizeW(60), height: scaleSizeW(60) },
  panel: {
    width: scaleSizeW(620),
    height: scaleSizeW(490),
    alignItems: 'center',
    paddingTop: scaleSizeW(42),
  },
  title: { fontSize: setSpText(46), lineHeight: scaleSizeW(66), fontWeight: '800', color: night.gold },
  prompt: {
    marginTop: scaleSizeW(14),
    fontSize: setSpText(26),
    lineHeight: scaleSizeW(38),
    color: '#FFE3DC',
  },
  cells: {
    height: scaleSizeW(110),
    flexDirection: 'row',
    gap: scaleSizeW(36),
    marginVertical: scaleSizeW(40),
  },
  cell: { width: scaleSizeW(230), height: scaleSizeW(110), alignItems: 'center', justifyContent: 'center' },
  start: { width: scaleSizeW(340), height: scaleSizeW(84) },
  label: { fontSize: setSpText(34), fontWeight: '700', color: '#CD8B59' },
  lit: { color: night.gold },
});
