import { StyleSheet, Text, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import type { AudioRoomFields } from '../state/AudioRoom';
import { RoomLevelBadge } from './coverParts';

/** The level in the top right corner of a voice room's card, on the room's own badge if it has one. */
export function AudioRoomLevel({ room }: { room: Partial<AudioRoomFields> }) {
  if (!room.room_level) return null;
  const { new_icon, icon } = room.room_list_bg ?? {};
  const ground = new_icon || icon;
  if (!ground) return <RoomLevelBadge level={room.room_level} style={styles.packaged} />;
  return (
    <View pointerEvents="none" style={new_icon ? styles.newBadge : styles.oldBadge}>
      <CachedImage
        source={{ uri: updateImageWithLimit(ground, 90, 90, false) }}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      <Text style={[styles.number, new_icon ? styles.newNumber : styles.oldNumber]}>{room.room_level}</Text>
    </View>
  );
}

const badge = (size: number, inset: number) =>
  ({
    position: 'absolute',
    top: scaleSizeW(inset),
    right: scaleSizeW(inset),
    width: scaleSizeW(size),
    height: scaleSizeW(size),
    justifyContent: 'flex-end',
  }) as const;

const styles = StyleSheet.create({
  packaged: badge(60, 8),
  newBadge: badge(66, 6),
  oldBadge: badge(78, -10),
  number: { fontWeight: 'bold', color: '#fff', textShadowColor: '#2A1B6B', textShadowRadius: 2 },
  newNumber: { margin: scaleSizeW(4), fontSize: setSpText(20), textAlign: 'right' },
  oldNumber: { marginBottom: scaleSizeW(6), fontSize: setSpText(16), textAlign: 'center' },
});
