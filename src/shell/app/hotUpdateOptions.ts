import { settings } from '@/constants/settings';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { platformName } from '@/core/platform/system';
import {
  updateShiplyLocal,
  updateShiplyRemote,
  updateShiplyRemoteStatus,
} from '@/core/store/state/appActions';
import type { HotUpdatePackage } from '@/core/store/state/appRecords';
import type { AppStore } from '@/core/store/types';

const log = (type: string, data: unknown) =>
  sendMessage({ action: 'ACTION_RN_LOGGER', params: { tag: 'shiplyHotUpdate', type, data } });

/**
 * How the app updates its bundle: without a question, and never by a restart of its own. What the release
 * service tells goes to the store, where the developer and the About screen show it.
 */
export function hotUpdateOptions({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>) {
  const { props } = getState();
  return {
    ...settings.hotUpdate[platformName()],
    deviceId: props.get('did') ?? '',
    appVersion: props.get('version') ?? '',
    updateCheckIntervalLimit: 120_000,
    isDebugPackage: false,
    env: props.get('isProduction') ? 'online' : '1',
    shiplyResName: props.get('shiplyResID') ?? '',

    async beforeUpdateDownload(info: HotUpdatePackage & { hasUpdate?: boolean }): Promise<boolean> {
      log('beforeUpdateDownload', info);
      if (info.hasUpdate) dispatch(updateShiplyRemote({ ...info, hotStatus: 'downloading' }));
      return true;
    },
    async afterUpdateDownload(info: HotUpdatePackage): Promise<boolean> {
      log('afterUpdateDownload', info);
      return false;
    },
    eventLogger({ type, data }: { type: string; data: HotUpdatePackage }): void {
      log(type, data);
      if (type === 'checking' && data.currentVersion) {
        dispatch(updateShiplyLocal({ ...data, hotStatus: 'installed' }));
      }
      dispatch(updateShiplyRemoteStatus(type, data.errorMessage));
    },
  };
}
