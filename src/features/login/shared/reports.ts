/*
 * Turns what happens on the login pages into analytics events. Page views, clicks and logins go to
 * `shushuReport`; a login is also told to Firebase and Adjust. The functions keep no state and
 * return nothing, so a caller learns nothing about delivery.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { settings } from '@/constants/settings';
import { adjustReport, firebaseReport, shushuReport } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';

export function reportLoginPage(page: string): void {
  shushuReport(analyticsEvents.EVENT_SHOW_LOGIN_PAGE, { page });
}

export function reportLoginClick(page: string, module: string): void {
  shushuReport(analyticsEvents.EVENT_CLICK_LOGIN_PAGE_MODULE, { page, module });
}

/** The phone page names a kit under a key of its own. */
export function reportLoginKit(page: string, type: string): void {
  shushuReport(analyticsEvents.EVENT_CLICK_LOGIN_PAGE_MODULE, { page, type });
}

/** The box of the user agreement was ticked or emptied. */
export const reportAgreement = (page: string) => reportLoginClick(page, '勾选/取消勾选用户协议');

interface Login {
  loginType: string;
  isTourist?: boolean;
  isNewUser?: boolean;
}

/**
 * A new user gives two events with the same details, first the registration and then the login, so
 * logins include first ones. With Firebase and Adjust that makes four reports, against three for a
 * returning user.
 */
export function reportLogin({ loginType, isTourist = false, isNewUser = false }: Login): void {
  const details = { login_time: String(new Date()), is_tourist: isTourist, login_way: loginType };
  if (isNewUser) shushuReport(analyticsEvents.EVENT_APP_REPORT_REGISTER, details);
  shushuReport(analyticsEvents.EVENT_APP_REPORT_LOGIN, details);
  firebaseReport(
    isIOS()
      ? analyticsEvents.EVENT_APP_REPORT_FIREBASE_LOGIN_IOS
      : analyticsEvents.EVENT_APP_REPORT_FIREBASE_LOGIN_ANDROID,
  );
  adjustReport(settings.loginAttribution.eventToken, { code: settings.loginAttribution.codeToken });
}
