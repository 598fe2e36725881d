/*
 * Defines the tabs of a post's page and which of them a given post gets. Each tab points to the
 * list it shows, and two tabs may share one: 'headphone' and 'browse' both show the views under
 * different names.
 */
import type { postItemKeys } from '@/features/square/shared/postItemKeys';
import { isPrivatePost, isSongPost } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';

export type ListKind = 'comments' | 'likes' | 'gifts' | 'views' | 'works';

interface Tab {
  name: string;
  list: ListKind;
  /** The post's field whose count stands beside the name. */
  counts?: 'comments' | 'likes' | 'gifts' | 'views';
}

const tabs = {
  message: { name: '评论', list: 'comments', counts: 'comments' },
  praise: { name: '赞', list: 'likes', counts: 'likes' },
  gift: { name: '礼物', list: 'gifts', counts: 'gifts' },
  production: { name: '作品', list: 'works' },
  headphone: { name: '听过', list: 'views', counts: 'views' },
  browse: { name: '浏览', list: 'views', counts: 'views' },
} satisfies { [Key in keyof typeof postItemKeys]?: Tab };

export type TabKey = keyof typeof tabs;

/**
 * The same object under a wider type, so that `counts` can be read for any key, including
 * 'production', which has none.
 */
export const detailTabs: Record<TabKey, Tab> = tabs;

export function tabsOf(post: Moment): TabKey[] {
  const more: TabKey[] = isSongPost(post) ? ['production', 'headphone'] : post.isMaster ? ['browse'] : [];
  const keys: TabKey[] = ['message', 'praise', 'gift', ...more];
  // Anonymous posts lose gifts and viewers: an anonymous song keeps message, praise, production
  // and headphone. The order of the keys is the order on screen.
  return post.anonymous ? keys.filter((key) => key !== 'gift' && key !== 'browse') : keys;
}

/** Its page offers to publish it, in place of the tabs and the comment bar. */
export const isPrivateSong = (post: Moment) => isSongPost(post) && isPrivatePost(post);
