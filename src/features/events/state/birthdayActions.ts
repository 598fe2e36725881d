import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { BirthdayFreeGift } from './birthdayAnswers';
import type { BirthdayProduct, BirthdayUser } from './birthdayRecords';

declare global {
  interface Actions {
    [newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS]: { payload: BirthdayProduct };
    [newActionTypes.SET_BIRTHDAY_FREE_GIFT]: { payload: BirthdayFreeGift | null };
    [newActionTypes.SET_BLESS_CONFIG_SUCCESS]: {
      payload: { event_id: string; theme_type?: string; send_time_str?: string };
    };
    [newActionTypes.SET_CHECKED_BIRTHDAY_USER]: { payload: BirthdayUser | null };
    [newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE]: { payload: { visible: boolean } };
    [newActionTypes.UPDATE_COUNTDOWN_STR]: { payload: Record<string, never> };
  }
}

export const buyProductSuccess = (product: BirthdayProduct) =>
  actionCreator({ type: newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS, payload: product, noRepeat: true });

/** null dismisses the gift. */
export const setBirthdayFreeGift = (gift: BirthdayFreeGift | null) =>
  actionCreator({ type: newActionTypes.SET_BIRTHDAY_FREE_GIFT, payload: gift, noRepeat: true });

export const setBirthdaySurpriseVisibleStatus = (
  payload: PayloadOf<typeof newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS>,
) => actionCreator({ type: newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS, payload, noRepeat: true });

/** The host has sent a card. */
export const setBlessConfigSuccess = (payload: PayloadOf<typeof newActionTypes.SET_BLESS_CONFIG_SUCCESS>) =>
  actionCreator({ type: newActionTypes.SET_BLESS_CONFIG_SUCCESS, payload, noRepeat: true });

export const setCheckedBirthdayUser = (user: BirthdayUser | null) =>
  actionCreator({ type: newActionTypes.SET_CHECKED_BIRTHDAY_USER, payload: user, noRepeat: true });

export const setSendWishesVisible = (
  payload: PayloadOf<typeof newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE>,
) => actionCreator({ type: newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE, payload, noRepeat: true });

export const updateCountdownStr = (payload?: PayloadOf<typeof newActionTypes.UPDATE_COUNTDOWN_STR>) =>
  actionCreator({ type: newActionTypes.UPDATE_COUNTDOWN_STR, payload, noRepeat: true });
