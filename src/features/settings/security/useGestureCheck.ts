import { useState } from 'react';
import type { ApiFailure, IsInFront, OnAnyResponse } from '@/core/api/apiTypes';
import { tellFailure } from '@/core/api/tellFailure';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { updateGestureErrorCount, updateGesturePasswordStatus } from '../state/securityActions';
import {
  checkGestureLoginPassword,
  checkGesturePassword,
  closeGesturePassword,
  type Proof,
  type WrongPatterns,
} from '../state/securityRequests';

const tellWhy = (failure: ApiFailure) => tellFailure(failure, '验证失败，请稍后重试');

/** Takes the old pattern or the login password; then the gesture password is changed, or switched off. */
export function useGestureCheck(isUpdate: boolean) {
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const count = useAppSelector(({ security }) => security.gestureErrorCount);
  const total = useAppSelector(({ security }) => security.gestureTotalCount);
  const [wasRefused, setRefused] = useState(false);
  const [asksForPassword, setAsksForPassword] = useState(count >= total);
  const [running, setRunning] = useState(0);
  const [isOver, setOver] = useState(false);
  const isChecking = running > 0 || isOver;

  /** Answers the request's `done`. */
  const begin = () => {
    setRunning((requests) => requests + 1);
    return () => setRunning((requests) => requests - 1);
  };
  const leave = () => {
    setOver(true);
    closeSelf();
  };

  const onCheckSuccess = (proof: Proof, isInFront: IsInFront) => {
    dispatch(updateGestureErrorCount({ count: 0, total }));
    if (!isInFront()) return;
    setRefused(false);
    setAsksForPassword(false);
    if (isUpdate) {
      leave();
      push('SetGesturePassword', { type: 'update', oldPassword: proof.password, from: proof.type });
      return;
    }
    const success = () => {
      dispatch(updateGesturePasswordStatus({ visible: false }));
      leave();
    };
    dispatch(closeGesturePassword(proof, { success, fail: tellWhy, done: begin() }));
  };

  const onWrongPattern = (failure: ApiFailure<WrongPatterns | null>) => {
    // Without a count the server has not judged the pattern.
    if (failure?.data?.times == null) return tellWhy(failure);
    const counted = Math.min(Number(failure.data.times) || count, total);
    dispatch(updateGestureErrorCount({ count: counted, total }));
    setRefused(true);
    setAsksForPassword(counted >= total);
  };

  return {
    isChecking,
    isWarning: wasRefused || count > 0,
    triesLeft: Math.max(total - count, 0),
    asksForPassword,
    askForPassword: () => setAsksForPassword(true),
    checkPattern(password: string) {
      if (isChecking) return;
      const success: OnAnyResponse = (_, isInFront) =>
        onCheckSuccess({ type: 'gesture', password }, isInFront);
      dispatch(checkGesturePassword(password, { success, fail: onWrongPattern, done: begin() }));
    },
    checkLoginPassword(password: string) {
      if (isChecking) return;
      const success: OnAnyResponse = (_, isInFront) => onCheckSuccess({ type: 'login', password }, isInFront);
      dispatch(checkGestureLoginPassword(password, { success, fail: tellWhy, done: begin() }));
    },
    goSetPassword() {
      setAsksForPassword(false);
      leave();
      push('ResetPassword', { hasPwd: false });
    },
    declinePassword() {
      setAsksForPassword(false);
      if (count >= total) leave();
    },
  };
}
