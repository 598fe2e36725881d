import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { textOf } from '@/core/utils/values';
import { GiftBurst } from './standInViews/GiftBurst';

export interface GiftAnimateViewProps {
  /** JSON text of {type, updateTime}: the time makes each play of the same gift a new value. */
  addGiftType?: string;
  giftType?: string;
  style?: StyleProp<ViewStyle>;
}

/** Plays a gift over the whole screen. Only another gift draws it again, or a redraw would play the last one twice. */
export const GiftAnimateView = memo(
  function GiftAnimateView(props: GiftAnimateViewProps) {
    const HostGiftView = hostView('GiftAnimateView') ?? GiftBurst;
    // Android ends the app when its view gets a number or an object here.
    return <HostGiftView {...props} giftType={textOf(props.giftType) || undefined} />;
  },
  (last, next) => last.giftType === next.giftType && last.addGiftType === next.addGiftType,
);
