import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

export interface SliderProps {
  /** Of the track, in points. */
  width: number;
  /** Not followed while a finger holds the thumb. */
  value?: number | null;
  minimumValue?: number;
  maximumValue?: number;
  /** 0 for none */
  step?: number;
  disabled?: boolean;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  /** In points. */
  thumbSize?: number;
  onSlidingStart?: () => void;
  /** At the start of a drag, and at every move that changes the value. */
  onValueChange?: (value: number) => void;
  onSlidingComplete?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Drawn behind the track: the picture of a scale. */
  children?: ReactNode;
}

const clamp = (fraction: number) => Math.min(1, Math.max(0, fraction || 0));

/** A thumb on a track, dragged or tapped to a new value. */
export function Slider(props: SliderProps) {
  const { width, minimumValue = 0, maximumValue = 1, step = 0, disabled = false } = props;
  const { minimumTrackTintColor = colors.main, maximumTrackTintColor = colors.line } = props;
  const { thumbSize = scaleSizeW(36) } = props;
  const [held, setHeld] = useState<number | null>(null);
  const drag = useRef({ trackLeft: 0, value: 0 }).current;

  const range = maximumValue - minimumValue;
  const value = held ?? props.value ?? minimumValue;
  const x = clamp((value - minimumValue) / range) * width;

  const valueAt = (fraction: number) => {
    const above = clamp(fraction) * range;
    return minimumValue + (step ? Math.round(above / step) * step : above);
  };
  const hold = (next: number) => {
    drag.value = next;
    setHeld(next);
    props.onValueChange?.(next);
  };
  const start = ({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) => {
    drag.trackLeft = pageX - locationX;
    hold(valueAt(locationX / width));
    props.onSlidingStart?.();
    // Keeps Android's own scroll views and pagers from taking the touch.
    return true;
  };
  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const next = valueAt((pageX - drag.trackLeft) / width);
    if (next !== drag.value) hold(next);
  };
  const end = () => {
    setHeld(null);
    props.onSlidingComplete?.(drag.value);
  };
  const nudge = (direction: number) => {
    const next = valueAt(x / width + direction * (step ? step / range : 0.05));
    props.onValueChange?.(next);
    props.onSlidingComplete?.(next);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={props.accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round((x / width) * 100)}
      accessibilityActions={disabled ? [] : adjustments}
      onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onStartShouldSetResponder={() => !disabled}
      onMoveShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={end}
      onResponderTerminate={end}
      style={[styles.box, { width }, props.style]}
    >
      <View style={styles.parts}>
        {props.children}
        <View style={[styles.track, { width, backgroundColor: maximumTrackTintColor }]} />
        <View style={[styles.track, { width: x, backgroundColor: minimumTrackTintColor }]} />
        <View style={[styles.thumb, { width: thumbSize, height: thumbSize, left: x - thumbSize / 2 }]} />
      </View>
    </View>
  );
}

const adjustments = [{ name: 'increment' }, { name: 'decrement' }];

const styles = StyleSheet.create({
  box: { height: scaleSizeW(40), userSelect: 'none' },
  /** The place of a touch is measured in the view that it hits, so that must be the box. */
  parts: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  track: { position: 'absolute', left: 0, height: scaleSizeW(6), borderRadius: scaleSizeW(3) },
  thumb: {
    position: 'absolute',
    borderRadius: 999,
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 1px 4px rgba(38, 36, 58, 0.35)',
  },
});
