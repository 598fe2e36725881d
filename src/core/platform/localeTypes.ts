export interface DeviceLocale {
  /** such as "zh-Hant-TW" */
  languageTag: string;
  /** The device's region setting, such as "TW"; not always the region of its language. */
  regionCode: string | null;
}
