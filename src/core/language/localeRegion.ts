import { deviceLocale } from '@/core/platform/locale';

export const languageCodes = {
  /** simplified script, also for every language but Chinese */
  LANGUAGE_ZH: 'China',
  /** traditional script, Taiwan */
  LANGUAGE_ZH_TW: 'ChinaTW',
  /** traditional script, Hong Kong and Macau */
  LANGUAGE_ZH_HK: 'ChinaHK',
} as const;

export type LanguageCode = (typeof languageCodes)[keyof typeof languageCodes];

/** Tag of the device's first preferred locale, such as zh-Hant-TW; read once. */
export const deviceLanguageTag: string = deviceLocale().languageTag;

const region = regionOf(deviceLanguageTag);

export function regionOf(languageTag: string): LanguageCode {
  const { LANGUAGE_ZH, LANGUAGE_ZH_TW, LANGUAGE_ZH_HK } = languageCodes;
  const [language, script, territory] = languageTag.split('-');
  if (language !== 'zh') return LANGUAGE_ZH;
  if (script === 'Hant') {
    return territory === 'HK' || territory === 'MO' ? LANGUAGE_ZH_HK : LANGUAGE_ZH_TW;
  }
  if (script === 'TW') return LANGUAGE_ZH_TW;
  if (script === 'HK') return LANGUAGE_ZH_HK;
  return LANGUAGE_ZH;
}

function location(): LanguageCode {
  return region;
}

/** Which script the user reads: `localeRegion()` and `localeRegion.location()` are the same. */
export const localeRegion = Object.assign(() => region, { location });
