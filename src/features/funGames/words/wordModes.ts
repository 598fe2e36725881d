import { Constant } from '@/constants/constant';
import { colors } from '@/ui/theme/theme';
import { checkWordDraw, checkWordUndercover } from '../state/wordActions';

const WORD = /^[\u4e00-\u9fa5]{1,5}$/;
const NOT_A_WORD = '仅允许输入汉字，最多不能超过5个';

const flawOf = (word: string | undefined, whenEmpty: string) => {
  if (!word) return whenEmpty;
  return WORD.test(word) ? undefined : NOT_A_WORD;
};

const undercover = {
  type: 'undercover',
  title: '给卧底游戏出题',
  accent: colors.accent,
  picture: require('@assets/img/fun_games/words/undercover.jpg'),
  list: 'wordsUndercover',
  choice: 'selectUndercoverType',
  choose: checkWordUndercover,
  fields: [
    { label: '词汇1', placeholder: '例如：钢笔（上限5个字）' },
    { label: '词汇2', placeholder: '例如：铅笔（上限5个字）' },
    { label: '词汇3', placeholder: '例如：铅笔（上限5个字）' },
  ],
  /** The text of the first rule that the words break. */
  validate(words: readonly string[]): string | undefined {
    if (words.includes('')) return '词汇不能为空';
    if (!words.every((word) => WORD.test(word))) return NOT_A_WORD;
    return new Set(words).size < words.length ? '不能重复填写同一词汇' : undefined;
  },
  bodyOf: (undercoverWords: readonly string[]) => ({ undercoverWords }),
} as const;

const draw = {
  type: 'draw',
  title: '给你画我猜出题',
  accent: '#68D459',
  picture: require('@assets/img/fun_games/words/draw.jpg'),
  list: 'wordsDraw',
  choice: 'selectDrawType',
  choose: checkWordDraw,
  fields: [
    { label: '词汇内容', placeholder: '例如：跑步（上限5个字）' },
    { label: '提示内容', placeholder: '例如：一种运动（上限5个字）' },
  ],
  validate: ([word, hint]: readonly string[]) =>
    flawOf(word, '词汇内容不能为空') ?? flawOf(hint, '提示内容不能为空'),
  bodyOf: ([word, wordDes]: readonly string[]) => ({ word, wordDes }),
} as const;

export const wordModes = [undercover, draw] as const;

export const wordModeOf = (type: string = Constant.WORDS_UNDERCOVER) =>
  type === Constant.WORDS_UNDERCOVER ? undercover : draw;
