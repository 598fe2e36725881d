/*
 * Draws the small card of one room and picks the cover for it. The cover carries the family label
 * and two figures; below it stand the title and a line with the name and the number of people. A
 * tap passes the room object back unchanged.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RoomCover, RoomFigure } from '@/features/voiceRoom/shared/coverParts';
import { FamilyRoomLable } from '@/features/voiceRoom/shared/FamilyRoomLable';
import { defaultCover } from '@/features/voiceRoom/shared/roomLooks';
import type { AudioRoomFields } from '@/features/voiceRoom/state/AudioRoom';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, radii } from '@/ui/theme/theme';

/** A record, or a room as the server sent it. */
export type RecommendedRoom = Partial<AudioRoomFields>;

/**
 * The address in `cover` wins over `image`. An empty string in either counts as missing, and with
 * neither `defaultCover` is used.
 */
export function coverOf({ cover, image }: RecommendedRoom) {
  const uri = cover?.url || image;
  return uri ? { uri } : defaultCover;
}

interface HotRoomCellProps<Room> {
  /**
   * May be missing, as `HotRoom` also reads slots past the end of a short list.
   */
  data?: Room;
  onPress: (room: Room) => void;
}

/** The small card of a recommended room. */
export function HotRoomCell<Room extends RecommendedRoom>({ data, onPress }: HotRoomCellProps<Room>) {
  // Without a `room_id` the slot stays as an empty view of the same size, so the other cards keep
  // their columns: a single room stands at the left rather than in the middle.
  if (!data?.room_id) return <View style={styles.slot} />;
  return (
    <View style={styles.slot}>
      <TouchableOpacity
        testID="hot-room"
        activeOpacity={0.7}
        onPress={() => onPress(data)}
        style={styles.card}
      >
        <RoomCover source={coverOf(data)} size={173} style={styles.cover}>
          <FamilyRoomLable
            groupInfo={data.grp_info}
            displayTM
            style={styles.family}
            textStyle={styles.familyName}
          />
          <View style={styles.figures}>
            <RoomFigure glyph={iconGlyphs.popularity} value={data.pop} />
            <RoomFigure glyph={iconGlyphs.liked} value={data.like} />
          </View>
        </RoomCover>
        <Text numberOfLines={1} style={styles.title}>
          {data.subject || data.title}
        </Text>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={styles.name}>
            {data.name}
          </Text>
          <RoomFigure glyph={iconGlyphs.people} value={data.userCount} style={styles.people} />
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * A card of 210 in a slot of 230 leaves 10 on each side, and its padding of 18 leaves 174 for the
 * cover of 173. The theme's `card` is spread first so that the sizes here win. In the foot the
 * name takes the spare width and is cut when long, while the number of people doesn't shrink.
 */
const styles = StyleSheet.create({
  slot: { width: scaleSizeW(230), height: scaleSizeW(280), alignItems: 'center' },
  card: { ...card, width: scaleSizeW(210), height: scaleSizeW(280), padding: scaleSizeW(18) },
  cover: { borderRadius: radii.medium },
  family: { position: 'absolute', left: scaleSizeW(4), top: scaleSizeW(8) },
  familyName: { maxWidth: scaleSizeW(160) },
  figures: { paddingLeft: scaleSizeW(10), paddingBottom: scaleSizeW(6) },
  title: {
    marginTop: scaleSizeW(8),
    fontSize: setSpText(24),
    lineHeight: setSpText(36),
    fontWeight: '500',
    color: colors.strong,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  name: { flex: 1, fontSize: setSpText(20), color: colors.quiet },
  people: { flexShrink: 0, color: colors.main },
});
