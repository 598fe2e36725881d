import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isFeatured, isPinned, isSongPost } from '@/features/square/state/postKinds';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import type { PostCellProps } from './types';

/** Whether the featured label stands at the cell's upper edge. */
export const showsFeatured = ({ moment, showSetTop = true }: PostCellProps) =>
  showSetTop && isFeatured(moment);

/** What lies over a cell's upper edge: recommended, featured, pinned by its author. */
export function PostMarks(props: PostCellProps) {
  const { moment, showSetTop = true, isPersonalList } = props;
  const isRecommended = isSongPost(moment)
    ? Number(moment.extra_data?.recommend_at_rank) >= 1
    : showSetTop && isPinned(moment);
  const hasLabel = showsFeatured(props);
  const isOwnPin = isPersonalList && Boolean(moment.self_top);
  if (!isRecommended && !hasLabel && !isOwnPin) return null;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {isRecommended ? (
        <Image
          accessibilityLabel={tranlationText('推荐')}
          source={require('@assets/img/square/recommend.png')}
          style={styles.recommended}
        />
      ) : null}
      {hasLabel ? (
        <Image
          accessibilityLabel={tranlationText('精华')}
          source={require('@assets/img/square/featured.png')}
          style={styles.featured}
        />
      ) : null}
      {isOwnPin ? (
        <Text
          accessibilityLabel={tranlationText('置顶')}
          style={[styles.pin, isRecommended && styles.pinBelow]}
        >
          {iconGlyphs.pinnedPost}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  recommended: { width: scaleSizeW(90), height: scaleSizeW(80) },
  featured: {
    position: 'absolute',
    top: 0,
    right: scaleSizeW(150),
    width: scaleSizeW(69),
    height: scaleSizeW(47),
  },
  pin: {
    position: 'absolute',
    top: scaleSizeW(8),
    left: scaleSizeW(10),
    fontFamily: 'iconfont',
    fontSize: setSpText(36),
    color: colors.gold,
  },
  /** Between the recommendation badge and the avatar. */
  pinBelow: { top: scaleSizeW(72), left: scaleSizeW(4) },
});
