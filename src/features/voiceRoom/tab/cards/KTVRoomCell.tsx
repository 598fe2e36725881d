/*
 * Draws a singing room as a wide card over a coloured picture: title and level at the top, the
 * owner with the room's figures in the middle, and the current song along the bottom. The data
 * flows one way, from the room into the parts, and a press hands the room back. The ref passes
 * straight through to the song label, so a list can run or stop the moving text of a card without
 * drawing it. Most parts are placed absolutely, so the positions in the styles must be changed
 * together.
 */
import { memo, type Ref } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View, type ViewProps } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, gradients, radii, textStyles } from '@/ui/theme/theme';
import { RoomFigure, RoomLevelBadge, RoomTrophy } from '../../shared/coverParts';
import { RoomFamilyBadge } from '../../shared/FamilyRoomLable';
import { OtherUsers } from '../../shared/OtherUsers';
import { MiniGameIcon } from '../../shared/PetIconView';
import { RoomFloatButtonView } from '../../shared/RoomFloatButtonView';
import { defaultCover } from '../../shared/roomLooks';
import type { AudioRoom } from '../../state/AudioRoom';
import { type MarqueeHandle, MusiceLable, thumbnail } from './MusiceLable';

/**
 * The ref is that of the song label; the card has no handle of its own.
 */
interface KTVRoomCellProps {
  ref?: Ref<MarqueeHandle>;
  data: AudioRoom;
  /** Its place in the list, which picks the ground. */
  index: number;
  /** Allows the badge that tells how many sing. */
  chorusVisible: boolean;
  onPress: (room: AudioRoom) => void;
}

/**
 * Their order matters, since a card finds its picture by its place in the list.
 */
const grounds = [
  require('@assets/img/voiceTab/ktv_bg_one.jpg'),
  require('@assets/img/voiceTab/ktv_bg_two.jpg'),
  require('@assets/img/voiceTab/ktv_bg_three.jpg'),
];

/**
 * The card's height of 380 and its bottom margin of 30, 410 in all. Both numbers stand again in
 * the styles below and must stay equal to these, or positions computed from the row height drift
 * further off with each row.
 */
export const KTV_ROW_HEIGHT = scaleSizeW(380 + 30);

/**
 * With memo a push that replaces one room draws one card. For this the other rooms must stay the
 * same objects, and onPress the same function.
 */
export const KTVRoomCell = memo(function KTVRoomCell({
  ref,
  data: room,
  index,
  chorusVisible,
  onPress,
}: KTVRoomCellProps) {
  // The touchable and the facts beside the owner's picture each take their part of this pair.
  const { row, words } = rowAndWords(Boolean(room.active_info));
  // May be missing when nobody sings. The label still gets it and the next song, while the badge
  // needs a song with an info text.
  const song = room.ktv_curr_song;
  // The ground is the first child, so the rest lies over it. Its picture is shifted by one: index
  // 0 takes the second, 1 the third and 2 the first again. A title of nothing but spaces counts as
  // empty, so the text falls from the subject to the title and at last to the room's id.
  return (
    <TouchableOpacity
      {...row}
      testID={`room-${room.room_id}`}
      activeOpacity={0.7}
      onPress={() => onPress(room)}
      style={styles.card}
    >
      <Image source={grounds[(index + 1) % grounds.length]} style={styles.ground} />
      <Text numberOfLines={1} style={styles.title}>
        {textOf(room.subject).trim() || textOf(room.title).trim() || room.room_id}
      </Text>
      <RoomLevelBadge level={room.room_level} style={styles.level} />
      <OtherUsers users={room.users} imageWH={scaleSizeW(50)} limitWH={40} container={styles.users} />
      <Owner room={room} words={words} />
      <RoomFloatButtonView
        roomId={room.room_id}
        setTop={room.set_top}
        needPassword={room.needPassword}
        activeInfo={room.active_info}
        iconWH={scaleSizeW(40)}
        isBackgroundColor={false}
        container={styles.floats}
      />
      <View style={styles.bottom}>
        <MusiceLable ref={ref} ktvCurrSong={song} ktvNextSong={room.ktv_next_song} />
        {chorusVisible && song?.info ? <SingersBadge bookType={song.book_type} /> : null}
        <View style={styles.corner}>
          <RoomFamilyBadge room={room} />
          <MiniGameIcon game={room.higStatus} />
        </View>
      </View>
    </TouchableOpacity>
  );
});

/**
 * The owner's picture in its ring, with three lines beside it. The words props go on those lines
 * and not on the picture.
 */
function Owner({ room, words }: { room: AudioRoom; words: ViewProps }) {
  return (
    <View style={styles.owner}>
      <View style={styles.ring}>
        <FastImage
          source={thumbnail(room.cover?.url || room.image, 90)}
          defaultSource={defaultCover}
          style={styles.picture}
        />
      </View>
      <View {...words} style={styles.facts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {room.name}
          </Text>
          <RoomTrophy level={room.room_level} />
        </View>
        <View style={styles.line}>
          <RoomFigure glyph={iconGlyphs.roomNumber} value={room.room_id} style={styles.figure} />
          <RoomFigure glyph={iconGlyphs.people} value={room.userCount} style={styles.figure} />
        </View>
        <View style={styles.line}>
          <RoomFigure glyph={iconGlyphs.liked} value={room.like} style={styles.figure} />
          <RoomFigure glyph={iconGlyphs.popularity} value={room.pop} style={styles.figure} />
        </View>
      </View>
    </View>
  );
}

/**
 * Also the answer for a song whose book_type is missing or not in the map, so such a song gets a
 * badge as well.
 */
const solo = { label: '独唱', width: 108, paint: gradients.gold };
/**
 * Each label has a fixed width to fit its text, from 108 for two characters to 155 for four. A
 * longer label needs a wider number here.
 */
const singers = new Map<string | undefined, typeof solo>([
  ['chorus', { label: '双人合唱', width: 155, paint: gradients.pink }],
  ['large_chorus', { label: '大合唱', width: 133, paint: gradients.mint }],
]);

function SingersBadge({ bookType }: { bookType?: string }) {
  // The key type of the map includes undefined, so a missing bookType can be looked up without a
  // check of its own.
  const { label, width, paint } = singers.get(bookType) ?? solo;
  // The label is translated when the badge is drawn and not when the module loads, so it follows
  // the language in use at that time.
  return (
    <GradientView colorsArray={paint} style={[styles.singers, { width: scaleSizeW(width) }]}>
      <Text style={styles.singersText}>{tranlationText(label)}</Text>
    </GradientView>
  );
}

/**
 * Shared by the card and its ground, which is placed absolutely and has to cover the card exactly.
 */
const size = { width: scaleSizeW(670), height: scaleSizeW(380) };

/**
 * The bottom row starts at 280 and is 70 high, so it ends 30 above the card's edge at 380. The
 * title keeps 90 free on both sides, which leaves 490 of the 670 and clears the level badge. The
 * singers' badge moves 20 to the left over the end of the song label, which is why only its right
 * corners are round. The corner takes the width that is left; if its icons do not fit in one line,
 * wrap-reverse puts the second line above the first.
 */
const styles = StyleSheet.create({
  card: { ...size, alignSelf: 'center', marginBottom: scaleSizeW(30) },
  ground: { ...size, position: 'absolute', borderRadius: radii.card },
  title: {
    ...textStyles.name,
    marginTop: scaleSizeW(20),
    marginHorizontal: scaleSizeW(90),
    textAlign: 'center',
    fontWeight: '600',
    color: colors.onMain,
  },
  level: { position: 'absolute', top: scaleSizeW(14), left: scaleSizeW(18) },
  users: { position: 'absolute', top: scaleSizeW(70), right: scaleSizeW(30) },
  floats: { top: scaleSizeW(116), right: scaleSizeW(34) },
  owner: {
    position: 'absolute',
    top: scaleSizeW(126),
    left: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
  },
  ring: { padding: scaleSizeW(7), borderRadius: radii.round, backgroundColor: 'rgba(255, 255, 255, 0.45)' },
  picture: { width: scaleSizeW(110), height: scaleSizeW(110), borderRadius: scaleSizeW(55) },
  facts: { marginLeft: scaleSizeW(22), gap: scaleSizeW(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  name: { ...textStyles.body, maxWidth: scaleSizeW(300), fontWeight: '500', color: colors.onMain },
  figure: { minWidth: scaleSizeW(130), fontSize: setSpText(22) },
  bottom: {
    position: 'absolute',
    top: scaleSizeW(280),
    left: scaleSizeW(30),
    right: scaleSizeW(20),
    height: scaleSizeW(70),
    flexDirection: 'row',
    alignItems: 'center',
  },
  singers: {
    height: scaleSizeW(48),
    marginLeft: -scaleSizeW(20),
    paddingLeft: scaleSizeW(14),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: radii.card,
    borderBottomRightRadius: radii.card,
  },
  singersText: { fontSize: setSpText(22), fontWeight: '700', color: colors.onMain },
  corner: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: scaleSizeW(30),
    flexWrap: 'wrap-reverse',
  },
});
