/** The launch screen as the server wants it, kept for the next start. Times are in ms since 1970. */
export interface LauncherConfig {
  /** For statistics. */
  launcher_id?: string;
  urls?: readonly LauncherEntry[];
  /** Shown while `urls` has nothing to show. */
  defaultUrl?: string;
  /** 0 or none: one picture over the whole screen; 1: one large card; 2: up to three cards */
  templet_type?: number;
  body_title?: string;
  body_desc?: string;
  /** The launch screen can be skipped. */
  is_jump?: boolean;
  /** The skip button's corner. */
  txt_position?: string;
  /** How long the launch screen stays, in ms. */
  show_at?: number;
  /** What a tap on the one picture opens. */
  activity?: { url?: string; begin_at?: number; expire_at?: number };
}

export interface LauncherEntry {
  /** The picture's address. */
  url?: string;
  begin_at?: number;
  expire_at?: number;
  /** An in-app link. */
  jump_to?: string;
  jump_txt?: string;
  child_desc?: string;
}

/** Whether the time of a picture or a link has come and not yet gone. */
export function isCurrent({ begin_at, expire_at }: { begin_at?: number; expire_at?: number }): boolean {
  const now = Date.now();
  return Number(begin_at) <= now && now <= Number(expire_at);
}

/** Cards stand in place of the one picture. */
export const hasCards = (config: LauncherConfig | null) =>
  config?.templet_type === 1 || config?.templet_type === 2;
