import { Map as ImmutableMap, List, OrderedMap, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { type HomeStyleEntry, homeStyles } from './homeStyles';
import type { ThemeResourceKey } from './themeResourceKeys';

declare global {
  interface Endpoints {
    [apiPaths.API_APP_THEME_CONFIG]: { data: ThemeList | null };
    '/noru/dress/info': { data: { version?: number; icons?: string[] } | null };
  }
  interface Actions {
    [newActionTypes.UPDATE_APP_THEME_LIST]: Answered<typeof apiPaths.API_APP_THEME_CONFIG>;
    [newActionTypes.UPDATE_NORU_DRESS_INFO]: Answered<'/noru/dress/info'>;
  }
}

/** A theme as the server describes it: pictures and colours by resource key. */
export type AppThemeEntry = { [Key in ThemeResourceKey]?: string } & {
  type: string;
  title: string;
  image: string;
  preview_image: string;
  isLocal?: boolean;
};

/** What the server puts in the place of a home tile. */
export interface StyleSlotEntry {
  /** the tile, such as "replaceable_1" */
  replaceable: string;
  /** the home module that a tap opens */
  type?: string;
  name?: string;
  background?: string;
  theme_module?: ThemeResourceKey;
  message?: string;
  /** the link of a tile whose type the home doesn't know */
  app_goto?: string;
  disable_tourists?: boolean;
}

interface ThemeList {
  version?: number;
  list?: AppThemeEntry[];
  style_v3?: StyleSlotEntry[];
  style_v2?: StyleSlotEntry[];
}

export interface AppThemeFields {
  /** The version of the list of themes that the user has seen, and that of the list here. */
  version: number;
  serverVersion: number;
  /** by type */
  themeMapNew: OrderedMap<string, AppThemeEntry>;
  /** The server raises it to put a theme on every device once. */
  currentThemeLv: number;
  /** a theme's type; "normal" for the app's own look */
  currentTheme: string;
  /** The worn theme has been taken from the device and the app's configuration. */
  isThemeSettled: boolean;
  /** New clothes of the companion avatar: the server's version, the one that the user has seen, their icons. */
  noruVersion: number;
  noruLocalVersion: number;
  noruIcons: List<string>;
  homeStyleMap: OrderedMap<string, HomeStyleEntry>;
  /** "dark" or "light" */
  profileMode: string;
  /** 1 once the user has chosen a profile mode */
  profileModeStatus: number;
  /** by tile */
  styleV3ReplaceableMap: ImmutableMap<string, StyleSlotEntry>;
  styleV2ReplaceableMap: ImmutableMap<string, StyleSlotEntry>;
}

const AppThemeState = Record<AppThemeFields>(
  {
    version: 0,
    serverVersion: 0,
    themeMapNew: OrderedMap(),
    currentThemeLv: 0,
    currentTheme: Constant.THEME_NORMAL,
    isThemeSettled: false,
    noruVersion: 0,
    noruLocalVersion: 0,
    noruIcons: List(),
    homeStyleMap: homeStyles,
    profileMode: Constant.DARK,
    profileModeStatus: 0,
    styleV3ReplaceableMap: ImmutableMap(),
    styleV2ReplaceableMap: ImmutableMap(),
  },
  'AppThemeState',
);
type AppThemeState = RecordOf<AppThemeFields>;

/** Later entries take the place of earlier ones; types that are numbers come first, as in any object. */
const themesByType = (themes: readonly AppThemeEntry[]) =>
  OrderedMap(Object.entries(Object.fromEntries(themes.map((theme) => [theme.type, theme]))));

function slotsByTile(slots: StyleSlotEntry[] | undefined, held: ImmutableMap<string, StyleSlotEntry>) {
  const rows = readRows(slots) ?? [];
  return rows.length > 0 ? ImmutableMap(rows.map((slot) => [slot.replaceable, slot])) : held;
}

export const appThemeReducer = createReducer<AppThemeState>(AppThemeState(), {
  [newActionTypes.INTI_APP_THEME_MAP]: (state, { payload }) =>
    payload
      ? state.merge({
          currentTheme: payload.theme || state.currentTheme,
          version: payload.version || state.version,
          currentThemeLv: payload.theme_lv || state.currentThemeLv,
          isThemeSettled: true,
        })
      : state,
  [newActionTypes.UPDATE_APP_THEME_STATUS]: (state, { payload }) =>
    payload?.theme ? state.set('currentTheme', payload.theme) : state,
  [newActionTypes.UPDATE_APP_THEME_VERSION]: (state, { payload }) =>
    payload?.version ? state.set('version', payload.version) : state,
  [newActionTypes.UPDATE_APP_THEME_LIST]: (state, { response }) => {
    const data = response?.data;
    return data
      ? state.merge({
          serverVersion: data.version ?? 0,
          themeMapNew: themesByType(readRows(data.list) ?? []),
          styleV3ReplaceableMap: slotsByTile(data.style_v3, state.styleV3ReplaceableMap),
          styleV2ReplaceableMap: slotsByTile(data.style_v2, state.styleV2ReplaceableMap),
        })
      : state;
  },
  [newActionTypes.UPDATE_NORU_DRESS_INFO]: (state, { response }) => {
    const data = response?.data;
    return data
      ? state.merge({
          noruIcons: List(Array.isArray(data.icons) ? data.icons : []),
          noruVersion: data.version ?? 0,
        })
      : state;
  },
  [newActionTypes.UPDATE_NORU_DRESS_LOCAL_VERSION]: (state, { payload }) =>
    payload?.version ? state.set('noruLocalVersion', payload.version) : state,
  [newActionTypes.ACTION_UPDATE_PROFILE_MODE]: (state, { payload }) =>
    payload?.mode ? state.set('profileMode', payload.mode) : state,
  [newActionTypes.ACTION_UPDATE_PROFILE_MODE_STATUS]: (state, { payload }) =>
    payload ? state.set('profileModeStatus', payload.status || 0) : state,
  [actionType.USER_LOGOUT]: (state) =>
    state.merge({ noruVersion: 0, noruLocalVersion: 0, noruIcons: List() }),
});
