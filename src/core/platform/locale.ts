import { getLocales } from 'expo-localization';
import type { DeviceLocale } from './localeTypes';

/** The first of the languages that the device is set to. */
export function deviceLocale(): DeviceLocale {
  const { languageTag = '', regionCode = null } = getLocales()?.[0] ?? {};
  return { languageTag, regionCode };
}
