/*
 * Builds the list of wide login buttons from two switches of the caller and the system it runs on.
 * All entries share one look and are returned in a fixed order.
 */
import { Platform } from 'react-native';
import { Constant } from '@/constants/constant';
import { isIOS } from '@/core/platform/system';
import type { WideLoginButtonEntry } from './LoginThirdParty';

const look = { bgColor: '#FFFFFF', textColor: '#26243A' };

/** The ways to sign in that have wide buttons above the row of icons. */
export function wideLoginButtons({
  guest,
  huawei,
}: {
  guest: boolean;
  huawei: boolean;
}): WideLoginButtonEntry[] {
  // An entry that isn't offered stays in the list with `visible` false. iOS gives its version as a
  // string, such as "13.4", from which `parseInt` takes 13, so Apple's button shows; with "12.5"
  // it doesn't.
  return [
    {
      ...look,
      type: Constant.HUAWEI_LOGIN,
      text: '华为账号登录',
      icon: require('@assets/img/huawei.png'),
      visible: huawei,
    },
    {
      ...look,
      type: Constant.FACEBOOK_LOGIN,
      text: 'Facebook',
      icon: require('@assets/img/facebook.png'),
      visible: true,
      gradientWidth: 142,
    },
    {
      ...look,
      type: Constant.ID_LOGIN,
      text: 'ID账号登录',
      icon: require('@assets/img/id_login.png'),
      visible: true,
      gradientWidth: 160,
    },
    {
      ...look,
      type: Constant.GUEST_LOGIN,
      text: '游客试玩',
      icon: require('@assets/img/guest.png'),
      visible: guest,
      gradientWidth: 130,
    },
    {
      ...look,
      type: Constant.APPLE_ID_LOGIN,
      text: 'Sign in with Apple',
      icon: require('@assets/img/apple.png'),
      visible: isIOS() && Number.parseInt(String(Platform.Version), 10) >= 13,
    },
  ];
}
