/*
 * Draws a room as a card for a grid: a square cover with figures, badges and buttons on it, then
 * the title, the owner's name and some of the people inside. The card keeps no state; what it
 * shows comes from the room it is given, and a press hands that same room back. The one thing
 * steered from outside is the shaking lucky bag, through the ref, so that it can stop and start
 * without drawing the card again. The same card serves the recommended rooms, where it leaves
 * several parts out.
 */
import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, radii, textStyles } from '@/ui/theme/theme';
import { RoomCover, RoomFigure, RoomLevelBadge, RoomTrophy } from '../../shared/coverParts';
import { RoomFamilyBadge } from '../../shared/FamilyRoomLable';
import { OtherUsers } from '../../shared/OtherUsers';
import { PetIconView } from '../../shared/PetIconView';
import { RoomFloatButtonView } from '../../shared/RoomFloatButtonView';
import { defaultCover } from '../../shared/roomLooks';
import { ShakeAnimation, type ShakeHandle } from '../../shared/ShakeAnimation';
import type { AudioRoomFields } from '../../state/AudioRoom';

/**
 * For the owner of the list, to let the bag shake only while its card is worth moving.
 */
export interface FMRoomCellHandle {
  setLuckyBagStatus(visible: boolean): void;
}

/**
 * Room is the caller's own type, so onPress receives it whole and not cut down to the fields drawn
 * here.
 */
interface FMRoomCellProps<Room> {
  ref?: Ref<FMRoomCellHandle>;
  data?: Room | null;
  /** Among the recommended rooms: without level, trophy, lucky bag and pet. */
  hotCell?: boolean;
  onPress: (room: Room) => void;
}

/**
 * The height of a whole grid place, gap included. It is exported so that a list can compute
 * positions from the same number that the style uses.
 */
export const FM_ROW_HEIGHT = scaleSizeW(440);

/**
 * The fields are partial because other lists bring rooms with fewer of them; a part without its
 * field must cope with undefined.
 */
function Cell<Room extends Partial<AudioRoomFields>>({
  ref,
  data: room,
  hotCell,
  onPress,
}: FMRoomCellProps<Room>) {
  const bag = useRef<ShakeHandle>(null);
  // The bag is mounted only for a room that has one and is not a hotCell. Otherwise the ref is
  // null and the call does nothing.
  useImperativeHandle(ref, () => ({
    setLuckyBagStatus: (visible) =>
      visible ? bag.current?.resumeShakeAnimation() : bag.current?.pauseShakeAnimation(),
  }));
  // Without a room or its id nothing is drawn, not even an empty place. This comes after the
  // hooks, which must run in the same order at each render.
  if (!room?.room_id) return null;

  // An empty address counts as missing, so the choice goes from the cover to the image and then to
  // the default picture.
  const uri = room.cover?.url || room.image;
  // One part goes on the touchable and the other on the line with the name; the helper only needs
  // to know whether the room has an active_info.
  const { row, words } = rowAndWords(Boolean(room.active_info));
  // The badge and the trophy both take this value, so a single 0 covers the two of them for a
  // recommended room.
  const level = hotCell ? 0 : room.room_level;
  // A userCount of 0 hides its figure, while the other figures are drawn whatever their value. The
  // pet is a sibling of the touchable, so it lies over the card's corner and does not fade with it
  // during a press.
  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...row}
        testID={`room-${room.room_id}`}
        activeOpacity={0.7}
        onPress={() => onPress(room)}
        style={styles.card}
      >
        <RoomCover source={uri ? { uri } : defaultCover} size={288} style={styles.cover}>
          <View style={styles.figures}>
            <View>
              <RoomFigure glyph={iconGlyphs.roomNumber} value={room.room_id} />
              <RoomFigure glyph={iconGlyphs.liked} value={room.like} />
            </View>
            <View style={styles.right}>
              {room.userCount ? <RoomFigure glyph={iconGlyphs.people} value={room.userCount} /> : null}
              <RoomFigure glyph={iconGlyphs.popularity} value={room.pop} />
            </View>
          </View>
          {room.lucky_bag_url && !hotCell ? (
            <ShakeAnimation ref={bag} imageSource={room.lucky_bag_url} style={styles.bag} />
          ) : null}
          <RoomFamilyBadge room={room} style={styles.family} />
          <RoomLevelBadge level={level} style={styles.level} />
          <RoomTrophy level={level} style={styles.trophy} />
          <RoomFloatButtonView
            roomId={room.room_id}
            setTop={room.set_top}
            needPassword={room.needPassword}
            activeInfo={room.active_info}
            container={styles.floats}
          />
        </RoomCover>
        <Text numberOfLines={1} style={styles.title}>
          {room.subject || room.title}
        </Text>
        <View {...words} style={styles.people}>
          <Text numberOfLines={1} style={styles.name}>
            {room.name}
          </Text>
          <OtherUsers users={room.users} container={styles.users} />
        </View>
      </TouchableOpacity>
      {hotCell ? null : <PetIconView petInfo={room.pet} container={styles.pet} />}
    </View>
  );
}

/**
 * memo alone would lose the type parameter, and the cast gives it back. The comparison is shallow:
 * a room changed in place is not drawn again, and a new onPress at each render would defeat it.
 */
export const FMRoomCell = memo(Cell) as typeof Cell;

/**
 * The numbers depend on each other. The place of 345 by 440 leaves 10 on each side of the card of
 * 325 by 420, and the card less its two paddings of 18.5 leaves 288, the size given to the cover.
 * A change to the width or padding of the card needs a new cover size.
 */
const styles = StyleSheet.create({
  place: { width: scaleSizeW(345), height: FM_ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  card: {
    ...card,
    width: scaleSizeW(325),
    height: scaleSizeW(420),
    padding: scaleSizeW(18.5),
    justifyContent: 'space-between',
  },
  cover: { borderRadius: radii.medium },
  figures: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    padding: scaleSizeW(14),
  },
  right: { alignItems: 'flex-end' },
  bag: {
    position: 'absolute',
    top: scaleSizeW(16),
    right: scaleSizeW(50),
    width: scaleSizeW(79),
    height: scaleSizeW(63),
  },
  family: { position: 'absolute', top: scaleSizeW(14), left: scaleSizeW(14) },
  level: { position: 'absolute', top: scaleSizeW(14), right: 0 },
  trophy: { position: 'absolute', top: scaleSizeW(66), left: scaleSizeW(8) },
  floats: { top: scaleSizeW(66) },
  title: { ...textStyles.name, fontSize: setSpText(28), fontWeight: '600' },
  people: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  name: { ...textStyles.note, flex: 1, fontSize: setSpText(22) },
  // Cut between two faces where the room has more than fit.
  users: { maxWidth: scaleSizeW(132), height: scaleSizeW(34), flexWrap: 'wrap', overflow: 'hidden' },
  pet: { position: 'absolute', top: 0, left: 0 },
});
