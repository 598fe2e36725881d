/*
 * Gives the native picker two handlers that stay the same from one drawing to the next. Each
 * drawing puts the owner's newest callbacks into a ref, and the handlers look there when called,
 * so they never run outdated ones.
 */
import NativePicker from '@react-native-community/datetimepicker';
import { useCallback, useRef } from 'react';
import type { SystemDatePickerProps } from './types';

export function SystemDatePicker({ onPick, onDismiss, ...picker }: SystemDatePickerProps) {
  const latest = useRef({ onPick, onDismiss });
  latest.current = { onPick, onDismiss };
  // Android opens its dialog anew whenever a handler changes.
  const pick = useCallback((_event: unknown, date: Date) => latest.current.onPick(date), []);
  const dismiss = useCallback(() => latest.current.onDismiss?.(), []);
  return <NativePicker {...(picker as { value: Date })} onValueChange={pick} onDismiss={dismiss} />;
}
