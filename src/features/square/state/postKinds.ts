import type { Moment } from './records';

export const feedTypes = { text: 1, song: 2, video: 3 } as const;

/** Who may see a post. */
export const showedTo = { everyone: 2, friends: 3, author: 5 } as const;

export const isSongPost = (post: Moment) => post.feed_type === feedTypes.song;
export const isVideoPost = (post: Moment) => post.feed_type === feedTypes.video;
export const isPrivatePost = (post: Moment) => post.showed?.showed_to === showedTo.author;
export const isDeletedPost = (post: Moment) => post.status !== 1;

/** Of a post: featured. Of a comment: the best one. */
export const isFeatured = ({ qc }: { qc?: { status?: number } | null }) => qc?.status === 1;

/** Pinned by an administrator, and the time has not run out. */
export const isPinned = (post: Moment) => Boolean(post.set_top) && !post.set_top_timeout;

/** The server must say in so many words that the reader doesn't follow the author, unless the reader has ended it here. */
export const offersFollow = (post: Moment) =>
  !post.anonymous && !post.isMaster && (post.concerned ?? post.is_followed) === false;

export const posterOf = (post: Moment) => post.poster || undefined;

/** The server sends "" or nothing for some lists that are empty. */
export const listOf = <Entry>(entries: readonly Entry[] | null | undefined): readonly Entry[] =>
  Array.isArray(entries) ? entries : [];
