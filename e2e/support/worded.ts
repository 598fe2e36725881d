import { traditionalConverter } from '../../src/core/language/traditionalChinese';

/** The language of the devices; scripts/tour.mjs sets it. */
export const locale = process.env.LOCALE || 'zh-CN';

const convert = /Hant|TW|HK/.test(locale) ? traditionalConverter({ hongKong: /HK|MO/.test(locale) }) : null;

/**
 * What a locator takes to find a simplified text in the devices' language. On a traditional device
 * either script will do: what users wrote stays as it is.
 */
export function worded(text: string | RegExp): string | RegExp {
  if (!convert) return text;
  const source = typeof text === 'string' ? text.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&') : text.source;
  const either = `(${source}|${convert(source)})`;
  return new RegExp(typeof text === 'string' ? `^\\s*${either}\\s*$` : either);
}
