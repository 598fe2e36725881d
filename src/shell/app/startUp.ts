import { fromJS } from 'immutable';
import { LogBox } from 'react-native';
import { buildConfig } from '@/constants/buildConfig';
import { deviceHeaders } from '@/core/api/deviceHeaders';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { simpleApi } from '@/core/api/simpleApi';
import { perfReporter } from '@/core/perf/perfReporter';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { loadIconFont } from '@/core/platform/iconFont';
import type { PropsState } from '@/core/store/state/propsReducer';
import type { AppStore, RootState } from '@/core/store/types';
import { setAndroidStatusBarHeight } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { createAppStore } from '@/shell/store/configureStore';
import { logger } from '@/shell/store/logger';
import { loginGuardMiddleware } from './loginGuardMiddleware';
import { bootstrapPerfRemoteConfig, initAdjust } from './startUpActions';

/** Everything that must stand before the first screen is drawn, in this order. */
export function startUp(props: LaunchProps): AppStore {
  if (!buildConfig.DEBUG) silence();
  LogBox.ignoreAllLogs(true);
  loadIconFont();

  const store = configureStore({ props: fromJS({ ...props }) as PropsState });
  startTelemetry(props);
  store.dispatch(initAdjust(props));
  simpleApi.initHeaders(startHeaders(props), textOf(props.host));
  if (typeof props.statusBarHeight === 'number') setAndroidStatusBarHeight(props.statusBarHeight);
  return store;
}

/** The app's store, with what every action passes on its way to the reducers. */
export function configureStore(given: Partial<RootState>): AppStore {
  const debugging = buildConfig.DEBUG ? [logger] : [];
  return createAppStore(given, [apiMiddleware, loginGuardMiddleware, ...debugging]);
}

/** Release builds print nothing, and an error that nobody caught does not end the app. */
function silence(): void {
  const nothing = () => {};
  Object.assign(console, { info: nothing, log: nothing, warn: nothing, debug: nothing, error: nothing });
  (
    globalThis as { ErrorUtils?: { setGlobalHandler: (handler: () => void) => void } }
  ).ErrorUtils?.setGlobalHandler(nothing);
}

function startTelemetry(props: LaunchProps): void {
  perfReporter.configure({
    appVersion: firstText(props.v, props.version, props.appVersion),
    buildNumber: firstText(props.sv, props.buildNumber),
    rnBundleVersion: textOf(props.rnBundleVersion),
    ...perfReporter.readLaunchConfigFromProps(props),
  });
  bootstrapPerfRemoteConfig();
}

/** The simple client's headers; it writes the access token into them at every sign-in. */
function startHeaders(props: LaunchProps): Record<string, string> {
  return {
    ...deviceHeaders(),
    'x-access-token': '',
    sv: textOf(props.sv),
    did: textOf(props.did),
    pid: textOf(props.pid),
    em: textOf(props.em),
    v: textOf(props.v),
    channel: textOf(props.channel),
  };
}

const firstText = (...values: unknown[]): string => values.map(textOf).find((value) => value !== '') ?? '';
