import type { ColorSlot, DecorColor, DecorItem, TextColorStyle } from '@/core/platform/hostTypes';

export const slots: readonly ColorSlot[] = ['loc_0', 'loc_1', 'loc_2', 'loc_3'];

/** Never holds a colour: it stands for the decoration as it was made. */
export const BASE_SLOT = 'loc_0';

const mainTypes = ['avatar_box', 'mic_effect', 'owner_effect'] as const;
export type MainType = (typeof mainTypes)[number];

export const neutral: DecorColor = { r: 50, g: 50, b: 50, hue: 0 };

/** What the user has set for the selected slot. */
export interface Edit {
  using: ColorSlot;
  color: DecorColor;
  /** Green as its slider shows it, 0 to 100. */
  displayedG: number;
  textColor?: TextColorStyle;
}

export const getMainType = (item: DecorItem | undefined): MainType | '' =>
  mainTypes.find((type) => item?.[`${type}_type`]) ?? '';

export const checkSupportTextColor = (item: DecorItem | undefined): boolean =>
  getMainType(item) === 'avatar_box' && Boolean(item?.has_text);

/** The upper half of the green slider is pressed into 51 to 70. */
export const storedGreen = (shown: number) =>
  shown <= 50 ? shown : Math.round(((shown - 51) * 19) / 49) + 51;

export const shownGreen = (stored: number) =>
  stored <= 50 ? stored : Math.min(100, Math.round(((stored - 51) * 49) / 19 + 51));

export function hasTextConfig(item: DecorItem): boolean {
  const { styles, layouts, defaultStyleId, defaultLayoutId } = item.animate?.textSlot ?? {};
  const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0;
  return isFilled(styles) && isFilled(layouts) && Boolean(defaultStyleId && defaultLayoutId);
}

/** The text colours on offer, the frame's own first. */
export function textLayoutStylesOf(item: DecorItem): TextColorStyle[] {
  if (!checkSupportTextColor(item) || !hasTextConfig(item)) return [];
  const { styles = [], layouts = [], defaultStyleId, defaultLayoutId } = item.animate?.textSlot ?? {};
  const layout = layouts.find(({ id }) => id === defaultLayoutId);
  const own = styles.filter(({ id }) => id === defaultStyleId);
  const others = styles.filter(({ id }) => id !== defaultStyleId);
  return [...own, ...others].map(({ id, fontStyle, color, strokeColor, strokeWidth }) => ({
    layout_id: layout?.id,
    style_id: id,
    centerX: layout?.centerX,
    centerY: layout?.centerY,
    fontSize: layout?.fontSize,
    fontStyle,
    color,
    strokeColor,
    strokeWidth,
  }));
}

export const defaultTextColorOf = (item: DecorItem): TextColorStyle | undefined =>
  textLayoutStylesOf(item).find(({ style_id }) => style_id === item.animate?.textSlot?.defaultStyleId);

export const isSameTextColor = (a?: TextColorStyle, b?: TextColorStyle): boolean =>
  Boolean(a && b && a.layout_id === b.layout_id && a.style_id === b.style_id);

/** What a slot holds; the neutral colour and the frame's own text colour where it holds nothing. */
export function loadSlot(item: DecorItem, using: ColorSlot): Edit {
  const saved = using === BASE_SLOT ? undefined : item.color_info;
  const color = { ...neutral, ...saved?.data?.[using] };
  const textColor = saved?.text_data?.[using] ?? defaultTextColorOf(item);
  return { using, color, displayedG: shownGreen(color.g), textColor };
}

export function firstSlotOf({ color_info }: DecorItem): ColorSlot {
  return color_info ? (slots.find((slot) => slot === color_info.using) ?? BASE_SLOT) : 'loc_1';
}
