import { Constant } from '@/constants/constant';

const dark = {
  isDark: true,
  page: '#1E1935',
  panel: ['rgba(30, 25, 53, 0.35)', 'rgba(43, 37, 74, 0.35)', 'rgba(30, 25, 53, 0.35)'],
  card: '#262043',
  text: '#FFFFFF',
  note: '#A9A5C4',
  line: 'rgba(255, 255, 255, 0.14)',
};

const light: typeof dark = {
  isDark: false,
  page: '#FFFFFF',
  panel: ['rgba(246, 244, 250, 0.35)', 'rgba(237, 232, 246, 0.35)', 'rgba(246, 244, 250, 0.35)'],
  card: '#F6F4FA',
  text: '#1F1F1F',
  note: '#7F7F7F',
  line: '#E1DFE4',
};

/** The colours of a profile in `DARK` or `LIGHT` of `Constant`. */
export const lookOf = (mode: string) => (mode === Constant.DARK ? dark : light);

/** Captions and prompts, in both modes. */
export const GREY = '#7F7F7F';

/** Between the sections and rows of the Me tab. */
export const BAND_COLOR = '#F4F4F4';

/** A section's title that says whose it is, such as "我的礼物". */
export const whose = (isMySelf: boolean, what: string) => (isMySelf ? '我' : 'Ta') + what;
