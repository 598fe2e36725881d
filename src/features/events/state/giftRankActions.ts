import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Actions {
    [newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX]: { payload: { index: number } };
  }
}

/** Tells which gift's card is in the middle. */
export const updateGiftSliderActiveIndex = (payload: { index: number }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX, payload });
