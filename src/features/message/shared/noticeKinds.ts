/*
 * Looks up, by notice id, the title, picture and target screen of a feed notice row. An id without
 * an entry yields undefined, and the type makes callers deal with that, as `SquareMessageItem`
 * does.
 */
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';

export interface NoticeKind {
  /**
   * Untranslated; `SignRow` translates it when drawing.
   */
  title: string;
  /**
   * The number that React Native's `require` returns for an image.
   */
  picture: number;
  open(): void;
}

/** The rows that stand for the feed's notices, by their id. */
export const noticeKinds: { readonly [id: string]: NoticeKind | undefined } = {
  [Constant.SQUARE_MESSAGE_LIKE_ID]: {
    title: '点赞',
    picture: require('@assets/img/message/notice_like.png'),
    open: () => push('SquareMessageLike'),
  },
  [Constant.SQUARE_MESSAGE_COMMENTED_ID]: {
    title: '评论',
    picture: require('@assets/img/message/notice_comment.png'),
    open: () => push('SquareMessageReply'),
  },
  [Constant.SQUARE_MESSAGE_FOLLWOER_ID]: {
    title: '新粉丝',
    picture: require('@assets/img/message/notice_fans.png'),
    // This screen is handed its title, so it is translated here, at the time of opening.
    open: () => push('FansList', { title: tranlationText('新的粉丝') }),
  },
  [Constant.SQUARE_MESSAGE_AT_ID]: {
    title: '@我的',
    picture: require('@assets/img/message/notice_at.png'),
    open: () => push('SquareMessageAt'),
  },
};
