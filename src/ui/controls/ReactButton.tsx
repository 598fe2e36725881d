import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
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
  const guard = useTapGuard(noRepeatTime);
  return (
    <Pressable
      accessible={!disabled}
      accessibilityRole={disabled && !onPress ? undefined : 'button'}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
      disabled={disabled}
      onPress={() => guard(() => onPress?.())}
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
