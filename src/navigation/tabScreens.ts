import type { TabRow } from '@/utils/tabRoutes';
import type { ScreenLoader } from './screens';

const pending: ScreenLoader = () => require('./PendingScreen').default;

/** The screens of the bottom tabs, required when their tab is first opened. */
export const tabScreens: Record<TabRow['component'], ScreenLoader> = {
  Home: pending,
  HomeV2: pending,
  HomeMenu: pending,
  Square: () => require('@/square/home/Square').default,
  VoiceRoomManager: pending,
  HomeGame: pending,
  MainMessage: () => require('@/message/tab/MainMessage').default,
  Me: () => require('@/profile/me/Me').default,
};
