// @ts-nocheck: its actions and answers have no types yet

import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import type { CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failPayment } from '@/core/api/failPayment';
import { freeText } from '@/core/api/queryText';
import { toast } from '@/core/host/toast';
import type { AppThunk, RootState } from '@/core/store/types';
import { buyProductSuccess } from './birthdayActions';
import type { BirthdayProduct } from './birthdayRecords';

declare global {
  interface Actions {
    [newActionTypes.GET_BIRTHDAY_REMINDER_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.GET_BIRTHDAY_SEND_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.GET_BIRTHDAY_RECV_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.GET_BIRTHDAY_THEME_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.GET_BIRTHDAY_PRODUCT_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const operation = (action: string, fields: object, success: CallApiOptions['success']): CallApiOptions => ({
  api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR,
  method: 'GET',
  body: { type: 'birthday', action, ...fields },
  success,
});

/** The pages of a list; the server chooses their size. `nextOffset` is null after the last one. */
function pagesOf(
  action: string,
  success: string,
  nextOffset: (birthday: RootState['birthday']) => number | null,
) {
  return (done?: () => void) => {
    const page = (offset: number) => ({ ...operation(action, { offset }, success), done });
    return {
      first: () => page(0),
      next: ({ birthday }: RootState) => {
        const offset = nextOffset(birthday);
        return offset === null ? null : page(offset);
      },
    };
  };
}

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
  askForUser(operation('bless_config', {}, newActionTypes.GET_BIRTHDAY_THEME_LIST));

/** The one page of an offer. */
export const getBirthdayProducts = (discount_id: string) => ({
  first: () => operation('discount_info', { discount_id }, newActionTypes.GET_BIRTHDAY_PRODUCT_LIST),
});

export const buyProducts =
  (discount_id: string, product: BirthdayProduct, onBought: () => void): AppThunk =>
  (dispatch) => {
    const bought = () => {
      dispatch(buyProductSuccess(product));
      toast('购买成功');
      onBought();
    };
    dispatch(
      callOnce('birthday purchase', {
        ...operation('discount_buy', { discount_id, good_type: freeText(String(product.good_type)) }, bought),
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

export const getRoomApplicationInfo = (onInfo: (info: RoomApplicationInfo) => void) => ({
  first: (): CallApiOptions<RoomApplicationInfo | null> => ({
    api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR,
    body: { type: 'special_room', action: 'info' },
    success: ({ data }) => onInfo(data ?? {}),
  }),
});

export const applyForBirthdayRoom = (room_id: string, onApplied: () => void) =>
  callOnce('birthday room', {
    api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR,
    body: { type: 'special_room', action: 'application', room_id },
    success: ({ message }) => {
      toast(message || '申請成功');
      onApplied();
    },
  });
