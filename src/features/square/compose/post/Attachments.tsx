import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { FeedGroupCell } from '@/features/square/shared/cards/FeedGroupCell';
import { RoomCardBody } from '@/features/square/shared/cards/RoomCardBody';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { EntryButton } from '../writing/EntryButtons';
import type { Attachment } from './useAttachment';

export function AttachButtons({ attachment }: { attachment: Attachment }) {
  const isFree = !attachment.room && !attachment.family;
  const canAddFamily = isFree && attachment.hasFamily;
  const attachRoom = useThrottle(attachment.attachRoom, 1000);
  const attachFamily = useThrottle(attachment.attachFamily, 1000);
  return (
    <>
      <View style={styles.rest} />
      <EntryButton
        icon="room"
        label={tranlationText('房间')}
        isOn={isFree && attachment.hasRoom}
        disabled={!isFree}
        onPress={attachRoom}
      />
      <EntryButton
        icon="family"
        label={tranlationText('家族')}
        isOn={canAddFamily}
        disabled={!canAddFamily}
        onPress={attachFamily}
      />
    </>
  );
}

export function AttachedCard({ attachment: { room, family, detach } }: { attachment: Attachment }) {
  if (!room && !family) return null;
  return (
    <View style={styles.attached}>
      <View style={styles.card}>
        {room ? <RoomCardBody roomInfo={{ ...room, type: room.child_type }} detail={room} /> : null}
        {family ? <FeedGroupCell itemData={family} showDisplayButton={false} /> : null}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('删除')}
        hitSlop={10}
        onPress={detach}
      >
        <Text style={styles.remove}>{iconGlyphs.remove}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  attached: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(16),
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(20),
  },
  card: { flex: 1, pointerEvents: 'none' },
  remove: { fontFamily: 'iconfont', fontSize: setSpText(40), color: colors.quiet },
});
