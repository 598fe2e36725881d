import { type BlurTint, BlurView } from 'expo-blur';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';

export interface NewBlurViewProps {
  /** Native handle of the view to blur; what is behind the blur where the platform does that by itself. */
  viewRef?: number | null;
  blurRadius?: number;
  blurAmount?: number;
  blurType?: string;
  opacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** A live blur, behind translucent headers and over pictures that are not ready. */
export function NewBlurView(props: NewBlurViewProps) {
  const RealtimeBlurView = isIOS() ? null : hostView('RealtimeBlurView');
  if (RealtimeBlurView) return <RealtimeBlurView {...props} />;
  const { blurAmount = 10, blurType = 'light', opacity, style } = props;
  return (
    <BlurView
      tint={blurType as BlurTint}
      // Screens give a radius in points; the full strength of this view is about 25.
      intensity={Math.min(100, blurAmount * 4)}
      style={[style, opacity === undefined ? null : { opacity }]}
    />
  );
}
