/*
 * Declares the payload of the slider action and creates it; `rankReducer` stores the index,
 * counting a missing payload as no change.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';

declare global {
  interface Actions {
    [newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX]: { payload: { index: number } };
  }
}

/** Tells which gift's card is in the middle. */
export const updateGiftSliderActiveIndex = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX, payload });
