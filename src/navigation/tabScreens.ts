/*
 * Maps the `component` of each tab row to a loader. The `require` stands inside the function, so a
 * screen's module runs on the first call and comes from the module cache afterwards.
 */
import type { TabRow } from '@/utils/tabRoutes';
import type { ScreenLoader } from './screens';

/** The screens of the bottom tabs, required when their tab is first opened. */
export const tabScreens: Record<TabRow['component'], ScreenLoader> = {
  Home: () => require('@/home/classic/Home').default,
  HomeV2: () => require('@/home/tabbed/HomeV2').default,
  HomeMenu: () => require('@/home/menu/HomeMenu').default,
  Square: () => require('@/square/home/Square').default,
  VoiceRoomManager: () => require('@/voiceRoom/tab/VoiceRoomManager').default,
  HomeGame: () => require('@/home/tabbed/HomeGame').default,
  MainMessage: () => require('@/message/tab/MainMessage').default,
  Me: () => require('@/profile/me/Me').default,
};
