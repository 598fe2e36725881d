import { settings } from '@/constants/settings';
import { standInForHost } from '@/core/platform/host';
import type { HostCalls } from '@/core/platform/hostTypes';
import { sha256 } from '@/core/platform/sha256';
import { standInForInsets } from '@/core/platform/windowFrame';
import { insets } from '../web/launchProps';
import { calls } from './calls';
import { emit, push } from './events';
import { log, record } from './log';
import { BundleReleases } from './modules/bundleReleases';
import { CaptchaHelper } from './modules/captcha';
import { FacebookKit, QQKit, WeChatKit } from './modules/loginKits';
import { drawInsets } from './notch';
import { PetView } from './PetView';
import { preparePanel } from './panel';

/** Plays the native host in the browser. Call it before the app runs. */
export function installStandInHost(): void {
  standInForInsets(insets);
  drawInsets();
  standInForHost(
    {
      NativeJSModule: withLog(calls),
      CaptchaHelper,
      WeChatKit,
      QQKit,
      FacebookKit,
      BundleReleases,
    },
    { PetAnimateView: PetView },
  );
  preparePanel();
  // Set here, so that no device bundle knows a password that all can read.
  settings.developerPasswordDigest ||= sha256('standinx12345678');
  // For the console and for tests in a browser.
  Object.assign(window, { standInHost: { log, emit, push, insets } });
}

/** Messages write themselves down under their action. */
function withLog(host: HostCalls): HostCalls {
  const logged = Object.entries(host).map(([name, call]) => [
    name,
    name === 'sendMessageToNative'
      ? call
      : (...args: unknown[]) => {
          record(name, args);
          return call(...args);
        },
  ]);
  return Object.fromEntries(logged);
}
