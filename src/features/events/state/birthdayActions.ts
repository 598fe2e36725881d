// @ts-nocheck: its actions and answers have no types yet

import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { BirthdayProduct, BirthdayUser } from './birthdayRecords';
import type { BirthdayFreeGift, BirthdayPopData } from './birthdayReducer';

declare global {
  interface Actions {
    [newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.SET_BIRTHDAY_FREE_GIFT]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.SET_BLESS_CONFIG_SUCCESS]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.SET_CHECKED_BIRTHDAY_USER]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.UPDATE_COUNTDOWN_STR]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const create = <Payload>(type: string, payload?: Payload) => actionCreator({ type, payload, noRepeat: true });

export const buyProductSuccess = (product: BirthdayProduct) =>
  create(newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS, product);

/** null dismisses the gift. */
export const setBirthdayFreeGift = (gift: BirthdayFreeGift | null) =>
  create(newActionTypes.SET_BIRTHDAY_FREE_GIFT, gift);

export const setBirthdaySurpriseVisibleStatus = (data: BirthdayPopData) =>
  create(newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS, data);

/** The host has sent a card. */
export const setBlessConfigSuccess = (params: {
  event_id: string;
  theme_type?: string;
  send_time_str?: string;
}) => create(newActionTypes.SET_BLESS_CONFIG_SUCCESS, params);

export const setCheckedBirthdayUser = (user: BirthdayUser | null) =>
  create(newActionTypes.SET_CHECKED_BIRTHDAY_USER, user);

export const setSendWishesVisible = (payload: { visible: boolean }) =>
  create(newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE, payload);

export const updateCountdownStr = (payload?: {}) => create(newActionTypes.UPDATE_COUNTDOWN_STR, payload);
