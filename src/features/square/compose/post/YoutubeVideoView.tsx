/*
 * Draws one of three states from the link it is given: nothing without key and details, a spinner
 * with a key alone, and a pressable card once the details are there. It holds no state itself;
 * PushMoment spreads youtube.link into it and answers a press with the question about removal.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import type { YoutubeLink } from './useYoutubeLink';

/** The video that the post will embed; a spinner while its details are looked up. */
export function YoutubeVideoView({
  youtubeKey,
  youtubeInfo,
  onPress,
}: YoutubeLink & { onPress: () => void }) {
  // The details are tested before the key, so they are shown whenever present. The spinner card
  // has no press handler, so removal can't be asked for during the lookup.
  if (!youtubeInfo) {
    return youtubeKey ? (
      <View style={styles.card}>
        <Spinner />
      </View>
    ) : null;
  }
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={styles.card}>
      <TcImage source={{ uri: youtubeInfo.thumbnail_url }} resizeMode="cover" style={styles.thumbnail} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={textStyles.body}>
          {youtubeInfo.title}
        </Text>
        <Text style={textStyles.note}>{youtubeInfo.provider_name}</Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The spinner and the finished card share the card style with its fixed height, so the content
 * below doesn't jump when the details arrive.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSizeW(160),
    marginBottom: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(20),
    borderRadius: radii.medium,
    backgroundColor: colors.page,
  },
  thumbnail: { width: scaleSizeW(120), height: scaleSizeW(120), borderRadius: radii.small },
  texts: { flex: 1, marginLeft: scaleSizeW(20) },
});
