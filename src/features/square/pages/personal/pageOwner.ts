import { Constant } from '@/constants/constant';
import type { ReceivedParams } from '@/core/routing/routes';
import { isTrue } from '@/core/utils/values';

declare global {
  interface RouteParams {
    Moment:
      | {
          /** Needed on another user's page. */
          user_id?: string;
          /** 1 the signed-in user, 2 a friend, 3 a stranger */
          identity?: number;
          /** Only the songs. */
          isAudio?: boolean;
          /** Opened from inside a room, to which leaving leads back. */
          formNative?: boolean;
        }
      | undefined;
  }
}

export type PageOwner = ReturnType<typeof pageOwnerOf>;

/** Whose posts a page lists. A link gives every parameter as a text. */
export function pageOwnerOf(params: ReceivedParams<'Moment'> = {}) {
  const identity = Number(params.identity);
  const isStranger = identity === Constant.IDENTITY_STRANGER;
  return {
    userId: params.user_id,
    isStranger,
    isOwn: !isStranger && identity !== Constant.IDENTITY_IS_FRIEND,
    /** An own page that was opened as such: only there can posts be pinned and edited. */
    isSelf: identity === Constant.IDENTITY_IS_MYSELF,
    isAudio: isTrue(params.isAudio),
    formNative: isTrue(params.formNative),
  };
}

const texts = {
  own: {
    posts: { title: '我的动态', empty: '发布动态，记录美好生活~' },
    songs: { title: '我的专辑', empty: '还没有音乐作品，赶快去KTV房间录制发布~' },
  },
  other: {
    posts: { title: '他的动态', empty: 'Ta很懒，还没有发布任何动态~' },
    songs: { title: '他的专辑', empty: 'Ta很懒，还没有发布音乐作品' },
  },
};

export const textsOf = ({ isOwn, isAudio }: PageOwner) =>
  texts[isOwn ? 'own' : 'other'][isAudio ? 'songs' : 'posts'];
