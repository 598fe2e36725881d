// The screens of the bottom tabs, by the `component` of their row.
// In a file named *.lazy.ts a line's module runs only when its name is read: see babel.config.js.

export { default as Home } from '@/features/home/classic/Home';
export { default as HomeMenu } from '@/features/home/menu/HomeMenu';
export { default as HomeGame } from '@/features/home/tabbed/HomeGame';
export { default as HomeV2 } from '@/features/home/tabbed/HomeV2';
export { default as MainMessage } from '@/features/message/tab/MainMessage';
export { default as Me } from '@/features/profile/me/Me';
export { default as Square } from '@/features/square/home/Square';
export { default as VoiceRoomManager } from '@/features/voiceRoom/tab/VoiceRoomManager';
