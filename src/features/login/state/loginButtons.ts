import { List } from 'immutable';
import { Platform } from 'react-native';
import { Constant } from '@/constants/constant';
import { isIOS } from '@/core/platform/system';
import type { LoginButtonEntry } from './loginRecords';

/** The ways to sign in that every login screen offers, in the order in which they are shown. */
export function defaultLoginButtons(): List<LoginButtonEntry> {
  const isAndroid = !isIOS();
  return List([
    {
      icon: require('@assets/img/huawei_v2.png'),
      text: '华为登录',
      bgColor: '#CE0E2D',
      textColor: '#8c8c8c',
      type: Constant.HUAWEI_LOGIN,
      visible: false,
    },
    {
      icon: require('@assets/img/phone.png'),
      text: 'Phone',
      bgColor: 'rgba(255,255,255,0.9)',
      textColor: '#8c8c8c',
      type: Constant.PHONE_LOGIN,
      visible: true,
    },
    {
      icon: require('@assets/img/apple.png'),
      text: 'Apple',
      bgColor: '#ffffff',
      textColor: '#8c8c8c',
      type: Constant.APPLE_ID_LOGIN,
      visible: isIOS() && Number.parseInt(String(Platform.Version), 10) >= 13,
    },
    {
      icon: require('@assets/img/facebook.png'),
      text: 'Facebook',
      bgColor: '#F0F5FE',
      textColor: '#3B5A98',
      type: Constant.FACEBOOK_LOGIN,
      visible: true,
    },
    {
      icon: require('@assets/img/weixin.png'),
      text: '微信登录',
      bgColor: '#F2FAE7',
      textColor: '#6AB028',
      type: Constant.WE_CHAT_LOGIN,
      visible: isAndroid,
    },
    {
      icon: require('@assets/img/line.png'),
      text: 'Line',
      bgColor: '#E7FBE3',
      textColor: '#8c8c8c',
      type: Constant.LINE_LOGIN,
      visible: true,
    },
    {
      icon: require('@assets/img/google.png'),
      text: 'Google',
      bgColor: '#FFEEE4',
      textColor: '#8c8c8c',
      type: Constant.GOOGLE_LOGIN,
      visible: true,
    },
    {
      icon: require('@assets/img/qq.png'),
      text: 'QQ登录',
      bgColor: '#EEF7FD',
      textColor: '#56AEF6',
      type: Constant.QQ_LOGIN,
      visible: isAndroid,
    },
  ]);
}
