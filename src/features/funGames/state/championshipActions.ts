import { newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import { askForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failureText } from '@/core/api/failureText';
import { openQuickRecharge } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { watchScreen } from '@/core/routing/watchScreen';
import type { AppThunk, RootState } from '@/core/store/types';
import { moveMoney } from '@/socialData/state/moveMoney';
import { requestRoomAndEnter, type StartEndpoint } from './gameStartActions';

declare global {
  interface Endpoints {
    '/room/hig/sud_match_start': StartEndpoint;
    '/championships/buyTickets': {
      body: { game_type: string };
      data: { success?: boolean; message?: string } | null;
    };
  }
}

/** Only the pool game has a championship. */
const game_type = analyticsEvents.MODULE_ZHUOQIU;

export const championshipConfigOf = ({ higGame }: RootState) => higGame.championshipsMap.get(game_type);

export const ticketCountOf = ({ higGame }: RootState): number =>
  higGame.championshipSelfInfoMap.get(game_type)?.count ?? 0;

export const levelBadgeOf = ({ higGame }: RootState): string =>
  higGame.championshipSelfInfoMap.get(game_type)?.rank_url ?? '';

const selfInfoRequest: CallApiOptions<'/championships/getSelfInfo'> = {
  api: '/championships/getSelfInfo',
  body: { game_type },
  success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO,
};

export const apiGetChampionshipSelf = () => askForUser(selfInfoRequest);

/** The stores whose last purchase may have gone through unseen: their count is asked for before the next. */
const inDoubt = new WeakSet<() => RootState>();

const apiSudMatchStart = () => requestRoomAndEnter({ api: '/room/hig/sud_match_start', body: { game_type } });

/** Buys one ticket and starts the match with it. */
const apiBuyTickets = (): AppThunk => (dispatch, getState) => {
  dispatch(
    moveMoney('buyTickets', {
      api: '/championships/buyTickets',
      body: { game_type },
      loading: true,
      success: ({ data }, isInFront) => {
        if (data && !data.success) return toast(data.message || '购买失败');
        // Without data the ticket may or may not have been bought: the user's own count will tell.
        if (data) {
          dispatch({
            type: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO,
            payload: { body: { game_type } },
            response: { data: { ticketCount: 1, rankSelf: { rank_url: levelBadgeOf(getState()) } } },
          });
          if (isInFront()) dispatch(apiSudMatchStart());
        } else inDoubt.add(getState);
        dispatch(apiGetChampionshipSelf());
      },
      fail: (failure, isInFront) => {
        const isPoor = failure.code === BALANCE_TOO_LOW;
        toast(failureText(failure, isPoor ? '余额不足，请去充值' : '购买失败'));
        if (isPoor && isInFront()) openQuickRecharge();
        // Without a code it may be only the answer that was lost.
        if (failure.code !== undefined) return;
        inDoubt.add(getState);
        dispatch(askForUser({ ...selfInfoRequest, fail: () => {} }));
      },
    }),
  );
};

/**
 * Spends a ticket, which is bought first where the user has none. Nothing is bought before the service has answered how
 * many there are; an answer without data means none.
 */
export const startChampionship = (): AppThunk => (dispatch, getState) => {
  const hasCount = getState().higGame.championshipSelfInfoMap.has(game_type);
  const start = () => dispatch(ticketCountOf(getState()) > 0 ? apiSudMatchStart() : apiBuyTickets());
  if (ticketCountOf(getState()) > 0 || (hasCount && !inDoubt.has(getState))) return start();
  const isInFront = watchScreen(getState);
  const takeCount = () => {
    inDoubt.delete(getState);
    if (isInFront()) start();
  };
  dispatch(callOnce('countTickets', { ...selfInfoRequest, loading: true, successHandleSecond: takeCount }));
};

export const apiGetChampionshipWatchOthers = (page: number): CallApiOptions => ({
  api: '/room/sudMatchList',
  method: 'GET',
  body: { page, limit: 10, isGaming: true, gameType: game_type },
  success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS,
});

export const apiGetTicketsList = ({ higGame }: RootState, skip: number): CallApiOptions => ({
  api: '/championships/getTicketList',
  body: { skip, limit: higGame.ticketsListLimit, game_type },
  success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST,
});

/** The user's own matches or everybody's; their fields in the slice begin with this name. */
export type RecordKind = 'record' | 'publicRecord';

const recordSources = {
  record: { api: '/championships/getRecordList', success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_RECORD },
  publicRecord: {
    api: '/championships/getServerRecordList',
    success: newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD,
  },
} as const;

export const apiGetChampionshipRecord = (
  { higGame, userInfoReducer }: RootState,
  kind: RecordKind,
  skip: number,
): CallApiOptions => ({
  ...recordSources[kind],
  body: { skip, limit: higGame[`${kind}ListLimit`], user_id: userInfoReducer.data?.id, game_type },
});
