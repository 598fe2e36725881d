import type { LaunchProps } from '@/core/platform/hostTypes';
import { insets } from '../host/notch';

/** What the native host would hand over. The service is the one that serves this page, unless `?host=` names another. */
export function launchProps(): LaunchProps {
  const query = new URLSearchParams(location.search);
  return {
    host: query.get('host') ?? process.env.EXPO_PUBLIC_SERVICE ?? location.origin,
    v: '8.0.0',
    version: '8.0.0',
    sv: '800',
    did: 'browser',
    pid: 'browser',
    channel: 'browser',
    device: 'browser',
    rnBundleVersion: '1',
    shiplyResID: 'browser',
    statusBarHeight: insets.top,
    isProduction: false,
  };
}
