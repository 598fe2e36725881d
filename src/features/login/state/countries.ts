import { tranlationText } from '@/core/language/tranlation';

/** A country or region whose dial code can be chosen for a phone number. */
export interface CountryEntry {
  /** dial code, without "+" */
  c: string;
  /** name, in the language of the app's start */
  n: string;
  /** name in pinyin */
  p: string;
  /** the letter of its section */
  sortLetters: string;
  /** ISO 3166-1 alpha-2 */
  countryCode: string;
}

export interface CountrySection {
  title: string;
  data: readonly CountryEntry[];
}

type Row = readonly [name: string, dialCode: string, pinyin: string, countryCode: string];

const rows: Readonly<Record<string, readonly Row[]>> = {
  A: [
    ['澳门行政区', '853', 'aomentebiehangzhengqu', 'MO'],
    ['澳大利亚', '61', 'aodaliya', 'AU'],
  ],
  B: [['巴拿马', '507', 'banama', 'PA']],
  H: [['韩国', '82', 'hanguo', 'KR']],
  J: [['柬埔寨', '855', 'jianpuzhai', 'KH']],
  M: [
    ['马来西亚', '60', 'malaixiya', 'MY'],
    ['美国', '1', 'meiguo', 'US'],
    ['马拉维', '265', 'malawei', 'MW'],
  ],
  R: [['日本', '81', 'riben', 'JP']],
  T: [
    ['台湾', '886', 'taiwan', 'TW'],
    ['泰国', '66', 'taiguo', 'TH'],
  ],
  X: [
    ['香港行政区', '852', 'xianggangtebiehangzhengqu', 'HK'],
    ['新加坡', '65', 'xinjiapo', 'SG'],
    ['新西兰', '64', 'xinxilan', 'NZ'],
  ],
  Y: [['印度尼西亚', '62', 'yindunixiya', 'ID']],
  Z: [['中国大陆', '86', 'zhongguo', 'CN']],
};

const entry = (letter: string, [name, c, p, countryCode]: Row): CountryEntry => ({
  c,
  n: tranlationText(name),
  p,
  sortLetters: letter,
  countryCode,
});

/** All countries in the order in which they are shown. */
export const SectionListCountry: readonly CountrySection[] = Object.entries(rows).map(([title, entries]) => ({
  title,
  data: entries.map((row) => entry(title, row)),
}));

/** The country of a device from elsewhere. */
export const TW: CountryEntry = entry('T', ['台湾', '886', 'taiwan', 'TW']);
