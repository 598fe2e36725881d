/*
 * Gives types to the planet endpoints and to the actions that carry their answers; nothing here
 * runs. `Endpoints` ties a path to its request body, its data and any extra values sent along, and
 * `Actions` ties an action to the path whose answer it brings, which is how a reducer gets typed
 * data. Data may be null and most fields are optional, so readers need fallbacks.
 */
import type { newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { Answered } from '@/core/store/types';
import type { UserInfoFields } from '@/features/funGames/state/UserInfo';
import type { PlanetRow, PlanetUserFields } from './Planet';

declare global {
  interface Endpoints {
    [apiPaths.API_GALAXY_INFO]: { data: (Treasures & { list?: PlanetRow[]; galaxy_ids?: string[] }) | null };
    [apiPaths.API_GALAXY_STAR]: { body: OnePlanet; data: OpenedPlanet | null };
    [apiPaths.API_GALAXY_EXPLORE]: { body: OnePlanet; data: (Treasures & Find) | null };
    [apiPaths.API_GALAXY_JOIN]: { body: OnePlanet };
    [apiPaths.API_GALAXY_STAR_JOIN_LIST]: { body: OnePlanet; data: PlanetUsers | null };
    [apiPaths.API_GALAXY_JOIN_REQUEST_LIST]: { data: PlanetUsers | null };
    /**
     * `approval_type` is 1 to accept and 0 to decline. `remove_id` is the id of the join request,
     * not of the user; the reducer uses it to drop the decided request from its list.
     */
    [apiPaths.API_GALAXY_APPROVAL]: {
      body: OnePlanet & { approval_type: 0 | 1; join_user_id: string };
      others: { remove_id: string };
    };
    [apiPaths.API_GALAXY_RECORD_ALL]: { body: PageAsked; data: RecordPage | null };
    [apiPaths.API_GALAXY_RECORD_SELF]: { body: PageAsked; data: RecordPage | null };
    /**
     * Looks up several users at once. Only `_id` is certain to be there, and it is the key under
     * which the reducer keeps each user.
     */
    [apiPaths.API_USER_INFO_LIGHT]: {
      body: { user_ids: string[] };
      data: { users?: (Partial<UserInfoFields> & { _id: string })[] } | null;
    };
  }
  interface Actions {
    [newActionTypes.ACTION_UPDATE_UNIVERSE_PLANETS]: Answered<typeof apiPaths.API_GALAXY_INFO>;
    [newActionTypes.ACTION_GET_PLANET_INFO]: Answered<typeof apiPaths.API_GALAXY_STAR>;
    [newActionTypes.ACTION_GET_PLANET_BOX]: Answered<typeof apiPaths.API_GALAXY_EXPLORE>;
    [newActionTypes.ACTION_GET_PLANET_JOIN_LIST]: Answered<typeof apiPaths.API_GALAXY_STAR_JOIN_LIST>;
    [newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST]: Answered<
      typeof apiPaths.API_GALAXY_JOIN_REQUEST_LIST
    >;
    [newActionTypes.ACTION_REMOVE_PLANET_JOIN_REQUEST]: Answered<typeof apiPaths.API_GALAXY_APPROVAL>;
    [newActionTypes.ACTION_GET_UNIVERSE_RECORD]: Answered<typeof apiPaths.API_GALAXY_RECORD_ALL>;
    [newActionTypes.ACTION_GET_MY_RECORD]: Answered<typeof apiPaths.API_GALAXY_RECORD_SELF>;
    [newActionTypes.ACTION_GET_PLANET_JOIN_USER_LIST]: Answered<typeof apiPaths.API_USER_INFO_LIGHT>;
  }
}

type OnePlanet = { galaxy_id: string };
/**
 * `skip` counts records, not pages: with a limit of 10, the third page has skip 20.
 */
export type PageAsked = { limit: number; skip: number };

/** How many are left today, and when there are new ones. */
interface Treasures {
  remainder_explore_count?: number;
  refresh_time?: number;
}

interface OpenedPlanet extends Treasures {
  info?: { star_info?: { _id?: string } };
  is_explore?: boolean;
  system_time?: number;
  /**
   * 0 means that the user may ask to live here and 4 that they have asked; the reducer falls back
   * to -1 when this is missing.
   */
  can_join_status?: number;
}

/** What an exploration brought. */
export interface Find {
  /** something was found */
  has_prop?: boolean;
  /** 2 marks a super reward */
  lv?: number;
  /** With `day` the reward lasts so many days; otherwise there are `count` of it. */
  gift_info?: { url?: string; name?: string; day?: number; count?: number } | null;
}

export interface PlanetUsers {
  /**
   * Only `user_id` is required, because names and pictures are asked for separately by these ids.
   */
  list?: (Partial<PlanetUserFields> & { user_id: string })[];
}

/**
 * The server repeats limit and skip, from which the next page is worked out; `total` helps to tell
 * whether a page is the last.
 */
interface RecordPage extends Partial<PageAsked> {
  list?: PlanetRow[];
  total?: number;
}
