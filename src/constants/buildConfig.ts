import { settings } from './settings';

/** Switches of a build. */
export const buildConfig = {
  /** Set EXPO_PUBLIC_DEBUG=1 for the action log, a speaking console and checked request options. */
  DEBUG: process.env.EXPO_PUBLIC_DEBUG === '1',
  SMS_TIMER: 120_000,
  /** How long a request may take, in ms. */
  HTTP_TIMEOUT: 45_000,
  API_SERVER: settings.apiHosts.URL_HOST_ZURI_RAVOZERI_ONLINE,
  API_DEV_SERVER_ROOT: settings.apiHosts.URL_HOST_ZURI_RAVOZERI_DEV,
  API_DEV_SERVER: settings.apiHosts.URL_HOST_ZURI_RAVOZERI_DEV,
};
