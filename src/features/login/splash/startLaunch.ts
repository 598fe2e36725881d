import { analyticsEvents } from '@/constants/analyticsEvents';
import { storageKeys } from '@/constants/storageKeys';
import { shushuReport, uMengReport } from '@/core/host/rnToNativeUtils';
import { files } from '@/core/platform/files';
import { beginStartStep } from '@/core/platform/host';
import { DB } from '@/core/storage';
import {
  launcherDefaultSource,
  launcherSource,
  updateEnterNoviceCount,
} from '@/core/store/state/configActions';
import type { AppStore } from '@/core/store/types';
import { whenIdle } from '@/core/utils/whenIdle';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import type { LauncherConfig } from '@/features/login/launcher/launcherConfig';
import { countryActions } from '@/features/login/state/countryActions';
import { earlyPictureTime, uncoverSplashLater } from './EarlyPicture';
import { findLaunchImage } from './launchImage';
import { type LaunchStorage, readLaunchStorage } from './launchStorage';
import { restoreSignIn } from './restoreSignIn';

const DISPLAY_TIME = 2000;
const DISPLAY_TIME_AFTER_LOGOUT = 1000;
/** How long a picture that is still being decoded stays covered. */
const DECODING_TIME = 300;

export interface Launch {
  config: LauncherConfig | null;
  /** The picture stands in for the configured one. */
  isDefaultImage: boolean;
}

interface LaunchOptions {
  store: Pick<AppStore, 'dispatch' | 'getState'>;
  /** The screen was opened by a sign-out, so there is nobody to restore. */
  isLogout: boolean;
  /** The launch picture is in the store. */
  onSettled: (launch: Launch) => void;
  onDeveloperHost: () => void;
  openTabs: () => void;
  openLogin: () => void;
}

/**
 * Runs a start: the launch picture first, the stored sign-in while it shows, and at the end of its time the
 * home tabs or the login face.
 */
export function startLaunch(options: LaunchOptions) {
  const { store, isLogout } = options;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isEnded = false;
  let hasUser = false;
  let routing: Promise<void> | undefined;

  const reportRestored = beginStartStep('sign-in restored');
  const uncover = uncoverSplashLater();
  const reading = readLaunchStorage();
  // The picture goes first: it is found before the next turn.
  const restoring = reading
    .then(async (stored) => {
      await new Promise<void>((resolve) => {
        setTimeout(resolve, 0);
        // Under a page of the host Android runs no timers, and that page may ask for what is the user's.
        whenIdle(resolve);
      });
      if (!isEnded && stored) restore(stored);
    })
    .finally(reportRestored);
  reading.then((stored) => settle(stored?.config ?? null));

  async function settle(config: LauncherConfig | null): Promise<void> {
    const finding = findLaunchImage(config);
    reportLauncher('preview', config);
    const { path, isDefault } = await finding;
    // Also when the screen was left meanwhile: what follows it must not stay covered.
    setTimeout(uncover, DECODING_TIME);
    if (isEnded) return;
    const found = path ? { uri: files.addressOf(path) } : null;
    if (isDefault && config?.defaultUrl) store.dispatch(launcherDefaultSource(found));
    const { defaultLauncherSource } = store.getState().configReducer;
    store.dispatch(launcherSource(found ?? defaultLauncherSource ?? LauncherTool._getDefaultLauncher()));
    options.onSettled({ config, isDefaultImage: isDefault });
    timer = setTimeout(
      route,
      isLogout ? DISPLAY_TIME_AFTER_LOGOUT : timeLeft(config?.show_at || DISPLAY_TIME),
    );
  }

  function restore({ country, noviceCount, user, feedback, ...stored }: LaunchStorage): void {
    store.dispatch(country ? countryActions.selectedCountry(country) : countryActions.initCountry());
    if (noviceCount !== undefined) store.dispatch(updateEnterNoviceCount(noviceCount));
    if (user && !isLogout) {
      hasUser = true;
      store.dispatch(restoreSignIn(user, feedback));
      return;
    }
    if (stored.hasDeveloperHost) options.onDeveloperHost();
    if (stored.isFirstStart && !isLogout) {
      shushuReport(analyticsEvents.EVENT_APP_FIRST_INSTALL);
      DB.put(storageKeys.NOT_FIRST_TIME_INSTALL_ONLY, { isFirst: false }).catch(() => {});
    }
  }

  /** Once, whoever asks: the timer, the skip button and a link may come together. */
  function route(): Promise<void> {
    clearTimeout(timer);
    routing ??= restoring
      .catch(() => {}) // what was restored before the failure counts
      .then(() => {
        if (isEnded) return;
        if (hasUser && store.getState().userInfoReducer.data) options.openTabs();
        else options.openLogin();
      });
    return routing;
  }

  return {
    leave: route,
    end: () => {
      isEnded = true;
      clearTimeout(timer);
    },
  };
}

/** The early picture's time counts, up to a half: the rest is for taps, and for the requests of the restored sign-in. */
const timeLeft = (displayTime: number) => Math.max(displayTime - earlyPictureTime(), displayTime / 2);

export function reportLauncher(key: 'preview' | 'click', config: LauncherConfig | null): void {
  uMengReport(analyticsEvents.LAUNCHER_DISPLAY, { key, value: config?.launcher_id || 'default' });
}
