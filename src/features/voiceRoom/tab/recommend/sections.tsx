import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { Rows } from '@/ui/page/SectionGuard';
import { RecommendTitle } from '../../shared/RecommendTitle';
import { useRoomLookups } from '../../shared/useRoomLookups';
import { collectedRooms, roomsIn } from '../../state/roomSources';
import { FMRoomCell } from '../cards/FMRoomCell';
import { useCollectedRoomEditing } from '../collect/useCollectedRoomEditing';
import type { Room } from '../enterVoiceRoom';
import { RoomTile } from './RoomTile';

interface SectionProps {
  themeTitleIcon?: string;
  /** `from` names the section to the host. */
  onPress: (room: Room, from?: string) => void;
}

export function FMRoom({
  roomList,
  themeTitleIcon,
  onPress,
  onPressMore,
}: SectionProps & { roomList: readonly Room[]; onPressMore: () => void }) {
  if (roomList.length === 0) return null;
  return (
    <Section
      title="FM推荐房"
      icon={require('@assets/img/voiceTab/title_fm.png')}
      {...{ themeTitleIcon, onPressMore }}
    >
      <View style={styles.cards}>
        <Rows>
          {roomList.slice(0, 4).map((room) => (
            <FMRoomCell key={room.room_id} hotCell data={room} onPress={onPress} />
          ))}
        </Rows>
      </View>
    </Section>
  );
}

export function AudioCollectRoomsView({ themeTitleIcon, onPress }: SectionProps) {
  const rooms = useAppSelector((state) => roomsIn(state, collectedRooms));
  const { getThemeSource } = useRoomLookups();
  const { edit, dialogs } = useCollectedRoomEditing();
  return (
    <>
      {rooms.isEmpty() ? null : (
        <Section
          title="我的收藏"
          icon={require('@assets/img/voiceTab/title_collect.png')}
          themeTitleIcon={themeTitleIcon}
        >
          <View style={styles.tiles}>
            <Rows>
              {rooms.toArray().map((room) => (
                <RoomTile
                  key={room.room_id}
                  room={room}
                  theme={getThemeSource(room)}
                  from="收藏房间"
                  onPress={onPress}
                  onPressEdit={edit}
                />
              ))}
            </Rows>
          </View>
        </Section>
      )}
      {dialogs}
    </>
  );
}

/** The rooms that the user visited last. */
export function AudioRecommendRoomsView({
  itemDatas,
  themeTitleIcon,
  onPress,
}: SectionProps & { itemDatas: readonly Room[] }) {
  if (itemDatas.length === 0) return null;
  return (
    <Section
      title="我的足迹"
      icon={require('@assets/img/voiceTab/title_history.png')}
      themeTitleIcon={themeTitleIcon}
    >
      <View style={styles.tiles}>
        <Rows>
          {itemDatas.map((room, place) => (
            <RoomTile key={`${place}:${room.room_id}`} room={room} from="我的足迹" onPress={onPress} />
          ))}
        </Rows>
      </View>
    </Section>
  );
}

interface FrameProps {
  title: string;
  icon: number;
  themeTitleIcon?: string;
  onPressMore?: () => void;
  children: ReactNode;
}

function Section({ title, icon, themeTitleIcon, onPressMore, children }: FrameProps) {
  return (
    <View style={styles.section}>
      <RecommendTitle
        titile={title}
        icon={icon}
        iconStyle={styles.icon}
        themeTitleIcon={themeTitleIcon}
        hidesMore={!onPressMore}
        onPress={onPressMore}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: scaleSizeW(690), alignSelf: 'center', gap: scaleSizeW(14) },
  icon: { marginRight: scaleSizeW(14) },
  // As far below their title as the hot rooms. A little wider than two cards, so that rounding never breaks their line.
  cards: { marginTop: scaleSizeW(9), marginRight: -1, flexDirection: 'row', flexWrap: 'wrap' },
  tiles: {
    paddingLeft: scaleSizeW(10),
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: scaleSizeW(15),
    rowGap: scaleSizeW(20),
  },
});
