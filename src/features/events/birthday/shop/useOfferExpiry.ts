import { useEffect, useState } from 'react';
import { MINUTE } from '@/constants/time';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import type { Paging } from '@/ui/list/usePaging';
import { updateCountdownStr } from '../../state/birthdayActions';

/**
 * Runs the countdown, and tells when to announce the offer's end. Until this visit's answer the store holds
 * an earlier offer or none, so nothing is judged before.
 */
export function useOfferExpiry({ loaded, busy }: Paging): boolean {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [hasExpired, setHasExpired] = useState(false);
  const isOver = useEvent(() => store.getState().birthday.specialDiscountStatus === 'expired');

  useEffect(() => {
    if (loaded && !busy && isOver()) setHasExpired(true);
  }, [loaded, busy]);

  useEffect(() => {
    if (!loaded || hasExpired) return;
    const timer = setInterval(
      () => (isOver() ? setHasExpired(true) : dispatch(updateCountdownStr({}))),
      MINUTE,
    );
    return () => clearInterval(timer);
  }, [loaded, hasExpired]);

  return hasExpired;
}
