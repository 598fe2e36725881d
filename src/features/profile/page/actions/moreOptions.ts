import type { ProfileUser } from '@/socialData/serverUser';

export type MoreOption = '解除好友关系' | '拉黑' | '举报' | '修改备注' | '置顶' | '取消置顶';

/** What the viewer can do about a user. Without the service's record, and for tourists, that is to report. */
export function moreOptions(user: ProfileUser | null, isPinned: boolean): MoreOption[] {
  if (!user) return ['举报'];
  const options: MoreOption[] = [];
  if (user.is_friend && !user.isBlock && !user.isBeBlock) options.push('解除好友关系');
  if (!user.isBlock) options.push('拉黑');
  options.push('举报');
  if (user.is_friend) options.push('修改备注', isPinned ? '取消置顶' : '置顶');
  return options;
}
