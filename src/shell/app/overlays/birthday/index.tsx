import { useRef } from 'react';
import { callAnyApi } from '@/core/api/callApi';
import { navigate } from '@/core/routing/navigationService';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { BirthdaySurpriseModal } from '@/features/events/shared/BirthdaySurpriseModal';
import { setBirthdaySurpriseVisibleStatus } from '@/features/events/state/birthdayActions';
import type { BirthdayPopData } from '@/features/events/state/birthdayReducer';
import { useOnDemand } from '@/ui/dialog/useOnDemand';

/** Tells of the gifts around the user's birthday. */
export function BirthdaySurprise() {
  const dispatch = useAppDispatch();
  const isOnTop = useAppSelector(({ app }) => app.rnViewAppear);
  const offer = useAppSelector(({ birthday }) => birthday.birthdayPopData);
  const { mounted, visible } = useOnDemand(!!offer?.visible);
  const opensShop = useRef(false);
  if (!mounted || !isOnTop) return null;
  return (
    <BirthdaySurpriseModal
      visible={visible}
      onClick={(go) => {
        opensShop.current = go;
        dispatch(setBirthdaySurpriseVisibleStatus({ ...offer, visible: false }));
        const callback = callbackOf(offer);
        if (callback) dispatch(callAnyApi({ api: callback, method: 'GET', body: {}, success: () => {} }));
      }}
      onAnimationEnd={(shown) => {
        if (shown || !opensShop.current) return;
        opensShop.current = false;
        navigate('BirthdayShop', { discount_id: offer?.discount_id });
      }}
    />
  );
}

/** The service counts who has seen the offer of an event. */
function callbackOf(offer: BirthdayPopData | null): string | undefined {
  return offer?.tag === 'event' && offer.needCallback ? offer.callback_url : undefined;
}
