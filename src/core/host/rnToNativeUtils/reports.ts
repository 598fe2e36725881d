import { isIOS } from '@/core/platform/system';
import { guarded } from '@/core/utils/guarded';
import { callHost, sendMessage } from './transport';

/** A usage report for the app's own statistics; the names are in `analyticsEvents`. */
export function shushuReport(event: string, properties: object = {}): void {
  if (event) sendMessage({ action: 'ACTION_REPORT_EVENT', params: { event, properties } });
}

export function firebaseReport(event: string, properties: object = {}): void {
  if (event) sendMessage({ action: 'ACTION_REPORT_FIREBASE', params: { event, properties } });
}

export function uMengReport(eventId: string, pair: { key: string; value: unknown }): void {
  const { key, value } = pair;
  guarded(() => {
    if (isIOS()) callHost('rnMobAnalytics', eventId, JSON.stringify({ [key]: value }));
    else callHost('uMengReportEvents', eventId, JSON.stringify({ key, value }));
  });
}

/** An attribution event: Android takes its token, iOS the parameters. */
export function adjustReport(eventToken: string, params: object = {}): void {
  guarded(() => callHost('adjustReport', isIOS() ? JSON.stringify(params) : eventToken));
}

export function onStatistics(eventId: string): void {
  guarded(() => callHost(isIOS() ? 'mobAnalytics' : 'uMengReport', eventId));
}

/** Adds an error to the crash reports of the Android host. */
export function onErrorReport(tag: string, error?: unknown): void {
  if (!isIOS()) guarded(() => callHost('uMengErrorReport', tag, describe(error)));
}

function describe(error: unknown): unknown {
  if (!error) return '';
  // The text of an `Error` is no part of its JSON.
  if (error instanceof Error) return JSON.stringify({ ...error, name: error.name, message: error.message });
  return typeof error === 'object' ? JSON.stringify(error) : error;
}
