import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';

interface CloseCrossProps {
  /** In design units. */
  size?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The white cross beside a picture that lies over a dimmed page. */
export function CloseCross({ size = 60, onPress, style }: CloseCrossProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('关闭')}
      hitSlop={scaleSizeW(24)}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <Image source={require('@assets/img/pop_close.png')} style={sized(size)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
