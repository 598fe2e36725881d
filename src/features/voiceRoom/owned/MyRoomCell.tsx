import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, radii } from '@/ui/theme/theme';
import { RoomCover, RoomFigure, RoomLevelBadge, RoomTrophy, RoomTypeTag } from '../shared/coverParts';
import { RoomFamilyBadge } from '../shared/FamilyRoomLable';
import { RoomFloatButtonView } from '../shared/RoomFloatButtonView';
import { getRoomCover, getRoomTypeLabel, type RoomTabConfig, type ThemeSource } from '../shared/roomLooks';
import { useRoomTypeNames } from '../shared/useRoomLookups';
import type { OwnedRoom } from '../state/roomOwnedReducer';

interface MyRoomCellProps {
  data?: OwnedRoom;
  roomTabConfig?: RoomTabConfig;
  themeSource?: ThemeSource;
  onPress?: (room: OwnedRoom) => void;
  /** The settings button. */
  onPressMore?: (room: OwnedRoom) => void;
  /** The level's badge and the trophy. */
  showLevle?: boolean;
  container?: StyleProp<ViewStyle>;
}

/** The card of one of the user's own rooms. */
export const MyRoomCell = memo(function MyRoomCell(props: MyRoomCellProps) {
  const { data: room, themeSource, showLevle = true } = props;
  useRoomTypeNames();
  if (!room?.room_id) return null;
  const level = showLevle ? room.room_level : 0;

  return (
    <TouchableOpacity
      testID={`myRoom-${room.room_id}`}
      accessible={false}
      activeOpacity={0.8}
      onPress={() => props.onPress?.(room)}
      style={[styles.card, props.container]}
    >
      <RoomCover source={getRoomCover(room, themeSource)} size={288} style={styles.cover}>
        <View style={[styles.line, styles.foot]}>
          <RoomFigure glyph={iconGlyphs.roomNumber} value={room.room_id} />
          {room.userCount ? <RoomFigure glyph={iconGlyphs.people} value={room.userCount} /> : null}
        </View>
        <RoomLevelBadge level={level} style={styles.level} />
        <RoomTrophy level={level} style={styles.trophy} />
        <RoomFloatButtonView
          roomId={room.room_id}
          setTop={room.set_top}
          needPassword={room.needPassword}
          container={styles.badges}
        />
        <RoomTypeTag label={getRoomTypeLabel(room, props.roomTabConfig, themeSource)} style={styles.tag} />
      </RoomCover>
      <Text numberOfLines={1} style={styles.name}>
        {room.subject || room.title}
      </Text>
      <View style={[styles.line, styles.likes]}>
        <RoomFigure glyph={iconGlyphs.liked} value={room.like} style={styles.count} />
        <RoomFamilyBadge room={room} maxWidth={66} />
      </View>
      <View style={styles.line}>
        <RoomFigure glyph={iconGlyphs.popularity} value={room.pop} style={styles.count} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tranlationText('房间设置')}
          hitSlop={scaleSizeW(10)}
          onPress={() => props.onPressMore?.(room)}
          style={styles.more}
        >
          <CachedImage source={require('@assets/img/ownedRooms/settings.png')} style={styles.gear} />
        </TouchableOpacity>
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    ...card,
    width: scaleSizeW(325),
    height: scaleSizeW(478),
    margin: scaleSizeW(10),
    paddingTop: scaleSizeW(18),
    paddingHorizontal: scaleSizeW(18.5),
  },
  cover: { borderRadius: radii.card },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  foot: { paddingHorizontal: scaleSizeW(16), paddingBottom: scaleSizeW(10) },
  level: { position: 'absolute', top: scaleSizeW(8), right: scaleSizeW(2) },
  trophy: { position: 'absolute', top: scaleSizeW(70), left: scaleSizeW(13) },
  badges: { top: scaleSizeW(60) },
  tag: { maxWidth: scaleSizeW(224) },
  name: {
    marginTop: scaleSizeW(14),
    marginBottom: scaleSizeW(10),
    height: scaleSizeW(42),
    fontSize: setSpText(28),
    fontWeight: '600',
    color: colors.strong,
  },
  likes: { height: scaleSizeW(36) },
  count: { maxWidth: scaleSizeW(160), fontSize: setSpText(22), color: colors.secondary },
  more: {
    width: scaleSizeW(60),
    height: scaleSizeW(60),
    marginRight: -scaleSizeW(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  gear: { width: scaleSizeW(30), height: scaleSizeW(30) },
});
