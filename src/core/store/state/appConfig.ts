import type { AudioRoomType } from '@/core/utils/roomTypes';
import type { RootState } from '../types';

/** Who may enter a type of game room. */
export interface TypeRule {
  min_level?: number;
  /** -1 or none: no upper bound. */
  max_level?: number | null;
  /** The lobby plays the mode's video before it matches. */
  video?: boolean;
}

/** By room type. */
export type TypeConfig = { readonly [type: string]: TypeRule | undefined };

export type ConfigFlag =
  | 'cnw_upgrade'
  | 'galaxy'
  | 'gift_map'
  | 'guest_mode'
  | 'hig_ludo'
  | 'hig_rocket'
  | 'home_giftsrank'
  | 'ios_upgrade'
  | 'native_settings'
  | 'noru_display'
  | 'open_birth_event'
  | 'open_constellation'
  | 'open_create_pre_simple'
  | 'open_examination'
  | 'open_guard_gift'
  | 'open_ktv_chorus'
  | 'open_nexus'
  | 'open_quick_enter_hig'
  | 'open_rank_new'
  | 'open_report_watch_video'
  | 'open_sud_high'
  | 'open_sud_match'
  | 'open_wolf_king'
  | 'pet'
  | 'pet_home'
  | 'share_new_modal'
  | 'solo_sing'
  | 'support_vip'
  | 'treasures'
  | 'zellop_display';

/** A kind of voice room as the lists offer it. */
export interface ShownAudioRoomType extends AudioRoomType {
  creatable: boolean;
  showable: boolean;
  createIcon: string;
  createNormalIcon: string;
  i: string;
}

export interface AudioMainTab extends AudioRoomType {
  i: string;
}

type FeedLimits = {
  [Limit in 'at_limit' | 'comment_max' | 'comment_min' | 'post_max' | 'post_min']?: number | null;
};

/** What the configuration says of the feed. A limit in `text_limit` holds over one beside it. */
export interface FeedConfig extends FeedLimits {
  text_limit?: FeedLimits;
  /** The orders that the songs offer, with commas between: 1 newest first, 2 recommended first. */
  feed_type_2_sort?: string | number;
  show_activity?: boolean;
}

/** The answer of "/config", as far as screens read it. Any field may be missing. */
export interface AppConfig extends Partial<Record<ConfigFlag, boolean>> {
  huawei_mode?: 'large' | 'small';
  bind_email_config?: { type?: string; is_force?: boolean }[];
  /** The place of the tab that the app opens with. */
  first_tab?: number;
  treasures_route?: string;
  type_config?: TypeConfig;
  wolf_king_types?: readonly WolfKingType[];
  wolf_king_time_text?: string;
  sud_high_enter_image?: { zh?: string; zh_tw?: string } | null;
  sud_battle_crowd_id?: string;
  five_minutes_sing_music_ids?: unknown;
  birthday_change_limit_days?: number;
  open_guard_gift_white_list?: string[];
  create_family?: { limitation?: { level?: number; message?: string } | null } | null;
  system_message_roles?: { id: string; role_type?: string }[];
  audio_room_tabs?: ShownAudioRoomType[];
  audio_main_tabs?: AudioMainTab[];
  /** Which system takes the users' feedback. */
  feedback_type?: string;
  /** The server's theme, and the level by which it may replace the one chosen on the device. */
  display?: { theme?: string; theme_lv?: number };
  feed?: FeedConfig;
  /** Telemetry checks it itself. */
  perf_reporting?: unknown;
  wechat_qr?: string;
  debug?: { img_count?: unknown };
}

/** The answer of "/config/audio", as far as screens read it. */
export interface AudioConfig {
  room_price?: number;
  room_reset_duration?: string;
}

/** A switch of the app's configuration; only `true` itself counts. */
export const isSwitchedOn = (
  { checkRegisterReducer }: Pick<RootState, 'checkRegisterReducer'>,
  flag: ConfigFlag,
): boolean => checkRegisterReducer.data?.[flag] === true;

/** A table size of the tournament. */
export interface WolfKingType {
  type: string;
  child_type?: string;
  title: string;
}
