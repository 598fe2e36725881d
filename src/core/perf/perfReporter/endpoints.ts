/*
 * Builds the addresses for events and for the configuration from the configured hosts, once, when
 * the module loads. An events address also decides which server the configuration is fetched from.
 */
import { settings } from '@/constants/settings';

const { production, development } = settings.perfHosts;

const EVENTS = '/api/perf/events';
const CONFIG = '/api/perf/config?platform=rn';

export const productionEventsUrl = production + EVENTS;
export const developmentEventsUrl = development + EVENTS;
const productionConfigUrl = production + CONFIG;
const developmentConfigUrl = development + CONFIG;

export const isEventsUrl = (address: unknown): address is string =>
  address === productionEventsUrl || address === developmentEventsUrl;

/** An app on any API host but the production one reports to the development server. */
export function eventsUrlForHost(apiHost: unknown): string | undefined {
  if (typeof apiHost !== 'string') return undefined;
  const host = apiHost.trim().replace(/(?!^)\/+$/, '');
  if (!host) return undefined;
  return host === settings.apiHosts.URL_HOST_ZURI_RAVOZERI_ONLINE
    ? productionEventsUrl
    : developmentEventsUrl;
}

export function configUrlForServer(eventsUrl: string): string {
  return eventsUrl === productionEventsUrl ? productionConfigUrl : developmentConfigUrl;
}
