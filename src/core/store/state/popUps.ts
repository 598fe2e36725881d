export interface InvitationPhoto {
  url: string;
  thumbnail_url?: string;
}

/** Who shared the invitation, as the service describes them. */
export interface InvitingUser {
  id: string;
  uid?: number | string;
  special_id_info?: { sid?: string } | null;
  name?: string;
  image?: string;
  game?: { level?: number } | null;
  popular?: number;
  be_liked?: number;
  photos?: readonly InvitationPhoto[] | null;
  /** In milliseconds. */
  reg_time?: number;
  /** The two are friends already. */
  isFriend?: boolean;
  [field: string]: unknown;
}

/** A decoration that the user was given. */
export interface Award {
  /** The kind of decoration. */
  decor?: string;
  /** Which one of that kind. */
  type?: string | number;
  name?: string;
  /** For kinds that have no picture of their own here. */
  image?: string;
}

export interface RolePopInfo {
  title?: string;
  title_img?: string;
  /** For readers of traditional Chinese. */
  title_img_tw?: string;
  awards?: readonly Award[] | null;
  role_lvl?: number;
  can_show?: boolean;
}

export interface OperationsPopPage {
  pop_id?: unknown;
  image?: string;
  /** The web page behind the picture, if there is one. */
  jump_url?: string;
  /** The service wants to know that the page was shown. */
  need_finish?: boolean;
}

export interface OperationsPopInfo {
  pop_list?: readonly OperationsPopPage[];
  can_show?: boolean;
  operations_id?: number;
}
