import { HOUR } from '@/constants/time';
import type { InvitingUser } from '@/core/store/state/popUps';

const NEWCOMER_TIME = 72 * HOUR;

export function invitationText({ isFriend, reg_time = 0 }: InvitingUser): string {
  if (isFriend) return '已达成挚友关系！';
  return Date.now() - reg_time < NEWCOMER_TIME
    ? '欢迎来到Lunvale，有新朋友加你好友'
    : '想认识你很久啦，加个好友一起来玩吧';
}
