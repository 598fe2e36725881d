import { Image, StyleSheet, Text, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import type { NoticePost } from '@/features/square/state/records';
import { useShownName } from '@/ui/hooks/useShownName';
import { ImageBackgroundCache } from '@/ui/pictures/ImageBackgroundCache';
import { colors, radii, textStyles } from '@/ui/theme/theme';

function thumbnailOf({ picture, audio, poster }: NoticePost, isPlain: boolean) {
  const small = (address?: string) => (isPlain ? address : updateImageWithLimit(address, 150, 150));
  const photo = picture?.[0]?.url;
  if (photo) return { uri: small(photo) };
  const cover = audio?.[0]?.default_img || audio?.[0]?.song_img;
  return cover ? { uri: cover, isSong: true } : { uri: small(poster?.image) };
}

interface PostPreviewProps {
  post: NoticePost;
  isAnonymous: boolean;
  isPlain?: boolean;
}

export function PostPreview({ post, isAnonymous, isPlain = false }: PostPreviewProps) {
  const name = useShownName(post.poster?.user_id, post.poster?.name, isAnonymous);
  const { uri, isSong } = thumbnailOf(post, isPlain);
  return (
    <View style={styles.card}>
      <View style={styles.thumbnail}>
        {uri || !isPlain ? (
          <ImageBackgroundCache
            source={uri ? { uri } : require('@assets/img/ic_default_user.png')}
            resizeMode="cover"
            style={styles.thumbnail}
          >
            {isSong ? (
              <Image source={require('@assets/img/feedpages/music_note.png')} style={styles.note} />
            ) : null}
          </ImageBackgroundCache>
        ) : null}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.body}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.text}>
          {post.text}
        </Text>
      </View>
    </View>
  );
}

const SIDE = scaleSizeW(140);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.small,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  thumbnail: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.placeholder,
  },
  note: { width: scaleSizeW(64), height: scaleSizeW(64) },
  texts: { flex: 1, paddingHorizontal: scaleSizeW(20) },
  text: { ...textStyles.note, color: colors.secondary },
});
