import type { TextStyle, ViewStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';

/**
 * The app's look where a screen leaves it open: violet on a pale lilac page, white rounded cards,
 * soft shadows tinted with the same violet. Gold, pink and mint are for moments (rewards, love, online).
 */
export const colors = {
  main: '#8F86FF',
  accent: '#897FFF',
  /** Pressed main, and violet text that must be read on white. */
  deep: '#6F63D9',
  /** Quiet fills: second buttons, selected rows, chips. */
  soft: '#F4F1FF',
  softer: '#FAF9FF',
  /** Behind a picture that is still loading. */
  placeholder: '#ECE9FA',

  page: '#F6F5FB',
  card: '#FFFFFF',
  line: '#ECEBF4',

  text: '#333333',
  /** Titles and names. */
  strong: '#26243A',
  secondary: '#6E7087',
  quiet: '#9293A5',
  onMain: '#FFFFFF',
  onGold: '#5E3508',

  danger: '#FF5A79',
  gold: '#FFB233',
  pink: '#FF7EB6',
  mint: '#3DCFA8',
  sky: '#5AB4FF',
  male: '#5AA9FF',
  female: '#FF82B0',

  mask: 'rgba(38, 36, 58, 0.45)',
} as const;

/** From the lighter to the deeper end, for `GradientView` and `ReactButton`. */
export const gradients = {
  main: ['#A99FFF', '#7C6EFB'],
  /** Behind the top of a page, fading into `colors.page`. */
  page: ['#E6E1FF', '#F6F5FB'],
  night: ['#4B3F9E', '#241E52'],
  pink: ['#FFA8CF', '#FF6FA6'],
  gold: ['#FFD67A', '#FFA63D'],
  mint: ['#7FE8C8', '#35C49C'],
  sky: ['#8FD0FF', '#4C9DFB'],
  disabled: ['#D9D6EC', '#C8C5DE'],
};

export const radii = {
  small: scaleSizeW(12),
  medium: scaleSizeW(20),
  card: scaleSizeW(24),
  /** Sheets that rise from the bottom edge. */
  sheet: scaleSizeW(36),
  round: 999,
} as const;

export const shadows = {
  card: { boxShadow: '0px 4px 16px rgba(111, 99, 217, 0.08)' },
  floating: { boxShadow: '0px 8px 28px rgba(74, 63, 158, 0.18)' },
  /** Around a dialog that does not dim the page: it must stand out from white. */
  undimmed: { boxShadow: '0px 10px 60px rgba(38, 36, 58, 0.45)' },
  /** Under a button in the main colour. */
  button: { boxShadow: '0px 6px 14px rgba(124, 110, 251, 0.32)' },
} satisfies Record<string, ViewStyle>;

export const textStyles = {
  /** The large heading of a page. */
  headline: {
    fontSize: setSpText(44),
    lineHeight: setSpText(60),
    fontWeight: '700',
    color: colors.strong,
  },
  title: { fontSize: setSpText(34), lineHeight: setSpText(48), fontWeight: '600', color: colors.strong },
  /** Names in lists, titles of cards. */
  name: { fontSize: setSpText(30), lineHeight: setSpText(42), fontWeight: '500', color: colors.strong },
  body: { fontSize: setSpText(28), lineHeight: setSpText(42), color: colors.text },
  note: { fontSize: setSpText(24), lineHeight: setSpText(34), color: colors.quiet },
  caption: { fontSize: setSpText(20), lineHeight: setSpText(28), color: colors.quiet },
  button: { fontSize: setSpText(30), lineHeight: setSpText(42), fontWeight: '600', color: colors.onMain },
} satisfies Record<string, TextStyle>;

/** A white card on a page. */
export const card: ViewStyle = {
  backgroundColor: colors.card,
  borderRadius: radii.card,
  ...shadows.card,
};

/** The `maskStyle` of a dialog that darkens what lies behind it; the mask fades in and out with the dialog. */
export const dimmingMask: ViewStyle = { backgroundColor: '#000' };

export const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * For a packaged picture behind all that its parent holds. Without the "auto" it has its file's size, and with "100%"
 * phones leave the parent's padding free.
 */
export const pictureGround = {
  position: 'absolute',
  left: 0,
  right: 0,
  top: 0,
  bottom: 0,
  width: 'auto',
  height: 'auto',
} as const;

/** For a line in a bar of 44 points: the largest tablets need more for it, and iOS draws no line that lacks room. */
export const overBar = { marginVertical: -4 } as const;

export { THEME_COLOR } from '@/constants/themeColor';

export const COLOR_FFFFFF = '#FFFFFF';
export const COLOR_1F1F1F = '#1F1F1F';
export const COLOR_AAAEBF = '#AAAEBF';
export const COLOR_999999 = '#999999';
export const WHITE_COLOR_1 = '#FFFFFF';
export const GREY_COLOR_3 = '#F6F5FB';
export const GREY_COLOR_7 = '#999BAE';
export const GREY_COLOR_11 = '#C9CBD9';
export const GREY_COLOR_23 = '#3A3850';
export const GREY_LINE_COLOR_1 = '#ECEBF4';
export const BLACK_COLOR_2 = '#26243A';
export const RED_COLOR_11 = '#FF5A79';
export const PURPLE_COLOR_4 = '#8F86FF';
/** The colours of a poster's texts; a new text has the first. */
export const NORMAL_COLOR_ARRAY = [
  '#FFFFFF',
  '#26243A',
  '#FF5A79',
  '#FF9A3D',
  '#FFD84D',
  '#3DCFA8',
  '#5AB4FF',
  '#8464FF',
];
export const BORDER_COLOR = '#ECEBF4';
/** Of mentions and links inside a text. */
export const BLUE_COLOR_MENTION = '#4C7DF0';
