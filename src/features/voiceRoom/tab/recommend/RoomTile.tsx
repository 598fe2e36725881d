import { memo } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred, colors, radii, textStyles } from '@/ui/theme/theme';
import { RoomCover, RoomFigure } from '../../shared/coverParts';
import { getRoomCover, type ThemeSource } from '../../shared/roomLooks';
import { useRoomTypeNames } from '../../shared/useRoomLookups';
import type { Room } from '../enterVoiceRoom';

interface RoomTileProps {
  room: Room;
  theme?: ThemeSource;
  from: string;
  onPress: (room: Room, from: string) => void;
  onPressEdit?: (room: Room) => void;
}

const SIZE = 122;

/** A collected or visited room; five stand in a line. */
export const RoomTile = memo(function RoomTile({ room, theme, from, onPress, onPressEdit }: RoomTileProps) {
  useRoomTypeNames();
  return (
    <View style={styles.tile}>
      <TouchableOpacity testID="room-tile" activeOpacity={0.7} onPress={() => onPress(room, from)}>
        <RoomCover source={getRoomCover(room, theme)} size={SIZE} style={styles.cover}>
          <RoomFigure glyph={iconGlyphs.person} value={room.userCount} style={styles.count} />
        </RoomCover>
        <Text numberOfLines={1} style={styles.title}>
          {room.note || room.subject || room.title}
        </Text>
        <Text numberOfLines={1} style={textStyles.caption}>
          {room.name}
        </Text>
      </TouchableOpacity>
      {onPressEdit ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={tranlationText('编辑')}
          onPress={() => onPressEdit(room)}
          style={styles.edit}
        >
          <View style={styles.disc}>
            <Text style={styles.glyph}>{iconGlyphs.edit}</Text>
          </View>
        </Pressable>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { width: scaleSizeW(SIZE) },
  cover: { borderRadius: radii.medium },
  count: { marginHorizontal: scaleSizeW(10), marginBottom: scaleSizeW(4) },
  title: { ...textStyles.note, marginTop: scaleSizeW(6), fontSize: setSpText(22), color: colors.strong },
  edit: { ...centred, position: 'absolute', top: 0, right: 0, width: scaleSizeW(50), height: scaleSizeW(50) },
  disc: {
    ...centred,
    width: scaleSizeW(36),
    height: scaleSizeW(36),
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(22), color: colors.deep },
});
