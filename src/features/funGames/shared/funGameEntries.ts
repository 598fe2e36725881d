import { analyticsEvents as events } from '@/constants/analyticsEvents';
import { openServicePage } from '@/core/host/openServicePage';
import { sendMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';

/** An entry of the list of fun games, or the slot of a home tile. */
export interface FunGame {
  type: string;
  name?: string;
}

export const poolGame = { type: events.MODULE_ZHUOQIU, name: '撞球' } as const;

/** The pool game leads to its championship. */
export const isPoolMatchOpen = ({ configReducer, checkRegisterReducer }: RootState): boolean =>
  Boolean(configReducer.administrator) || checkRegisterReducer.data?.open_sud_match === true;

export const isHallOpen = ({ configReducer, checkRegisterReducer }: RootState): boolean =>
  Boolean(configReducer.administrator) || checkRegisterReducer.data?.open_sud_high === true;

/** What a tap on a game of the quick-start list leads to; nothing for a type that isn't listed. */
export function funGameRoute(state: RootState, type: string | undefined) {
  const listed = state.higGame.quickStartTypes.filter((game) => game.type === type);
  if (type === events.MODULE_VEXOR) return 'vexor';
  if (listed.size === 0) return undefined;
  if (type === poolGame.type && isPoolMatchOpen(state)) return 'championship';
  return listed.some(({ trainable }) => trainable === true) ? 'chooser' : 'quickStart';
}

export function reportFunGame(event: string, gameType: string | undefined, more: object = {}): void {
  shushuReport(event, { gameType, app_function_module: '趣味游戏', ...more });
}

/** `entry_type`, here and below, names the caller's page in the report. */
export function openPoolChampionship(entry_type: string, hig: FunGame = poolGame): void {
  push('Championship', { hig });
  reportFunGame(events.EVENT_CLICK_POOL_ENTRY, poolGame.type, { entry_type });
}

export function openChampionshipHall(entry_type: string): void {
  sendMessage({ action: 'ACTION_OPEN_CHAMPIONSHIP_HALL', params: {}, type: 'RN_Native' });
  shushuReport(events.EVENT_CLICK_SUD_HIG_ENTRY, { app_function_module: '全民锦标赛', entry_type });
}

export function openChampionShipRank(entry_type: string, gate = (open: () => void) => open()): void {
  reportFunGame(events.EVENT_CLICK_CHAMPIONSHIPS_RANK, poolGame.type, { entry_type });
  gate(() => openServicePage('/hl/hig_game/zq_jb_rank?hideBack=true&&show_close=1'));
}
