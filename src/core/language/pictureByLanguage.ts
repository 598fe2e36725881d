import { languageCodes, localeRegion } from './localeRegion';

/** Of a picture with words in it: the traditional one for those who read that script, where there is one. */
export function pictureByLanguage<Picture>(simplified: Picture, traditional?: Picture | null): Picture {
  return localeRegion() === languageCodes.LANGUAGE_ZH ? simplified : traditional || simplified;
}
