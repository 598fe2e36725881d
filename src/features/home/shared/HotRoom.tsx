/*
 * Lays out the first rooms of a list as three small cards in a row, with an optional large card
 * for the very first above them. Taps on both kinds of card go through one handler, which adds the
 * name of this list before calling the caller's `onPress`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { AudioRoomCell } from '@/features/voiceRoom/shared/AudioRoomCell';
import { RecommendTitle } from '@/features/voiceRoom/shared/RecommendTitle';
import { useRoomLookups } from '@/features/voiceRoom/shared/useRoomLookups';
import { useEvent } from '@/ui/hooks/useEvent';
import { Rows } from '@/ui/page/SectionGuard';
import { HotRoomCell, type RecommendedRoom } from './HotRoomCell';

interface HotRoomProps<Room> {
  roomList?: readonly Room[] | null;
  /** Translated here. */
  title?: string;
  /** `from` names this list in the room entry's report. */
  onPress?: (room: Room, from: string) => void;
  onPressMore?: () => void;
  /** On a home: some room above the title. */
  homeUI?: boolean;
  /** The first room gets a large card above the three small ones. */
  supperHot?: boolean;
  themeTitleIcon?: string;
}

const hotColors = ['#FFDF99', '#FFB0D5', '#EA8FFF', '#B396FF', '#81CFFF'];

/**
 * Generic, so that the caller gets its own room type back in `onPress`. `memo` drops the type
 * parameter, hence the cast at the export.
 */
function HotRooms<Room extends RecommendedRoom>(props: HotRoomProps<Room>) {
  const {
    roomList,
    title = '热门语音房',
    onPressMore,
    homeUI = false,
    supperHot = false,
    themeTitleIcon,
  } = props;
  const enter = useEvent((room: Room) => props.onPress?.(room, '推荐房间'));
  // A null list, an empty one and one whose first entry is missing all draw nothing, title
  // included.
  if (!roomList?.[0]) return null;

  // Room 0 already has the large card when `supperHot` is set, so the small ones begin at 1. With
  // two rooms, slot 1 is filled while 2 and 3 read undefined, which `HotRoomCell` draws as empty
  // space.
  const slots = supperHot ? [1, 2, 3] : [0, 1, 2];
  return (
    <View style={styles.section}>
      <RecommendTitle
        titile={title}
        icon={require('@assets/img/home/hot_icon.png')}
        iconStyle={styles.icon}
        themeTitleIcon={themeTitleIcon}
        onPress={onPressMore}
        container={homeUI ? styles.homeTitle : styles.title}
      />
      <Rows>{supperHot ? <LargeCard room={roomList[0]} onPress={enter} /> : null}</Rows>
      <View style={styles.row}>
        <Rows>
          {slots.map((slot) => (
            <HotRoomCell key={slot} data={roomList[slot]} onPress={enter} />
          ))}
        </Rows>
      </View>
    </View>
  );
}

/** Three recommended voice rooms under a title; nothing without rooms. */
export const HotRoom = memo(HotRooms) as typeof HotRooms;

/**
 * A component of its own, so that `useRoomLookups` runs only when a large card is drawn.
 */
function LargeCard<Room extends RecommendedRoom>({
  room,
  onPress,
}: {
  room: Room;
  onPress: (room: Room) => void;
}) {
  const { getThemeSource, getRoomTabConfig, discoDancingBoxList } = useRoomLookups();
  return (
    <AudioRoomCell
      hotCell
      data={room}
      customListColors={hotColors}
      themeSource={getThemeSource(room)}
      roomTabConfig={getRoomTabConfig(room.child_type)}
      discoDancingBoxList={discoDancingBoxList}
      onPress={onPress}
    />
  );
}

/**
 * The title and the row below share the width 689, which keeps their edges in line and is about
 * three `HotRoomCell` slots of 230. Change them together.
 */
const title = { width: scaleSizeW(689), marginBottom: scaleSizeW(23) };

const styles = StyleSheet.create({
  section: { alignItems: 'center' },
  title,
  homeTitle: { ...title, marginTop: scaleSizeW(20) },
  icon: { width: scaleSizeW(40), height: scaleSizeW(43), marginRight: scaleSizeW(14) },
  row: { width: scaleSizeW(689), flexDirection: 'row' },
});
