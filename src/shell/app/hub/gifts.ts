import { SUCCESS } from '@/constants/resultCodes';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { trackGiftNativeResult } from '@/core/perf/giftFlowTelemetry';
import { perfReporter } from '@/core/perf/perfReporter';
import { type HostGift, updateGiftManifest, updateGiftPlayMap } from '@/core/store/state/giftManifestActions';
import { isRecord, textOf } from '@/core/utils/values';
import { setBlessConfigSuccess } from '@/features/events/state/birthdayActions';
import { updateMomentPopular } from '@/features/square/state/squareActions';
import { refreshUser } from '@/socialData/state/refreshUser';
import { isSignedIn } from '@/socialData/state/selectors';
import type { HubTable } from './types';

const logGiftSync = (data: string) =>
  sendMessage({ action: 'ACTION_RN_LOGGER', params: { type: 'sync_Gift_Manifest_log', data } });

export const giftRows: HubTable = {
  ACTION_APP_SUPPORT_GIFTS: {
    run({ dispatch, params }) {
      const gifts: HostGift[] = Array.isArray(params.datas) ? params.datas.filter(isRecord) : [];
      if (gifts.length > 0) dispatch(updateGiftManifest(gifts));
      logGiftSync(
        gifts.length > 0
          ? '礼物同步开始：native侧开始同步过来的礼物资源数据'
          : '礼物同步异常：native侧同步过来的礼物资源数据时为空',
      );
    },
  },

  ACTION_SQUARE_SEND_GIFT_END: {
    run({ dispatch, params, state }) {
      trackGiftNativeResult({ perfReporter, action: 'ACTION_SQUARE_SEND_GIFT_END', params });
      if (!isSignedIn(state) || Number(params.code) !== SUCCESS) return;
      dispatch(refreshUser());
      const gift = state.giftManifestReducer.giftSources.get(textOf(params.gift_type));
      const post_id = textOf(params.post_id);
      // The post's new totals, {count, popular}; without them it keeps those it has.
      const { gifts } = params;
      if (isRecord(gifts)) {
        dispatch(updateMomentPopular({ ...params, post_id, gifts, gift_name: gift?.gift_name ?? '' }));
      }
      dispatch(updateGiftPlayMap(params));
    },
  },

  ACTION_NATIVE_SEND_GIFT_END: {
    run({ dispatch, params, hasParams, state }) {
      trackGiftNativeResult({ perfReporter, action: 'ACTION_NATIVE_SEND_GIFT_END', params });
      // Not every host names a code for a gift that was sent.
      const isSent = hasParams && Number(params.code ?? SUCCESS) === SUCCESS;
      if (!isSignedIn(state) || !isSent) return;
      dispatch(refreshUser());
      dispatch(updateGiftPlayMap(params));
    },
  },

  ACTION_SET_BLESS_CONFIG_SUCCESS: {
    when: ({ hasParams }) => hasParams,
    run({ dispatch, params }) {
      dispatch(refreshUser());
      dispatch(setBlessConfigSuccess(params));
    },
  },
};
