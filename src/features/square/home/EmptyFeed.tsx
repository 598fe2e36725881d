/*
 * Shows the empty-list face with a text chosen by the list's type; a type without an entry gets
 * the general sentence.
 */
import { momentListType } from '@/features/square/state/records';
import { EmptyFace } from '@/ui/list/faces';

const texts = new Map<string, string>([
  [momentListType.goodVoice, '暂时没有好声音，关注更多人查看更多好听的歌声'],
  [momentListType.video, '暂时没有视频，关注更多人查看更多好看的视频'],
  [momentListType.follow, '关注的人还没有发布动态，关注更多的人查看更多有趣的动态'],
  [momentListType.subject, '赶紧发布该话题，抢沙发咯~'],
]);

export function EmptyFeed({ type }: { type: string }) {
  return <EmptyFace text={texts.get(type) ?? '暂时没有动态，关注更多人查看更多有趣的动态'} />;
}
