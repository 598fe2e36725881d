/*
 * Turns a post into a row of buttons: `barKeysOf` chooses the keys, `items` supplies the label and
 * counter for a key, and a press goes back to the caller with the post and the key. Nothing is
 * stored here, so counts and the liked state change only when a new `moment` arrives.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatSquareCount } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isPrivatePost, isSongPost } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { colors } from '@/ui/theme/theme';
import { postItemIcons } from '../postItemKeys';
import { BLOCK_GAP } from './layout';

export type BarKey = 'message' | 'praise' | 'gift' | 'headphone' | 'edit' | 'send';

/**
 * `counter` names the field of the post that holds the number. Typing the table by `BarKey` makes
 * a new key fail to compile until it has an entry here.
 */
const items: Record<BarKey, { label: string; counter?: 'comments' | 'likes' | 'gifts' | 'views' }> = {
  message: { label: '评论', counter: 'comments' },
  praise: { label: '点赞', counter: 'likes' },
  gift: { label: '送礼', counter: 'gifts' },
  headphone: { label: '收听', counter: 'views' },
  edit: { label: '编辑' },
  send: { label: '发布' },
};

/**
 * The array's order is the order on screen. A plain post gives message, praise, gift; an anonymous
 * song gives message, praise, headphone.
 */
export function barKeysOf(post: Moment): BarKey[] {
  // Must come first: a private song gets just these two, and without the early return it would
  // fall through to the public buttons.
  if (isSongPost(post) && isPrivatePost(post)) return ['edit', 'send'];
  const keys: BarKey[] = ['message', 'praise'];
  if (!post.anonymous) keys.push('gift');
  if (isSongPost(post)) keys.push('headphone');
  return keys;
}

interface SquareCellBottomProps {
  moment: Moment;
  onPressItem: (moment: Moment, key: BarKey) => void;
}

/** The bar under a post, with its counts. */
export function SquareCellBottom({ moment, onPressItem }: SquareCellBottomProps) {
  // Songs use smaller paddings for both the row and its items, which leaves more room for their
  // extra button.
  const isSong = isSongPost(moment);
  return (
    <View style={[styles.row, { paddingLeft: scaleSizeW(isSong ? 20 : 70) }]}>
      {barKeysOf(moment).map((key) => {
        const { label, counter } = items[key];
        // Stays undefined for keys without a counter and for posts that lack the field. Both
        // cases, like a count of 0, show an empty string instead of a number.
        const count = counter && moment[counter]?.count;
        // Limited to the praise key, because `is_liked` belongs to the whole post and would
        // otherwise switch the icon and label of the other buttons too.
        const isLiked = key === 'praise' && moment.is_liked;
        return (
          <Pressable
            key={key}
            accessibilityRole="button"
            accessibilityLabel={tranlationText(isLiked ? '取消点赞' : label)}
            onPress={() => onPressItem(moment, key)}
            style={({ pressed }) => [styles.item, isSong && styles.songItem, pressed && styles.pressed]}
          >
            <Image
              source={postItemIcons[isLiked ? 'praiseHighlight' : key]}
              resizeMode="contain"
              style={styles.icon}
            />
            <Text numberOfLines={1} style={styles.count}>
              {count ? formatSquareCount(count) : ''}
            </Text>
            {key === 'gift' ? <Popularity popular={moment.gifts?.popular} /> : null}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Lies over the gift button as an absolute layer, so it takes no space in the row.
 * `pointerEvents="none"` lets touches through to the button below. Undefined and 0 both draw
 * nothing.
 */
function Popularity({ popular }: { popular?: number }) {
  if (!popular) return null;
  return (
    <View pointerEvents="none" style={styles.popularity}>
      <Image source={require('@assets/img/square/popular.png')} style={styles.flame} />
      <Text style={styles.popular}>{formatSquareCount(popular)}</Text>
    </View>
  );
}

/**
 * For ordinary posts the row's 70 and the item's 90 add up to 160, the same figure as
 * `CONTENT_LEFT`, so changing one of them moves the first icon out of line with the text.
 */
const styles = StyleSheet.create({
  row: { marginTop: BLOCK_GAP, flexDirection: 'row' },
  /** The icons keep their places, whatever the counts; the first stands under the text. */
  item: {
    flex: 1,
    height: scaleSizeW(70),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSizeW(90),
  },
  songItem: { paddingLeft: scaleSizeW(44) },
  pressed: { opacity: 0.6 },
  icon: { width: scaleSizeW(36), height: scaleSizeW(36) },
  count: { marginLeft: scaleSizeW(10), fontSize: setSpText(28), color: '#8E90A6' },
  popularity: {
    position: 'absolute',
    top: -scaleSizeW(14),
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  flame: { width: scaleSizeW(24), height: scaleSizeW(28) },
  popular: { fontSize: setSpText(24), lineHeight: setSpText(28), fontWeight: '700', color: colors.danger },
});
