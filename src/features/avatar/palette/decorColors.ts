export const slots = ['loc_0', 'loc_1', 'loc_2', 'loc_3'] as const;
export type Slot = (typeof slots)[number];

/** Never holds a colour: it stands for the decoration as it was made. */
export const BASE_SLOT = 'loc_0';

const mainTypes = ['avatar_box', 'mic_effect', 'owner_effect'] as const;
export type MainType = (typeof mainTypes)[number];

export interface DecorColor {
  r: number;
  /** In stored form, 0 to 70. */
  g: number;
  b: number;
  hue: number;
}

export const neutral: DecorColor = { r: 50, g: 50, b: 50, hue: 0 };

interface TextStyleFields {
  fontStyle?: string;
  color?: string;
  strokeColor?: string;
  strokeWidth?: number;
}

interface TextLayoutFields {
  centerX?: number;
  centerY?: number;
  fontSize?: number;
}

export interface TextColorStyle extends TextStyleFields, TextLayoutFields {
  layout_id?: string;
  style_id: string;
}

export interface TextSlotConfig {
  styles?: (TextStyleFields & { id: string })[];
  layouts?: (TextLayoutFields & { id: string })[];
  defaultStyleId?: string;
  defaultLayoutId?: string;
}

export interface DecorColorInfo {
  id?: string;
  using?: Slot | '';
  /** Only the slots that have a saved colour. */
  data?: Partial<Record<Slot, DecorColor>>;
  text_data?: Partial<Record<Slot, TextColorStyle>>;
}

/** A decoration as the host hands it over, and gets it back. */
export interface DecorItem extends Partial<Record<`${MainType}_type`, string>> {
  has_text?: boolean;
  custom_text?: string;
  animate?: { textSlot?: TextSlotConfig };
  /** Absent until it has been recoloured. */
  color_info?: DecorColorInfo;
  /** Palette cards for one recolouring. */
  color_cost_num?: number;
  name?: string;
  left_days?: number;
}

/** What the user has set for the selected slot. */
export interface Edit {
  using: Slot;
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
export function loadSlot(item: DecorItem, using: Slot): Edit {
  const saved = using === BASE_SLOT ? undefined : item.color_info;
  const color = { ...neutral, ...saved?.data?.[using] };
  const textColor = saved?.text_data?.[using] ?? defaultTextColorOf(item);
  return { using, color, displayedG: shownGreen(color.g), textColor };
}

export function firstSlotOf({ color_info }: DecorItem): Slot {
  return color_info ? (slots.find((slot) => slot === color_info.using) ?? BASE_SLOT) : 'loc_1';
}
