import { Record, type RecordOf } from 'immutable';

export interface WorldBattleRoomFields {
  _id: string;
  /** the user's own room */
  is_self: boolean;
  average_combat_power: number;
  /** multiplies the reward */
  awards_rate: number;
  count: number;
  heat_value: number;
  members: readonly unknown[];
  createTime: string;
}

export const WorldBattleRoom = Record<WorldBattleRoomFields>(
  {
    _id: '',
    is_self: false,
    average_combat_power: 0,
    awards_rate: 1,
    count: 0,
    heat_value: 0,
    members: [],
    createTime: '',
  },
  'WorldBattleRoom',
);
export type WorldBattleRoom = RecordOf<WorldBattleRoomFields>;

export interface WorldBattleRedDotFields {
  apply: number;
  declare: number;
  battle: number;
  rally: number;
}

/** A phase whose count isn't 0 wants the user's attention. */
export const WorldBattleRedDot = Record<WorldBattleRedDotFields>(
  { apply: 0, declare: 0, battle: 0, rally: 0 },
  'WorldBattleRedDot',
);
export type WorldBattleRedDot = RecordOf<WorldBattleRedDotFields>;

export interface WorldBattleInfoFields {
  joined: boolean;
  zongmen_id: string;
  /** start of the battles */
  open_time: number;
  /** when the server answered */
  server_time: number;
  join_end_time: number;
  start_join_time: number;
  battle_end_time: number;
  today_battle_end_time: number;
  rally_end_time: number;
  declare_war_end_time: number;
  name: string;
  user_id: string;
  /** shown while the sect can sign up */
  tips: string;
  /** the user leads the sect */
  is_master: boolean;
  notice: string;
  occupied_city_count: number;
  defending_city_count: number;
  attacking_city_count: number;
  /** each above 0 while the user can take part in that phase */
  red_dot_apply: number;
  red_dot_declare: number;
  red_dot_rally: number;
  red_dot_battle: number;
  awards_rate: number;
  /** the rules of the reward */
  des: string;
  zongmen_combat_power: number;
}

/**
 * How the user's sect stands in the current world battle. All times are the server's, in milliseconds: compare
 * them with `server_time`, never with the device's clock.
 */
export const WorldBattleInfo = Record<WorldBattleInfoFields>(
  {
    joined: false,
    zongmen_id: '',
    open_time: 0,
    server_time: 0,
    join_end_time: 0,
    start_join_time: 0,
    battle_end_time: 0,
    today_battle_end_time: 0,
    rally_end_time: 0,
    declare_war_end_time: 0,
    name: '',
    user_id: '',
    tips: '',
    is_master: false,
    notice: '',
    occupied_city_count: 0,
    defending_city_count: 0,
    attacking_city_count: 0,
    red_dot_apply: 0,
    red_dot_declare: 0,
    red_dot_rally: 0,
    red_dot_battle: 0,
    awards_rate: 1,
    des: '',
    zongmen_combat_power: 0,
  },
  'WorldBattleInfo',
);
export type WorldBattleInfo = RecordOf<WorldBattleInfoFields>;
