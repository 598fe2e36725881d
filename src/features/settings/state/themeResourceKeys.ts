/**
 * Fields of a theme that the server describes: addresses of pictures, and some colours. A screen uses one
 * only when the current theme holds something under it, and its own look otherwise.
 */
const names = [
  // Third home style: page and tiles
  'home_v3_bg',
  'home_v3_elf_bg',
  'home_v3_sud_game_bg_v2',
  'home_v3_ktv_bg',
  'home_v3_mini_game_bg',
  'home_v3_championship_bg',
  'home_v3_wolf_bg',
  'home_v3_pet_home_bg',
  'home_v3_ai_avator_bg',
  'home_v3_xiu_xian_bg',
  'home_v3_vexor_bg',
  'home_v3_xiaoxiaole_bg',
  'home_v3_dafuweng_bg',
  'home_v3_voravu_bg',
  'home_v3_zhuoqiu_bg',
  // Second home style: page, header and tiles
  'home_v2_bg',
  'home_v2_top_user_bg',
  'home_v2_wolf_bg',
  'home_v2_voravu_bg',
  'home_v2_vexor_bg',
  'home_v2_gifts_rank_bg',
  'home_v2_gifts_rank_bg_small',
  'home_v2_gifts_rank_bg_v2',
  'home_v2_treasures_bg',
  'home_v2_sud_game_bg',
  'home_v2_championship_bg',
  'home_v2_championship_bg_small',
  'home_v2_constellation_bg',
  'home_v2_constellation_bg_v2',
  'home_v2_pet_bg',
  'home_v2_square_activity_bg',
  'home_v2_square_recommend_bg',
  'home_v2_user_recommend_bg',
  'home_v2_cp_bg',
  'home_v2_ai_avator_bg',
  'home_v2_xiu_xian_bg',
  // Buttons of the home headers
  'home_top_button1',
  'home_top_button2',
  'home_top_button3',
  'home_top_button4',
  'home_top_button5',
  // Icons of the bottom tabs by position, and when selected
  'tab1',
  'tab2',
  'tab3',
  'tab4',
  'tab5',
  'tab1_activity',
  'tab2_activity',
  'tab3_activity',
  'tab4_activity',
  'tab5_activity',
  // Bottom tab bar: picture, colour, colours of the labels
  'bottom_tab_bar_bg',
  'bottom_tab_bar_bg_color',
  'tabColor',
  'tabActivityColor',
  // Pages of the tabs
  'chat_bg',
  'game_bg',
  'me_bg',
  'square_bg',
  'audio_bg',
  // Voice-room tab
  'audio_recommend_top_button',
  'audio_hot_title_icon',
  // An effect drawn over the whole second home style
  'decor_type',
  // The theme's name, and the oldest build that can show it
  'title',
  'min_sv',
] as const;

export type ThemeResourceKey = (typeof names)[number];

export const themeResourceKeys = Object.fromEntries(names.map((name) => [name, name])) as {
  readonly [Key in ThemeResourceKey]: Key;
};
