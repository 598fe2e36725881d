import { Record, type RecordOf } from 'immutable';

export interface XiuXianInfoFields {
  id: string;
  name: string;
  /** as the server sends it; screens show `image` */
  avatar: string;
  image: string;
  realmID: number;
  realmName: string;
  /** a colour such as "#FFFFFF" */
  realmNameColor: string;
  nextRealmID: number;
  /** The realm counts only for players who have both started and played. */
  isPlayed: boolean;
  isStarted: boolean;
  rankCombatPower: number;
  /** 0 or less: not on the rank */
  rank: number;
  /** the player's sect */
  userZongMenInfo: { name?: string; level?: number } | null;
  xiuweiInfo: object | null;
}

/** A player of the cultivation game. */
export const XiuXianInfo = Record<XiuXianInfoFields>(
  {
    id: '',
    name: '',
    avatar: '',
    image: '',
    realmID: 0,
    realmName: '',
    realmNameColor: '',
    nextRealmID: 0,
    isPlayed: false,
    isStarted: false,
    rankCombatPower: 0,
    rank: 0,
    userZongMenInfo: null,
    xiuweiInfo: null,
  },
  'XiuXianInfo',
);
export type XiuXianInfo = RecordOf<XiuXianInfoFields>;

export const readPlayer = (gameInfo?: Partial<XiuXianInfoFields> | null): XiuXianInfo =>
  XiuXianInfo(gameInfo?.avatar ? { ...gameInfo, image: gameInfo.avatar } : (gameInfo ?? {}));

export interface XiuXianAchievementFields {
  participate_era: number;
  po_jing_success: number;
  po_jing_total: number;
  refine_count: number;
  lianzhi_count: number;
  challenge_count: number;
  be_challenged_count: number;
  kill_monster_count: number;
  kill_monster_join_count: number;
  wending_top3_count: number;
  kill_monster_total: number;
  max_realm_name: string;
}

/** What the user has reached: eras, breakthroughs to a higher realm, artifacts, pills, fights. */
export const XiuXianAchievement = Record<XiuXianAchievementFields>(
  {
    participate_era: 0,
    po_jing_success: 0,
    po_jing_total: 0,
    refine_count: 0,
    lianzhi_count: 0,
    challenge_count: 0,
    be_challenged_count: 0,
    kill_monster_count: 0,
    kill_monster_join_count: 0,
    wending_top3_count: 0,
    kill_monster_total: 0,
    max_realm_name: '',
  },
  'XiuXianAchievement',
);
export type XiuXianAchievement = RecordOf<XiuXianAchievementFields>;
