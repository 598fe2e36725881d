import { actionType } from '@/constants/actionTypes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { perfReporter } from '@/core/perf/perfReporter';
import type { HostPushes, LaunchProps } from '@/core/platform/hostTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { AdjustFields } from '@/core/store/state/adjustReducer';

declare global {
  interface Actions {
    [actionType.NET_CONNECTED]: { payload: { isNetStatus: boolean } };
    [actionType.SHARE_CONFIG_DATA]: { payload: ShareJumpTypes };
    [actionType.INIT_ADJUST_DATA]: { payload: LaunchProps };
    [actionType.UPDATE_ADJUST_DATA]: { payload: AdjustEntry };
    [actionType.UPDATE_ADJUST_DATA_V2]: { payload: Partial<AdjustFields> };
  }
}

type ShareJumpTypes = HostPushes['ACTION_SHARE_JUMP_TYPES'];
type AdjustEntry = { key: keyof AdjustFields; value: string | boolean };

/** What the device and the host report at start and later, as actions of the store. */

export const setNetStatus = (isNetStatus: boolean) =>
  actionCreator({ type: actionType.NET_CONNECTED, payload: { isNetStatus } });

/** How the feed shares to each outside channel. */
export const updateShareConfig = (shareConfig: ShareJumpTypes) =>
  actionCreator({ type: actionType.SHARE_CONFIG_DATA, payload: shareConfig });

export const initAdjust = (launchProps: LaunchProps) =>
  actionCreator({ type: actionType.INIT_ADJUST_DATA, payload: launchProps });

export const updateAdjust = (entry: AdjustEntry) =>
  actionCreator({ type: actionType.UPDATE_ADJUST_DATA, payload: entry });

export const updateAdjustV2 = (fields: Partial<AdjustFields>) =>
  actionCreator({ type: actionType.UPDATE_ADJUST_DATA_V2, payload: fields });

/** Asks the service how much telemetry it wants, and keeps the host's own telemetry at the same settings. */
export function bootstrapPerfRemoteConfig(): Promise<boolean> {
  perfReporter.setRemoteConfigListener(forwardPerfRemoteConfigToNative);
  return perfReporter.fetchInitialRemoteConfig();
}

export function forwardPerfRemoteConfigToNative(perf_reporting: unknown): void {
  sendMessage({ action: 'ACTION_RACT_APP_CONFIG', params: { perf_reporting }, type: 'RN_Native' });
}
