import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { MicWaves } from './standInViews/MicWaves';
import { type PlayHandle, usePlayStatus } from './usePlayStatus';

interface MicrophoneAnimationProps {
  ref?: Ref<PlayHandle>;
  /** JSON text of {decor_type, color}. */
  setDecor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The effect around the seat of somebody who speaks. */
export function MicrophoneAnimation({ ref, ...props }: MicrophoneAnimationProps) {
  const status = usePlayStatus(ref);
  const HostView = hostView('MicDecorView');
  return HostView ? <HostView {...props} setAction={status} /> : <MicWaves {...props} />;
}
