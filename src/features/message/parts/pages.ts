import { push } from '@/core/routing/navigation';
import type { HeaderMenuEntry } from '@/ui/dialog/HeaderMenu';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';

export const FRIENDS_PAGE = 0;
export const CHATS_PAGE = 1;
export const pageTitles = ['好友', '消息'];

export const deleteSeveralEntry = (route: 'DeleteAllContact' | 'DeleteAllMessage'): HeaderMenuEntry => ({
  label: '批量删除',
  icon: iconGlyphs.delete,
  run: () => push(route),
});

export const chatsMenu = (readAll: () => void): HeaderMenuEntry[] => [
  { label: '全部已读', icon: iconGlyphs.allRead, run: readAll },
  deleteSeveralEntry('DeleteAllMessage'),
];
