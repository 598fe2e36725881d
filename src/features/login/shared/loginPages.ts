import { Constant } from '@/constants/constant';

/** The login pages' names in usage reports. */
export const SPLASH_PAGE = 'App启动页';
export const PHONE_PAGE = 'Phone登录页面';
export const ID_PAGE = 'ID登录页面';

/** The screens of the ways to sign in that need a form. */
export const loginForms: { [loginType: string]: 'LoginOther' | 'IDLogin' | undefined } = {
  [Constant.PHONE_LOGIN]: 'LoginOther',
  [Constant.ID_LOGIN]: 'IDLogin',
};

const modules: { [loginType: string]: string | undefined } = {
  [Constant.PHONE_LOGIN]: '去Phone登录页面',
  [Constant.ID_LOGIN]: '去ID登录页面',
};

/** A login button's name in usage reports. */
export const moduleOf = (type: string): string => modules[type] ?? type;
