import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { posterOf } from '@/features/square/state/postKinds';
import { FastImage } from '@/ui/pictures/FastImage';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import { defaultThumbnail, onPressSquareItem, thumbnailOf } from '../sections/recommendedPost';
import { SectionTitle } from '../sections/SectionTitle';

/** The square's latest posts, as cards. */
export function RecommendedPosts() {
  const entries = useAppSelector(({ squareHomeRecommend }) => squareHomeRecommend.squareHomeRecommends);
  if (entries.size === 0) return null;
  return (
    <>
      <SectionTitle text="TA的心情" />
      <View style={styles.list}>
        {entries.toArray().map(({ item: post }, place) => (
          <TouchableOpacity
            key={`${place}${post._id}`}
            testID="home-post"
            activeOpacity={0.85}
            onPress={() => onPressSquareItem(post)}
            style={styles.card}
          >
            <FastImage
              source={thumbnailOf(post)}
              defaultSource={defaultThumbnail}
              showLoading
              style={styles.thumbnail}
            />
            <View style={styles.words}>
              <Text numberOfLines={2} style={textStyles.body}>{` ${post.text ?? ''}`}</Text>
              <Text numberOfLines={1} style={styles.name}>{` ——${textOf(posterOf(post)?.name)}`}</Text>
            </View>
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: scaleSizeW(20) },
  card: {
    ...card,
    ...sized(710, 184),
    padding: scaleSizeW(20),
    flexDirection: 'row',
    borderRadius: scaleSizeW(30),
  },
  thumbnail: { ...sized(144, 144), borderRadius: radii.medium },
  words: { flex: 1, marginLeft: scaleSizeW(20), paddingTop: scaleSizeW(4), justifyContent: 'space-between' },
  name: { ...textStyles.note, color: colors.secondary, textAlign: 'right' },
});
