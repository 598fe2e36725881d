import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/socialdata/actionCreator';

/** Tells which gift's card is in the middle. */
export const updateGiftSliderActiveIndex = (payload: { index: number }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX, payload });
