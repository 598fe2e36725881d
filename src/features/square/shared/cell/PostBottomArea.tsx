import { useState } from 'react';
import { Image, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { isFeatured, isPrivatePost, isVideoPost, listOf } from '@/features/square/state/postKinds';
import type { CommentPreview, Moment } from '@/features/square/state/records';
import { customSpring } from '@/ui/theme/customSpring';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { postItemIcons } from '../postItemKeys';
import { MentionText } from '../text/MentionText';
import { column } from './layout';
import { type BarKey, SquareCellBottom } from './SquareCellBottom';
import { usePosterName } from './usePosterName';
import type { PostTaps } from './usePostTaps';

interface AreaProps {
  moment: Moment;
  taps: PostTaps;
}

/** The bar of a post in a list, and its first comments. With several of them, the comment key unfolds them. */
export function PostBottomArea({ moment, taps }: AreaProps) {
  const [commentFolded, setCommentFolded] = useState(true);
  const previewed = listOf(moment.comments?.datas).filter(Boolean);
  const hasPreview = !isVideoPost(moment) && !isPrivatePost(moment);
  const lines = hasPreview
    ? [...(commentFolded ? previewed.slice(0, 1) : previewed), ...(moment.currentComments ?? [])]
    : [];

  const toggleComments = () => {
    customSpring();
    setCommentFolded(!commentFolded);
  };
  const keyTaps: Record<BarKey, () => void> = {
    message: hasPreview && previewed.length > 1 ? toggleComments : taps.pressMessage,
    praise: taps.pressPraise,
    gift: taps.pressGift,
    headphone: taps.pressCell,
    edit: taps.pressEdit,
    send: taps.pressSend,
  };
  return (
    <>
      <SquareCellBottom moment={moment} onPressItem={(_post, key) => keyTaps[key]()} />
      {lines.map((comment, place) => (
        <CommentLine key={place} comment={comment} moment={moment} taps={taps} />
      ))}
      {commentFolded || lines.length === 0 ? null : <CommentButtons taps={taps} />}
    </>
  );
}

function CommentLine({ comment, moment, taps }: AreaProps & { comment: CommentPreview }) {
  const name = usePosterName(comment.poster, moment.anonymous || Boolean(comment.anonymous));
  return (
    <View style={[column.text, styles.line]}>
      {isFeatured({ qc: comment.qc }) ? (
        <ImageBackground source={require('@assets/img/square/best_comment.png')} style={styles.best}>
          <Text style={styles.bestText}>{tranlationText('神评')}</Text>
        </ImageBackground>
      ) : null}
      <Text numberOfLines={2} style={styles.comment}>
        {comment.poster ? <Text style={styles.name}>{` ${name}: `}</Text> : null}
        <MentionText text={comment.text} mentions={comment.mentions} onMentionPress={taps.openMention} />
      </Text>
    </View>
  );
}

function CommentButtons({ taps }: { taps: PostTaps }) {
  return (
    <View style={styles.buttons}>
      <Pressable accessibilityRole="button" onPress={taps.pressMessage} style={styles.button}>
        <Image source={postItemIcons.message} tintColor={colors.deep} style={styles.icon} />
        <Text style={styles.buttonText}>{` ${tranlationText('评论')}`}</Text>
      </Pressable>
      <Pressable accessibilityRole="button" onPress={taps.pressCell} style={styles.button}>
        <Text style={styles.buttonText}>{tranlationText('更多')}</Text>
        <Text style={[styles.buttonText, styles.glyph]}>{iconGlyphs.more}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: scaleSizeW(8) },
  comment: { fontSize: setSpText(26), lineHeight: setSpText(38), color: colors.text },
  name: { fontWeight: '500', color: colors.secondary },
  best: {
    position: 'absolute',
    left: -scaleSizeW(90),
    top: scaleSizeW(5),
    width: scaleSizeW(80),
    height: scaleSizeW(28),
    justifyContent: 'center',
  },
  bestText: { marginLeft: scaleSizeW(30), fontSize: scaleSizeW(19), fontWeight: '600', color: colors.onMain },
  buttons: {
    marginTop: scaleSizeW(6),
    marginRight: scaleSizeW(20),
    flexDirection: 'row',
    justifyContent: 'flex-end',
  },
  button: {
    height: scaleSizeW(56),
    paddingHorizontal: scaleSizeW(16),
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { width: scaleSizeW(28), height: scaleSizeW(28) },
  buttonText: { fontSize: setSpText(26), color: colors.deep },
  glyph: { fontFamily: 'iconfont' },
});
