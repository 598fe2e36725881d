// The screens of the bottom tabs, by the `component` of their row.
// In a file named *.lazy.ts a line's module runs only when its name is read: see babel.config.js.

export { default as Home } from '@/home/classic/Home';
export { default as HomeMenu } from '@/home/menu/HomeMenu';
export { default as HomeGame } from '@/home/tabbed/HomeGame';
export { default as HomeV2 } from '@/home/tabbed/HomeV2';
export { default as MainMessage } from '@/message/tab/MainMessage';
export { default as Me } from '@/profile/me/Me';
export { default as Square } from '@/square/home/Square';
export { default as VoiceRoomManager } from '@/voiceRoom/tab/VoiceRoomManager';
