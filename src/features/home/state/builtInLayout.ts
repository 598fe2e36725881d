import { List } from 'immutable';

/** A block of the classic home. */
export interface HomeRow {
  /** names a built-in block, such as "local_banner"; for any other text the row is what `type` says */
  child_type?: string;
  /** "image" or "html" (a web page) */
  type?: string;
  /** in design units */
  width?: number;
  height?: number;
  icon?: string;
  /** where a tap leads, or the web page that is shown */
  app_goto?: string;
  needLogin?: boolean;
  tourist_show?: boolean;
}

/** A strip of blocks, left to right. */
export interface HomeLine {
  /** in design units; 0 or nothing for the whole width */
  width?: number;
  rows: readonly HomeRow[];
}

const line = (child_type: string, tourist_show = true, type = 'image'): HomeLine => ({
  width: 750,
  rows: [{ type, child_type, width: 0, height: 0, icon: '', app_goto: '', needLogin: true, tourist_show }],
});

/** The classic home, top to bottom, until the server says otherwise. */
export const builtInLayout = List<HomeLine>([
  line('local_banner', false),
  line('local_home_giftsrank_cp'),
  line('local_minigame', false),
  line('local_zuvovere'),
  line('local_pair_local_anonymous'),
  { rows: line('local_suqre_recommend').rows },
  line('activity_report'),
  line('local_clocktower', true, ''),
  line('local_solo_rocket', true, ''),
  line('local_audio_recommend'),
  line('local_user_recommend', false),
  line('local_onLine_friend'),
  line('local_feedBack'),
]);
