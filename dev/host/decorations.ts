/**
 * Sample items for the colour palette, keyed by a readable kind. The example list turns each entry
 * into one `app_goto` push, with the key in its title and `paletteLink` building the parameters.
 */
const owned = { left_days: 27, color_cost_num: 2 };

/**
 * Ids follow the position in the list, so the default 'style1' is the second colour, '#FFFFFF'.
 * Reordering the colours changes the default.
 */
const textSlot = {
  styles: ['#FFE28A', '#FFFFFF', '#8FE8FF', '#FFB3D9', '#9FEB8F', '#26243A'].map((color, i) => ({
    id: `style${i}`,
    color,
  })),
  layouts: [{ id: 'ribbon', centerX: 0.5, centerY: 0.86, fontSize: 17 }],
  defaultStyleId: 'style1',
  defaultLayoutId: 'ribbon',
};

/** Decorations that the user may recolour, one of each kind. */
export const decorations = {
  frame: { ...owned, name: '星愿之冠', avatar_box_type: 'wish_crown' },
  'frame with text': {
    ...owned,
    name: '专属铭牌',
    avatar_box_type: 'name_plate',
    has_text: true,
    custom_text: '今晚赢',
    animate: { textSlot },
  },
  'microphone effect': { ...owned, name: '心动声波', mic_effect_type: 'heart_wave' },
  'owner effect': { ...owned, name: '派对主理人', owner_effect_type: 'customize_chair_dj' },
};

/** The parameters of the "app_goto" that opens the palette. */
export const paletteLink = (host: string | undefined, item: object) => ({
  url: `${host}/share?action=openRNPage&pageName=AvatarPalette&switch_controller=true`,
  item: { ...item },
  card_count: 8,
});
