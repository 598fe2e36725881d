import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { OwnerSeat } from './standInViews/OwnerSeat';
import { type PlayHandle, usePlayStatus } from './usePlayStatus';

interface OwnerEffectViewProps {
  ref?: Ref<PlayHandle>;
  /** JSON text of {decor_type, color}. */
  setOwnerDecor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The decoration of the seat of a room's owner. */
export function OwnerEffectView({ ref, ...props }: OwnerEffectViewProps) {
  const status = usePlayStatus(ref);
  const HostView = hostView('OwnerDecorView');
  return HostView ? <HostView {...props} setAction={status} /> : <OwnerSeat {...props} />;
}
