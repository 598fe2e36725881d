/*
 * Builds the requests for birthday lists, themes, offers and the birthday room. Lists and other
 * pages are objects whose `first` returns the options of a request; only the three paged lists add
 * `next`, which works out the following offset from the `birthday` slice. The slice must therefore
 * hold the answer to one page before the next is asked for. Answers reach the store through the
 * action type given as `success`, while the purchase and the room requests take callbacks instead.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failPayment } from '@/core/api/failPayment';
import { freeText } from '@/core/api/queryText';
import { refresh } from '@/core/api/refresh';
import { toast } from '@/core/host/toast';
import type { SuccessType } from '@/core/store/actions';
import type { AppThunk, RootState } from '@/core/store/types';
import { moveMoney } from '@/socialData/state/moveMoney';
import { buyProductSuccess } from './birthdayActions';
import type { BirthdayListAction } from './birthdayAnswers';
import type { BirthdayProduct } from './birthdayRecords';

declare global {
  // The part after `#` tells apart requests that differ only in their body, so that each gets its
  // own types for body and data.
  interface Endpoints {
    '/activity/operator#special_room_info': {
      body: { type: 'special_room'; action: 'info' };
      data: RoomApplicationInfo | null;
    };
    '/activity/operator#special_room_application': {
      body: { type: 'special_room'; action: 'application'; room_id: string };
    };
  }
}

/**
 * `as const` keeps `method` the literal 'GET'; as a plain string it would not fit a narrower
 * method type once spread into a request.
 */
const operator = { api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR, method: 'GET' } as const;

/** The pages of a list; the server chooses their size. `nextOffset` is null after the last one. */
function pagesOf(
  action: BirthdayListAction,
  success: SuccessType<'/activity/operator#birthday_list'>,
  nextOffset: (birthday: RootState['birthday']) => number | null,
) {
  return (done?: () => void) => {
    const page = (offset: number): CallApiOptions => ({
      ...operator,
      body: { type: 'birthday', action, offset },
      success,
      done,
    });
    return {
      first: () => page(0),
      // Reads the offset from the state passed in at the time of the call, not from a counter kept
      // here. Null means that there is nothing more to ask for.
      next: ({ birthday }: RootState) => {
        const offset = nextOffset(birthday);
        return offset === null ? null : page(offset);
      },
    };
  };
}

/**
 * With an offset of 20 and a limit of 10 held in the slice, the next page starts at 30. Each list
 * has its own trio of fields, so paging one does not move the others.
 */
export const getBirthdayReminderList = pagesOf(
  'paging_events',
  newActionTypes.GET_BIRTHDAY_REMINDER_LIST,
  (held) => (held.noMoreData ? null : held.offset + held.limit),
);

export const getBirthdayRecvList = pagesOf(
  'bless_recv_list',
  newActionTypes.GET_BIRTHDAY_RECV_LIST,
  (held) => (held.recvListNoMore ? null : held.recvListOffset + held.recvListLimit),
);

export const getBirthdaySendList = pagesOf(
  'bless_send_list',
  newActionTypes.GET_BIRTHDAY_SEND_LIST,
  (held) => (held.sendListNoMore ? null : held.sendListOffset + held.sendListLimit),
);

export const getBirthdayThemes = (): AppThunk =>
  refresh('birthday themes', {
    ...operator,
    body: { type: 'birthday', action: 'bless_config' },
    success: newActionTypes.GET_BIRTHDAY_THEME_LIST,
  });

/** The one page of an offer. */
export const getBirthdayProducts = (discount_id: string) => ({
  first: (): CallApiOptions => ({
    ...operator,
    body: { type: 'birthday', action: 'discount_info', discount_id },
    success: newActionTypes.GET_BIRTHDAY_PRODUCT_LIST,
  }),
});

export const buyProducts =
  (discount_id: string, product: BirthdayProduct, onBought: () => void): AppThunk =>
  (dispatch) => {
    // Runs only as the `success` of the purchase. The store learns of the product before
    // `onBought` runs, so the caller's callback can already rely on the dispatched change.
    const bought = () => {
      dispatch(buyProductSuccess(product));
      toast('购买成功');
      onBought();
    };
    dispatch(
      moveMoney('birthday purchase', {
        ...operator,
        body: {
          type: 'birthday',
          action: 'discount_buy',
          discount_id,
          good_type: freeText(String(product.good_type)),
        },
        success: bought,
        loading: true,
        fail: failPayment,
      }),
    );
  };

export interface RoomCondition {
  text?: string;
  /** what the user has, and what is required */
  check_value?: number | string;
  value?: number | string;
  status?: boolean;
}

export interface RoomApplicationInfo {
  check_list?: readonly RoomCondition[] | null;
  can_application?: boolean;
  /** the earliest and the latest birthday, in milliseconds */
  min_date_num?: number;
  max_date_num?: number;
  year_min?: number;
  year_max?: number;
}

/**
 * The answer goes straight to `onInfo` and not to an action. Null data becomes an empty object, so
 * the callback gets an object whose fields may all be missing.
 */
export const getRoomApplicationInfo = (onInfo: (info: RoomApplicationInfo) => void) => ({
  first: (): CallApiOptions<'/activity/operator#special_room_info'> => ({
    api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR,
    body: { type: 'special_room', action: 'info' },
    success: ({ data }) => onInfo(data ?? {}),
  }),
});

/**
 * The key is the same for each `room_id`, so applications for different rooms share it.
 */
export const applyForBirthdayRoom = (room_id: string, onApplied: () => void) =>
  callOnce('birthday room', {
    api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR,
    body: { type: 'special_room', action: 'application', room_id },
    success: ({ message }: ApiResponse) => {
      // `||` also replaces an empty message, not just a missing one.
      toast(message || '申請成功');
      onApplied();
    },
  });
