import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type GradientProps, GradientView } from '@/ui/pictures/GradientView';
import { cornersOf } from '@/ui/theme/styleParts';

export interface ReactButtonProps extends GradientProps {
  onPress?: () => void;
  /** Milliseconds after an accepted tap in which further ones are dropped. */
  noRepeatTime?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
}

/** A gradient that can be tapped; with `disabled` and no `onPress` a plain gradient box for other content. */
export function ReactButton(props: ReactButtonProps) {
  const { onPress, noRepeatTime = 2000, disabled = false, style, children } = props;
  const lastTap = useRef<number>(undefined);

  const tap = () => {
    const now = Date.now();
    const last = lastTap.current;
    // A clock that was set back must not leave the button dead.
    if (last !== undefined && now >= last && now - last < noRepeatTime) return;
    lastTap.current = now;
    onPress?.();
  };

  return (
    <Pressable
      accessible={!disabled}
      accessibilityRole={disabled && !onPress ? undefined : 'button'}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
      disabled={disabled}
      onPress={tap}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <GradientView
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, cornersOf(style)]}
        colorsArray={props.colorsArray}
        gradientDirection={props.gradientDirection}
        positionArray={props.positionArray}
      />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
