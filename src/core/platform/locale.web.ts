import type { DeviceLocale } from './localeTypes';

/** Straight from the browser: the package also tries out number formats, which holds up the start by 40 ms. */
export function deviceLocale(): DeviceLocale {
  const { language } = navigator;
  return { languageTag: language, regionCode: /-([A-Z]{2})\b/.exec(language)?.[1] ?? null };
}
