import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactButton } from '@/ui/controls/ReactButton';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { type PlayHandle, playAction } from '@/ui/hostViews/usePlayStatus';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, gradients, radii, shadows } from '@/ui/theme/theme';
import type { AudioRoomFields } from '../state/AudioRoom';
import { AudioRoomCover } from './AudioRoomCover';
import { AudioRoomLevel } from './AudioRoomLevel';
import { RoomFigure } from './coverParts';
import { RoomFamilyBadge } from './FamilyRoomLable';
import { OtherUsers } from './OtherUsers';
import { PetIconView } from './PetIconView';
import type { RoomTabConfig, ThemeSource } from './roomLooks';
import { ShakeAnimation, type ShakeHandle } from './ShakeAnimation';

/** For a list whose card goes out of view and comes back. */
export interface AudioRoomCellHandle {
  setDynamicCoverStatus(visible: boolean): void;
  setDiscoDancingStatus(visible: boolean): void;
  setLuckyBagStatus(visible: boolean): void;
}

export interface AudioRoomCellProps<Room> {
  ref?: Ref<AudioRoomCellHandle>;
  /** A record, or a room as the server sent it. */
  data?: Room | null;
  container?: StyleProp<ViewStyle>;
  /** Without effect. */
  index?: number;
  themeSource?: ThemeSource;
  roomTabConfig?: RoomTabConfig;
  onPress?: (room: Room) => void;
  onPressEdit?: (room: Room) => void;
  /** A gradient over the whole card, for a room without colours of its own. */
  customListColors?: readonly string[];
  /** The large first card of the hot rooms: no shadow, no lucky bag. */
  hotCell?: boolean;
  isCollect?: boolean;
  discoDancingBoxList?: readonly string[];
}

export const AUDIO_ROOM_CELL_HEIGHT = scaleSizeW(260);

function Cell<Room extends Partial<AudioRoomFields>>(props: AudioRoomCellProps<Room>) {
  const { data: room, hotCell, isCollect } = props;
  const frame = useRef<PlayHandle>(null);
  const members = useRef<PlayHandle>(null);
  const bag = useRef<ShakeHandle>(null);
  useImperativeHandle(
    props.ref,
    () => ({
      setDynamicCoverStatus: (visible) => frame.current?.setAction(playAction(visible)),
      setDiscoDancingStatus: (visible) => members.current?.setAction(playAction(visible)),
      setLuckyBagStatus: (visible) =>
        visible ? bag.current?.resumeShakeAnimation() : bag.current?.pauseShakeAnimation(),
    }),
    [],
  );
  if (!room?.room_id) return null;

  const ownColours = room.room_list_bg?.color;
  const hasOwnColours = Array.isArray(ownColours) && ownColours.length > 0;
  const isTinted = !hasOwnColours && !!props.customListColors?.length;
  const isDisco = room.child_type === Constant.VOICE_TYPE_DISCO_DANCING;
  const luckyBag = hotCell ? '' : room.lucky_bag_url;
  const { row, words } = rowAndWords(Boolean(room.active_info));
  const countStyle = [styles.count, (isTinted || isDisco) && styles.white];

  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...row}
        testID={`room-${room.room_id}`}
        activeOpacity={0.8}
        onPress={() => props.onPress?.(room)}
        style={[styles.card, !hotCell && shadows.card, props.container]}
      >
        {isTinted ? (
          <GradientView
            colorsArray={props.customListColors}
            gradientDirection="maindiagonal"
            style={styles.tint}
          />
        ) : null}
        <AudioRoomCover room={room} theme={props.themeSource} tab={props.roomTabConfig} />
        <GradientView
          colorsArray={hasOwnColours ? ownColours : undefined}
          gradientDirection="maindiagonal"
          style={styles.column}
        >
          <View {...words} style={[styles.titleLine, luckyBag ? styles.besideBag : null]}>
            <Text numberOfLines={1} style={[styles.title, isTinted && styles.white]}>
              {room.note || room.subject || room.title}
            </Text>
            {isCollect && room.is_top ? (
              <RoomFigure glyph={iconGlyphs.pinLabel} value={tranlationText('置顶')} style={styles.pin} />
            ) : null}
          </View>
          <OtherUsers
            ref={members}
            isAudio
            users={room.users}
            imageWH={scaleSizeW(60)}
            limitWH={55}
            container={isTinted && styles.shade}
            nameStyle={isTinted && styles.paleName}
            showDisco={isDisco}
            discoDancingBoxList={props.discoDancingBoxList}
          />
          <View style={styles.counts}>
            <View style={[styles.figures, (isTinted || isDisco) && styles.pill]}>
              <RoomFigure glyph={iconGlyphs.liked} value={room.like} style={countStyle} />
              <RoomFigure glyph={iconGlyphs.popularity} value={room.pop} style={countStyle} />
            </View>
            <RoomFamilyBadge room={room} style={styles.family} />
          </View>
          {luckyBag ? <ShakeAnimation ref={bag} imageSource={luckyBag} style={styles.bag} /> : null}
        </GradientView>
        {room.cover_box?.type ? (
          <View pointerEvents="none" style={styles.frame}>
            <AvatarAnimationView
              ref={frame}
              setDecor={JSON.stringify(room.cover_box)}
              style={StyleSheet.absoluteFill}
            />
          </View>
        ) : null}
        <AudioRoomLevel room={room} />
      </TouchableOpacity>
      <PetIconView petInfo={room.pet} container={styles.pet} />
      {isCollect ? (
        <ReactButton
          accessibilityLabel={tranlationText('编辑')}
          colorsArray={gradients.main}
          noRepeatTime={0}
          onPress={() => props.onPressEdit?.(room)}
          style={styles.edit}
        >
          <Text style={styles.editGlyph}>{iconGlyphs.edit}</Text>
        </ReactButton>
      ) : null}
    </View>
  );
}

/** The card of a voice room in the lists. Give it stable properties: it draws again only when one changes. */
export const AudioRoomCell = memo(Cell) as typeof Cell;

const styles = StyleSheet.create({
  place: { alignSelf: 'center', height: AUDIO_ROOM_CELL_HEIGHT, justifyContent: 'center' },
  card: {
    width: scaleSizeW(670),
    height: scaleSizeW(240),
    flexDirection: 'row',
    borderRadius: radii.card,
    backgroundColor: colors.card,
  },
  tint: { ...StyleSheet.absoluteFill, borderRadius: radii.card },
  column: {
    flex: 1,
    justifyContent: 'space-between',
    padding: scaleSizeW(18),
    borderTopRightRadius: radii.card,
    borderBottomRightRadius: radii.card,
  },
  // With the pin it ends before the badge of the level.
  titleLine: { maxWidth: scaleSizeW(336), flexDirection: 'row', alignItems: 'center' },
  besideBag: { maxWidth: scaleSizeW(250) },
  title: {
    flexShrink: 1,
    maxWidth: scaleSizeW(300),
    fontSize: setSpText(30),
    fontWeight: '600',
    color: colors.strong,
  },
  pin: {
    flexShrink: 0,
    overflow: 'hidden',
    marginLeft: scaleSizeW(8),
    paddingHorizontal: scaleSizeW(8),
    borderRadius: scaleSizeW(8),
    fontSize: setSpText(18),
    backgroundColor: colors.danger,
  },
  white: { color: '#fff', textShadowColor: 'rgba(42, 27, 107, 0.55)', textShadowRadius: 2 },
  // The gradient is too pale for white names. The shade grows outwards, so that the members keep their places.
  shade: {
    alignSelf: 'flex-start',
    marginHorizontal: -scaleSizeW(8),
    marginTop: -scaleSizeW(8),
    paddingHorizontal: scaleSizeW(8),
    paddingTop: scaleSizeW(8),
    borderRadius: radii.medium,
    backgroundColor: 'rgba(62, 36, 150, 0.55)',
  },
  paleName: { color: 'rgba(255, 255, 255, 0.8)' },
  counts: { height: scaleSizeW(36), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(14) },
  count: { flexShrink: 1, color: colors.secondary },
  figures: { flexShrink: 1, flexDirection: 'row', gap: scaleSizeW(12) },
  // White counts can't be read on a pale card. The pill takes its margins from the gaps, so that no digit is cut.
  pill: {
    marginHorizontal: -scaleSizeW(8),
    paddingHorizontal: scaleSizeW(8),
    borderRadius: radii.round,
    backgroundColor: colors.deep,
  },
  family: { marginLeft: 'auto' },
  bag: {
    position: 'absolute',
    top: scaleSizeW(8),
    right: scaleSizeW(76),
    width: scaleSizeW(79),
    height: scaleSizeW(63),
  },
  frame: {
    position: 'absolute',
    top: -scaleSizeW(30),
    left: -scaleSizeW(30),
    width: scaleSizeW(300),
    height: scaleSizeW(300),
  },
  pet: { position: 'absolute', top: 0, left: scaleSizeW(146) },
  edit: {
    position: 'absolute',
    top: scaleSizeW(104),
    right: -scaleSizeW(14),
    width: scaleSizeW(52),
    height: scaleSizeW(52),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  editGlyph: { fontFamily: 'iconfont', fontSize: setSpText(28), color: '#fff' },
});
