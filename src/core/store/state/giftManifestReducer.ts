import { Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { hostPicture } from '@/core/utils/formatUtils';
import { textOf } from '@/core/utils/values';
import { readRows } from '../answers';
import { createReducer } from '../createReducer';

export interface GiftFields {
  type: string | number | null;
  gift_name: string | null;
  /** an address, of a file on the device too */
  gift_image: string | null;
  load_type: string;
}

export const Gift = Record<GiftFields>(
  { type: null, gift_name: null, gift_image: null, load_type: 'cache' },
  'Gift',
);

export interface GiftToPlay {
  /** gift type to animate; "" for none */
  type: string;
  updateTime: number;
}

export interface GiftManifestFields {
  /** Gift type as text → the gift, for all gifts that the host has on the device. */
  giftSources: ImmutableMap<string, RecordOf<GiftFields>>;
  /** Screen key → the animation it should play; one entry at most. */
  giftPlayMap: ImmutableMap<string, GiftToPlay>;
}

const GiftManifestState = Record<GiftManifestFields>(
  { giftSources: ImmutableMap(), giftPlayMap: ImmutableMap() },
  'GiftManifestState',
);

export const giftManifestReducer = createReducer<RecordOf<GiftManifestFields>>(GiftManifestState(), {
  [legacyActionTypes.UPDATE_LOCAL_GIFTS]: (state, { payload }) =>
    state.set(
      'giftSources',
      ImmutableMap<string, RecordOf<GiftFields>>().withMutations((sources) => {
        for (const gift of readRows(payload?.gifts) ?? []) {
          const picture = textOf(gift.gift_image_local || gift.gift_image);
          sources.set(String(gift.type), Gift({ ...gift, gift_image: hostPicture(picture) || null }));
        }
      }),
    ),
  [legacyActionTypes.UPDATE_GIFT_PLAY_MAP]: (state, { payload }) =>
    state.set(
      'giftPlayMap',
      payload?.type
        ? ImmutableMap<string, GiftToPlay>({
            [payload.type]: { type: payload.gift_type || '', updateTime: Date.now() },
          })
        : ImmutableMap(),
    ),
  [actionType.USER_LOGOUT]: (state) => state.set('giftPlayMap', ImmutableMap()),
});
