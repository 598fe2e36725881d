/*
 * Buys a pet product and deals with the outcome: toasts, a reload of the user's cards and pack,
 * and the host's recharge panel when diamonds run short. The page calls the returned function with
 * product, tab type and count, and moveMoney sends the request and calls back. The timer belongs
 * to the hook, so one purchase can stop what an earlier one left waiting.
 */
import { apiPaths } from '@/constants/apiPaths';
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import { openQuickRecharge, showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { useAppStore } from '@/core/store/connect';
import { moveMoney } from '@/socialData/state/moveMoney';
import { userIdOf } from '@/socialData/state/selectors';
import { useTimer } from '@/ui/hooks/useTimer';
import type { PetProductInfo, PetProductInfoFields } from '../state/petItems';
import { loadIfLost, loadPetCards, loadPetPack } from '../state/petRequests';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_DECOR_BUY_CARD]: {
      body: Pick<PetProductInfoFields, 'category' | 'skin_type' | 'days' | 'wealth_type'> & {
        user_id: string;
        type: string;
        count: number;
      };
    };
  }
}

/** Time to read the toast before the host's panel covers it. */
const RECHARGE_DELAY = 500;

/** Answers the function that buys a product of the tab `type`. */
export function usePurchase() {
  const store = useAppStore();
  const rechargeTimer = useTimer();

  // The key passed to moveMoney names the product without its count, so the same product is not
  // bought again while its purchase is under way.
  return function getBuyCard(product: PetProductInfo, type: string, count: number): void {
    const { category, skin_type, days, wealth_type } = product;
    // A recharge panel still due from an earlier attempt must not open over this one.
    rechargeTimer.stop();
    store.dispatch(
      moveMoney(`pet:buy:${skin_type}`, {
        api: apiPaths.API_PET_DECOR_BUY_CARD,
        body: { user_id: userIdOf(store.getState()), category, skin_type, type, days, wealth_type, count },
        loading: true,
        success({ message }) {
          if (message) showToast(message);
          else toast('购买成功');
          store.dispatch(loadPetCards());
          store.dispatch(loadPetPack());
        },
        // The checks narrow down: other failures show their message, too little gold ends with a
        // toast, and only missing diamonds lead on to the recharge.
        fail({ code, message }, isInFront) {
          if (code !== BALANCE_TOO_LOW) return message ? showToast(message) : toast('请求出错');
          if (wealth_type !== 'dim') return toast('金币不足');
          toast('钻石不足');
          if (isInFront()) rechargeTimer.start(openQuickRecharge, RECHARGE_DELAY);
        },
        done: loadIfLost(store.dispatch, loadPetCards, loadPetPack),
      }),
    );
  };
}
