import type { ComponentType } from 'react';
import type { RouteName } from '@/actions/routes';
import { pendingScreens } from './pendingRoutes';

/** Requires a screen's module when its route is first opened, so that a screen costs nothing before. */
export type ScreenLoader = () => ComponentType<object>;

type Page = Exclude<RouteName, 'BottomTabScreen'>;

/** Every full-screen page that is not a bottom tab, by the route name that callers and links open it with. */
export const screens: Record<Page, ScreenLoader> = {
  ...pendingScreens,

  // App shell
  HtmlView: () => require('@/webview/HtmlView').default,

  // Start-up and login
  Splash: () => require('@/login/splash/Splash').default,
  LoginOther: () => require('@/login/LoginOther').default,
  Register: () => require('@/login/register/Register').default,
  ChangePassword: () => require('@/login/recovery/ChangePassWord').default,
  RegisterUserInfo: () => require('@/login/register/RegisterUserInfo').default,
  UserAgreement: () => require('@/login/agreement/UserAgreement').default,
  SelectCountry: () => require('@/login/country/Country').default,
  PerfectUserInfo: () => require('@/login/register/PerfectUserInfo').default,
  SplashLogin: () => require('@/login/SplashLogin').default,

  // Zuvovere lobby

  // Voice rooms

  // Messages and contacts
  Message: () => require('@/message/conversations/MessageScreen').default,
  MessagePage: () => require('@/message/legacy/MessagePage').default,
  NewFriend: () => require('@/message/requests/FriendRequestPage').default,
  SearchLocalFriend: () => require('@/message/search/SearchLocalFriend').default,
  DeleteAllContact: () => require('@/message/deletion/DeleteAllContact').default,
  DeleteAllMessage: () => require('@/message/deletion/DeleteAllMessage').default,

  // Feed list and post cells

  // Post detail and publishing
  PushMoment: () => require('@/square/compose/post/PushMoment').default,
  PushVideo: () => require('@/square/compose/video/PushVideo').default,

  // Feed pages and notifications

  // Profiles and the Me tab

  // Families

  // Settings, privacy and account security
  IDLogin: () => require('@/settings/account/IDLogin').default,
  ForgetPwdEmail: () => require('@/settings/account/ForgetPwdEmail').default,

  // Pets

  // Casual games and championships

  // Cultivation game

  // Activities and discovery

  // Avatars

  // Birthdays, universe and gift rank
};
