import { legacyActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { GiftFields } from './giftManifestReducer';

declare global {
  interface Actions {
    [legacyActionTypes.UPDATE_LOCAL_GIFTS]: { payload: { gifts: readonly HostGift[] } };
    [legacyActionTypes.UPDATE_GIFT_PLAY_MAP]: { payload: { type?: string; gift_type?: string } };
  }
}

export interface HostGift extends Partial<GiftFields> {
  /** the picture as a file on the device */
  gift_image_local?: string;
}

/** The gifts that the host has on the device; they replace those known so far. */
export const updateGiftManifest = (gifts: readonly HostGift[] = []) =>
  actionCreator({ type: legacyActionTypes.UPDATE_LOCAL_GIFTS, payload: { gifts } });

/** The screen with the key `type` plays the gift; without a gift its animation ends. */
export const updateGiftPlayMap = (payload: PayloadOf<typeof legacyActionTypes.UPDATE_GIFT_PLAY_MAP>) =>
  actionCreator({ type: legacyActionTypes.UPDATE_GIFT_PLAY_MAP, payload });
