import { Record, type RecordOf } from 'immutable';

export interface GameCountFields {
  escape: number;
  experience: number;
  level: number;
  lose: number;
  win: number;
}

/** How often a player won, lost and ran away, with the level that came of it. */
export const GameCount = Record<GameCountFields>(
  { escape: 0, experience: 0, level: 0, lose: 0, win: 0 },
  'GameCount',
);
export type GameCount = RecordOf<GameCountFields>;

export interface UserInfoFields {
  uid: string | number;
  sex: number | null;
  signature: string | null;
  name: string | null;
  image: string;
  /** as the server sends it */
  game: Readonly<Partial<GameCountFields>>;
  _id: string | null;
}

/** Name and picture of a user, where no more is known. */
export const UserInfo = Record<UserInfoFields>(
  { uid: '', sex: null, signature: null, name: null, image: '', game: GameCount(), _id: null },
  'UserInfo',
);
export type UserInfo = RecordOf<UserInfoFields>;
