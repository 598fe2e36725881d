import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { Moment } from '@/features/square/state/records';
import { legible } from './legible';

export type VideoAction = 'praise' | 'message' | 'collect' | 'gift' | 'share';

const icons = {
  praise: require('@assets/img/square/video_like.png'),
  praiseHighlight: require('@assets/img/square/video_liked.png'),
  message: require('@assets/img/square/video_comment.png'),
  collect: require('@assets/img/square/video_collect.png'),
  collected: require('@assets/img/square/video_collected.png'),
  gift: require('@assets/img/square/video_gift.png'),
  share: require('@assets/img/square/video_share.png'),
};

const buttonsOf = (post: Moment): { key: VideoAction; label: string; count?: number; litIcon?: number }[] => [
  { key: 'praise', label: '点赞', count: post.likes?.count, litIcon: post.is_liked && icons.praiseHighlight },
  { key: 'message', label: '评论', count: post.comments?.count },
  {
    key: 'collect',
    label: '收藏',
    count: post.favorites?.count,
    litIcon: post.is_favorite && icons.collected,
  },
  { key: 'gift', label: '送礼', count: post.gifts?.count },
  { key: 'share', label: '分享' },
];

/** The column of actions over the right edge of a video's card. */
export function SquareVideoCellRight({
  moment,
  onPressItem,
}: {
  moment: Moment;
  onPressItem: (key: VideoAction) => void;
}) {
  return (
    <View style={styles.column}>
      {buttonsOf(moment).map(({ key, label, count, litIcon }) => (
        <TouchableOpacity
          key={key}
          accessibilityRole="button"
          accessibilityLabel={tranlationText(label)}
          aria-selected={Boolean(litIcon)}
          activeOpacity={0.7}
          onPress={() => onPressItem(key)}
          style={styles.button}
        >
          <Image source={litIcon || icons[key]} style={styles.icon} />
          <Text style={styles.count}>{count ? formatSquareCount(count) : tranlationText(label)}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', right: scaleSizeW(24), bottom: scaleSizeW(130) },
  button: { alignItems: 'center', paddingBottom: scaleSizeW(28) },
  icon: { width: scaleSizeW(60), height: scaleSizeW(60) },
  count: { ...legible, fontSize: setSpText(22), lineHeight: setSpText(30), fontWeight: '500' },
});
