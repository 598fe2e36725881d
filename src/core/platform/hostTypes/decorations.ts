/** One recolouring of a decoration. All 50 and a `hue` of 0 leave it as it was made. */
export interface DecorColor {
  /** Red, 0 to 100. */
  r: number;
  /** Green, 0 to 70. */
  g: number;
  /** Blue, 0 to 100. */
  b: number;
  /** -180 to 180 */
  hue: number;
}

/** "loc_0" stands for the decoration as it was made, and never holds a colour. */
export type ColorSlot = 'loc_0' | 'loc_1' | 'loc_2' | 'loc_3';

/** How the text in an avatar's frame looks. */
export type DecorTextStyle = {
  fontStyle?: string;
  color?: string;
  strokeColor?: string;
  strokeWidth?: number;
};

/** Where the text in an avatar's frame stands. */
export type DecorTextLayout = { centerX?: number; centerY?: number; fontSize?: number };

/** A style for the text in an avatar's frame, with the layout for it. */
export type TextColorStyle = DecorTextStyle & DecorTextLayout & { layout_id?: string; style_id: string };

/** What an avatar's frame with a text offers for it. The palette closes at once unless all four are there. */
export interface TextSlotConfig {
  /** The styles to choose from. */
  styles?: (DecorTextStyle & { id: string })[];
  /** The layouts that the frame knows. */
  layouts?: (DecorTextLayout & { id: string })[];
  /** `id` of the frame's own style. */
  defaultStyleId?: string;
  /** `id` of the frame's own layout. */
  defaultLayoutId?: string;
}

/** The recolourings of a decoration. */
export interface DecorColorInfo {
  /** The service's id of this record. */
  id?: string;
  /** The slot in use; "loc_0" when empty. */
  using?: ColorSlot | '';
  /** Only the slots that have a saved colour. */
  data?: Partial<Record<ColorSlot, DecorColor>>;
  /** The slots of the text in an avatar's frame that have a saved colour. */
  text_data?: Partial<Record<ColorSlot, TextColorStyle>>;
}

/** A decoration that can be recoloured. One of the first three fields tells its kind, and which one it is. */
export interface DecorItem {
  /** An avatar's frame. */
  avatar_box_type?: string;
  /** An effect around a microphone. */
  mic_effect_type?: string;
  /** An effect around a room's owner. */
  owner_effect_type?: string;
  /** The frame draws a text of the user's; then `animate` must say how. */
  has_text?: boolean;
  /** That text. */
  custom_text?: string;
  /** Holds what the frame offers for its text. */
  animate?: { textSlot?: TextSlotConfig };
  /** Absent until it has been recoloured. */
  color_info?: DecorColorInfo;
  /** Palette cards for one recolouring. */
  color_cost_num?: number;
  /** The decoration's name. */
  name?: string;
  /** For how many more days the user owns it. */
  left_days?: number;
}
