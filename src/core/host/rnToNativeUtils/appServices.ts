import { Constant } from '@/constants/constant';
import type { HostError } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { guarded } from '@/core/utils/guarded';
import { onStatistics } from './reports';
import { callHost, toastMissingMethod } from './transport';

const INIT_DONE_DELAY = 2000;

/** Lets the host do what it put off for a quick start. */
export function onReactNativeInitDone(): void {
  setTimeout(() => callHost(isIOS() ? 'checkServiceRegion' : 'reactNativeInitDone'), INIT_DONE_DELAY);
}

/** Looks for a new version of the native application; `manual` when the user asked. */
export function onCheckUpgrade(manual: boolean): void {
  guarded(() => {
    if (isIOS()) callHost('checkUpdate');
    else callHost('checkUpgrade', manual);
    onStatistics(Constant.UPGRADE);
  });
}

export function onApplicationMarket(): void {
  guarded(() => {
    if (isIOS()) callHost('appStoreReviewAndRating');
    else callHost('launchAppDetail', '');
    onStatistics(Constant.APPLICATION_MARKET);
  });
}

export function onFeedback(options: object = { type: 'default' }): void {
  guarded(() => {
    callHost(isIOS() ? 'feedBack' : 'launchFeedBack', JSON.stringify(options));
    onStatistics(Constant.FEEDBACK);
  });
}

export function openBox(): void {
  guarded(() => callHost(isIOS() ? 'gameAndMissionCenter' : 'openTreasureBox'));
}

export function openStoreRecharge(): void {
  callHost('openStoreRecharge');
}

export function openPayFAQ(): void {
  callHost('openPayFAQ');
}

export function openCallUp(): void {
  callHost('openCallUp');
}

export function openLeaderboard(): void {
  callHost('openLeaderboard');
}

export function openWebView(url: string): void {
  callHost('openWebView', url);
}

export function openWebViewWithColor(url: string, color: string): void {
  callHost('openWebViewWithColor', url, color);
}

export function exitApp(): void {
  if (!isIOS() && !callHost('exitApp')) toastMissingMethod(' exitApp ');
}

/** Tells the host which API server the developer screen chose. */
export function updateRequestUrl(url: string): void {
  if (isIOS()) callHost('updateRequestUrl', url);
  else callHost('updateRequestUrl', url, url);
}

export function updateResumeHack(flag: unknown): void {
  if (!isIOS()) callHost('updateResumeHack', String(flag === true));
}

export function onStartLoadAv(): void {
  if (!isIOS()) callHost('startLoadAv');
}

export function onStopLoadAv(): void {
  if (!isIOS()) callHost('stopLoadAv');
}

export function getDeviceId(callback: (id: string) => void): void {
  if (isIOS()) callHost('getDeviceId', (error: HostError, id?: string) => !error && callback(id ?? ''));
  else callHost('getDeviceId', (id: string) => callback(id));
}

/** An id made from properties of the device; "" where there is none. */
export function getDevicePid(callback: (id: string) => void): void {
  if (isIOS() || !callHost('getUniquePsuedoID', callback)) callback('');
}

export function androidCheckApkExist(a: unknown, b: unknown): void {
  if (!isIOS()) callHost('checkApkExist', a, b);
}
