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

const previewable: ReadonlySet<unknown> = new Set(['card_effect', 'page_effect']);

/** Whether the host can show it over the whole screen. */
export const hasPreview = ({ decor }: Award): boolean => previewable.has(decor);
