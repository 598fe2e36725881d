import { memo, type ReactNode } from 'react';
import { Image, ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatSquareCount, updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { getFormattedSquareTime } from '@/core/utils/timeFormat';
import { usePosterName } from '@/features/square/shared/cell/usePosterName';
import { MentionText } from '@/features/square/shared/text/MentionText';
import type { HandleData } from '@/features/square/state/momentActions';
import { isFeatured, posterOf } from '@/features/square/state/postKinds';
import type { Mention, Moment } from '@/features/square/state/records';
import { userIdOf } from '@/socialData/state/selectors';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { moderatesComments } from '../commentMenus';
import { personStyles, useOpenProfile } from './person';
import { commentText, Replies } from './Replies';

export type CommentCallbacks = Record<
  'onPressMore' | 'onPressMessage' | 'onPressPraise' | 'onPressReplyMore' | 'onPressPermission',
  (handle: HandleData) => void
>;

interface ReplyCellProps extends CommentCallbacks {
  moment: Moment;
  index: number;
}

/** A comment under a post, with its first replies. */
export const ReplyCell = memo(function ReplyCell({ moment, index, ...on }: ReplyCellProps) {
  const { anonymous, is_liked, likes } = moment;
  const poster = posterOf(moment);
  const name = usePosterName(poster, anonymous);
  const isOwnSecret = useAppSelector((state) => anonymous && poster?.user_id === userIdOf(state));
  const openProfile = useOpenProfile();
  const openMention = ({ user_id }: Mention) => openProfile(user_id);
  const handle = { item: moment, index };

  return (
    <Frame onLongPress={() => on.onPressPermission(handle)}>
      <TcImage
        source={{ uri: updateImageWithLimit(poster?.image ?? '', 60, 60) }}
        accessibilityLabel={name}
        resizeMode="cover"
        disabled={anonymous}
        clickFunc={() => openProfile(poster?.user_id)}
        style={personStyles.avatar}
      />
      <View style={styles.column}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[personStyles.name, styles.name]}>
            {name}
          </Text>
          {isOwnSecret ? (
            <Image source={require('@assets/img/square/self_icon.png')} style={styles.self} />
          ) : null}
          <View style={styles.gap} />
          {isFeatured(moment) ? <BestBadge /> : null}
          <GlyphButton
            {...sign}
            label="评论的更多操作"
            glyph={iconGlyphs.moreActions}
            onPress={() => on.onPressMore(handle)}
          />
        </View>
        <Text style={[commentText, styles.text]}>
          ：
          <MentionText
            text={moment.text}
            mentions={moment.mentions}
            style={commentText}
            onMentionPress={openMention}
          />
        </Text>
        <Replies comment={moment} onPress={() => on.onPressReplyMore(handle)} onMentionPress={openMention} />
        <View style={[styles.line, styles.bottom]}>
          <Text style={[personStyles.note, styles.gap]}>{getFormattedSquareTime(moment.created_at)}</Text>
          <GlyphButton
            {...sign}
            label="回复评论"
            glyph={iconGlyphs.reply}
            onPress={() => on.onPressMessage(handle)}
          />
          <GlyphButton
            {...sign}
            label={is_liked ? '取消点赞评论' : '点赞评论'}
            glyph={is_liked ? iconGlyphs.liked : iconGlyphs.like}
            color={is_liked ? '#E9594D' : undefined}
            onPress={() => on.onPressPraise(handle)}
          >
            {likes?.count ? <Text style={personStyles.note}>{formatSquareCount(likes.count)}</Text> : null}
          </GlyphButton>
        </View>
      </View>
    </Frame>
  );
});

/** Only a moderator's row answers a long press. */
function Frame({ onLongPress, children }: { onLongPress: () => void; children: ReactNode }) {
  const isModerator = useAppSelector(moderatesComments);
  if (!isModerator) return <View style={styles.row}>{children}</View>;
  return (
    <TouchableOpacity accessible={false} activeOpacity={0.6} onLongPress={onLongPress} style={styles.row}>
      {children}
    </TouchableOpacity>
  );
}

const BestBadge = () => (
  <ImageBackground source={require('@assets/img/square/best_comment.png')} style={styles.best}>
    <Text style={styles.bestText}>{tranlationText('神评')}</Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(36),
    paddingTop: scaleSizeW(26),
  },
  column: {
    width: WINDOW_WIDTH - scaleSizeW(134),
    borderBottomWidth: ONE_PIXEL_HEIGHT,
    borderBottomColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  name: { maxWidth: WINDOW_WIDTH - scaleSizeW(234) },
  self: { width: scaleSizeW(30), height: scaleSizeW(30) },
  gap: { flex: 1 },
  best: {
    width: scaleSizeW(80),
    height: scaleSizeW(28),
    paddingLeft: scaleSizeW(30),
    justifyContent: 'center',
  },
  bestText: { fontSize: setSpText(19), fontWeight: '600', color: '#fff' },
  text: { marginTop: scaleSizeW(20) },
  bottom: { height: scaleSizeW(68), gap: scaleSizeW(30) },
  button: { alignSelf: 'stretch', justifyContent: 'center', gap: scaleSizeW(6), paddingLeft: scaleSizeW(12) },
});

const sign = { size: 32, hitSlop: 8, style: styles.button };
