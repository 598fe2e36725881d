import type { ZuvovereRoomType as KnownRoomType } from '@/core/utils/roomTypes';

/** What the lobby's catalogue is made of, as the server sends it and as the app has it built in. */

export interface ZuvovereRole {
  /** the role's id, such as "seer" */
  type: string;
  name: string;
  introduction: string;
  /** empty for the portrait that comes with the app */
  icon: string;
  /** "zuvovere", "good" or "third" */
  camp: string;
}

export interface RoleSection {
  /** not translated */
  title: string;
  data: readonly ZuvovereRole[];
}

export interface RoleSlot {
  type: string;
  name: string;
  /** empty for the picture that comes with the app */
  cover: string;
  /** how many of this role the room has */
  number: number;
}

export interface ZuvovereRoomType extends KnownRoomType {
  /** a summary of the roles, may have line breaks */
  roles: string;
  lable: string;
  /** the players elect a sheriff */
  police: boolean;
  cover: string;
  min_level: number;
  /** "pair_6_10", "pair_12" or "pair_ynlc" */
  mode: string;
  /** the rules of its own */
  introduction: string;
  roleData: {
    person: readonly RoleSlot[];
    zuvovere: readonly RoleSlot[];
    other?: readonly RoleSlot[];
  };
}

export interface BoardWolfType {
  type: string;
  child_type?: string;
  name: string;
  /** pictures for simplified and for traditional Chinese */
  background: string;
  background_tw: string;
  min_level: number;
  /** a tile of the board; the dialog for new rooms offers every `creatable` type */
  show: boolean;
  creatable: boolean;
  /** the level limits that a new room can have, the first one preselected */
  option_levels: readonly number[];
}

export interface CreateBoard {
  title: string;
  title_img?: string;
  title_img_tw?: string;
  background: string;
  background_tw: string;
  wolf_types: readonly BoardWolfType[];
}

export interface RecommendMode {
  title: string;
  title_img: string;
  title_img_tw: string;
  /** each group is one banner; otherwise each of its types has a tile */
  show_group_banner: boolean;
  groups: ReadonlyArray<{
    title: string;
    background: string;
    background_tw: string;
    wolf_types: readonly BoardWolfType[];
  }>;
  activity_page?: { background: string; url: string; text_img: string; text_img_tw: string };
}

/** Whether a room type can be played, and what its tile says when it can't. */
export interface TypeLock {
  isOpen: boolean;
  message: string;
}
