import { Fragment, memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import type { SquareNotice } from '@/features/square/state/records';
import { colors, textStyles } from '@/ui/theme/theme';
import { NoticeRow, type OpenUser } from './NoticeRow';

const subTypes = { postLiked: 10, commentLiked: 11, gift: 22 };
/** The server names no more people than this. */
const NAMED_LIKES = 10;

interface SquareMessageLikeItemProps {
  notice: SquareNotice;
  type?: 'SquareMessageAt';
}

/** A like, a gift or a mention. */
export const SquareMessageLikeItem = memo(function SquareMessageLikeItem({
  notice,
  type,
}: SquareMessageLikeItemProps) {
  return (
    <NoticeRow notice={notice} time={notice.created_at || notice.poster?.at}>
      {(openUser) => {
        if (type === 'SquareMessageAt') return <Line text="提到了你" />;
        switch (notice.noti_sub_type) {
          case subTypes.postLiked:
            return <Likers notice={notice} openUser={openUser} />;
          case subTypes.commentLiked:
            return <Line text="赞了这条评论" />;
          case subTypes.gift:
            return <GiftLine giftType={String(notice.data?.gift_type)} />;
          default:
            return <Line text="给你一个赞" />;
        }
      }}
    </NoticeRow>
  );
});

function Line({ text }: { text: string }) {
  return <Text style={textStyles.body}>{tranlationText(text)}</Text>;
}

function Likers({ notice, openUser }: { notice: SquareNotice; openUser: OpenUser }) {
  const post = notice.data?.post;
  const likers = notice.posters?.filter(Boolean) ?? [];
  const count = post?.likes?.count;
  if (likers.length < 2 || !count) return <Line text="赞了这条动态" />;
  const isAnonymous = post.anonymous || notice.anonymous;
  return (
    <Text style={textStyles.body}>
      {likers.map(({ user_id, name }, place) => (
        <Fragment key={`${user_id}${name}`}>
          {place > 0 ? '、' : null}
          <Text
            suppressHighlighting
            style={styles.name}
            onPress={isAnonymous ? undefined : () => openUser(user_id)}
          >
            {name}
          </Text>
        </Fragment>
      ))}
      {count > NAMED_LIKES
        ? `...${tranlationText(`...等${count}人赞了这条动态`)}`
        : tranlationText(` ${count}人赞了这条动态`)}
    </Text>
  );
}

function GiftLine({ giftType }: { giftType: string }) {
  const gift = useAppSelector((state) => state.giftManifestReducer.giftSources.get(giftType));
  const image = gift?.gift_image;
  return (
    <View style={styles.giftLine}>
      <Line text={`赠送礼物"${gift?.gift_name ?? ''}"`} />
      {image ? <Image source={{ uri: image }} resizeMode="contain" style={styles.gift} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  name: { color: colors.deep },
  giftLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10) },
  gift: { width: scaleSizeW(56), height: scaleSizeW(56) },
});
