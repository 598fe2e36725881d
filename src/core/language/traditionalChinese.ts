import { dictionaries } from './dictionaries';

/** Phrases that the dictionaries get wrong. A like is 讚; 贊 stays for support and consent. */
const CORRECTIONS =
  '多隻能 多只能|多隻有 多只有|天后 天後|下游戲 下遊戲|迴歸 回歸|贊 讚|點贊 點讚|贊助 贊助|贊成 贊成|贊同 贊同';

/** Words that readers in Taiwan know by another name, where converting the script is not enough. */
const TAIWAN_WORDS =
  '網絡 網路|視頻 影片|音頻 音訊|信息 資訊|短信 簡訊|消息 訊息|登錄 登入|軟件 軟體|默認 預設|搜索 搜尋|' +
  '設置 設定|緩存 快取|屏幕 螢幕|充值 儲值|相冊 相簿|鏈接 連結|加載 載入|服務器 伺服器|賬號 帳號|賬戶 帳戶|' +
  '界面 介面|數據 資料|新西蘭 紐西蘭';
const HONG_KONG_WORDS = '登錄 登入|搜索 搜尋|視頻 影片|屏幕 螢幕|服務器 伺服器|賬號 帳號|賬戶 帳戶|加載 載入';

interface Entries {
  /** length of the longest source text */
  longest: number;
  targets: Map<string, string>;
}

/** Where the entries that begin with the character stand, or would stand. */
function findFirst(dictionary: string, first: string): number {
  const entryFrom = (at: number) => (at === 0 ? 0 : dictionary.indexOf('|', at - 1) + 1 || dictionary.length);
  let low = 0;
  let high = dictionary.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    const entry = entryFrom(middle);
    if (dictionary.slice(entry, entry + first.length) < first && entry < dictionary.length) low = entry + 1;
    else high = middle;
  }
  return entryFrom(low);
}

/**
 * Reads a dictionary ("source target|source target", sorted) one first character at a time.
 * The converter of the library loads all 50,000 phrases before its first word, which takes
 * 0.2 to 0.4 s on a fast machine and far longer on a phone.
 */
function lazyDictionary(dictionaries: readonly string[]) {
  const known = new Map<string, Entries>();

  function read(first: string): Entries {
    const entries: Entries = { longest: 0, targets: new Map() };
    for (const dictionary of dictionaries) {
      let at = findFirst(dictionary, first);
      while (dictionary.startsWith(first, at)) {
        const blank = dictionary.indexOf(' ', at);
        const end = dictionary.indexOf('|', blank);
        const source = dictionary.slice(at, blank);
        if (!entries.targets.has(source)) {
          entries.targets.set(source, dictionary.slice(blank + 1, end < 0 ? undefined : end));
          entries.longest = Math.max(entries.longest, source.length);
        }
        if (end < 0) break;
        at = end + 1;
      }
    }
    known.set(first, entries);
    return entries;
  }

  /** Replaces the longest known texts from left to right. */
  return (text: string): string => {
    let result = '';
    for (let i = 0; i < text.length; ) {
      const first = String.fromCodePoint(text.codePointAt(i) as number);
      let length = first.length;
      let target = first;
      if (first > '⺀') {
        const { longest, targets } = known.get(first) ?? read(first);
        for (let tried = Math.min(longest, text.length - i); tried >= length; tried--) {
          const found = targets.get(text.slice(i, i + tried));
          if (found !== undefined) {
            length = tried;
            target = found;
            break;
          }
        }
      }
      result += target;
      i += length;
    }
    return result;
  };
}

/** A function that writes simplified Chinese in the script and the words of the region. */
export function traditionalConverter({ hongKong }: { hongKong: boolean }): (text: string) => string {
  const { ConverterFactory, Locale } = dictionaries();
  const [script, variants] = Locale.configs[hongKong ? 's2hk' : 's2tw'].conversionChain;
  const toTraditional = lazyDictionary(script as readonly string[]);
  const toRegion = ConverterFactory(variants, [CORRECTIONS, hongKong ? HONG_KONG_WORDS : TAIWAN_WORDS]);
  return (text) => toRegion(toTraditional(text));
}
