import { HOUR } from '@/constants/time';

export interface InvitationPhoto {
  url: string;
  thumbnail_url?: string;
}

/** Who shared the invitation, as the service describes them. */
export interface InvitingUser {
  id: string;
  uid?: number | string;
  special_id_info?: { sid?: string } | null;
  name?: string;
  image?: string;
  game?: { level?: number } | null;
  popular?: number;
  be_liked?: number;
  photos?: readonly InvitationPhoto[] | null;
  /** In milliseconds. */
  reg_time?: number;
  /** The two are friends already. */
  isFriend?: boolean;
  [field: string]: unknown;
}

const NEWCOMER_TIME = 72 * HOUR;

export function invitationText({ isFriend, reg_time = 0 }: InvitingUser): string {
  if (isFriend) return '已达成挚友关系！';
  return Date.now() - reg_time < NEWCOMER_TIME
    ? '欢迎来到Lunvale，有新朋友加你好友'
    : '想认识你很久啦，加个好友一起来玩吧';
}
