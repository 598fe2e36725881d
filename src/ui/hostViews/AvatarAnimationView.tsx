import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { AvatarFrame } from './standInViews/AvatarFrame';
import { type PlayHandle, usePlayStatus } from './usePlayStatus';

export interface AvatarAnimationViewProps {
  ref?: Ref<PlayHandle>;
  /** JSON text of the user's `avatar_box`. */
  setDecor?: string;
  /** 1.4 times the avatar's size, around its middle. */
  style?: StyleProp<ViewStyle>;
  /** Whatever else is given reaches the host's view. */
  [property: string]: unknown;
}

/** The animated frame around an avatar. */
export function AvatarAnimationView({ ref, ...rest }: AvatarAnimationViewProps) {
  const status = usePlayStatus(ref);
  const HeadDecorView = hostView('HeadDecorView') ?? AvatarFrame;
  return <HeadDecorView {...rest} setAction={status} />;
}
