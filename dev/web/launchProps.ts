import type { LaunchProps } from '@/core/platform/hostTypes';

/** The insets of the phone that the stand-in host plays: with `?notch` it has a notch and a home indicator. */
export const insets = new URLSearchParams(location.search).has('notch')
  ? { top: 47, bottom: 34 }
  : { top: 0, bottom: 0 };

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
