import { actionCreator } from '@/actions/actionCreator';
import { newActionTypes } from '@/constants/actionTypes';

/** Tells which gift's card is in the middle. */
export const updateGiftSliderActiveIndex = (payload: { index: number }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX, payload });
