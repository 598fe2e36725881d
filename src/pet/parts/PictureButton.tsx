/*
 * Draws a square picture as a button; the label is translated and serves screen readers only,
 * while `style` applies to the touchable area around the picture.
 */
import { Image, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/utils/screen';
import { ACTIVEOPACITY } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

interface PictureButtonProps {
  picture: number;
  label: string;
  /** In design units. */
  size: number;
  /**
   * Called without the press event, so that a handler with optional parameters does not receive
   * it.
   */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PictureButton({ picture, label, size, onPress, style }: PictureButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      activeOpacity={ACTIVEOPACITY}
      hitSlop={6}
      onPress={() => onPress()}
      style={style}
    >
      <Image
        source={picture}
        resizeMode="contain"
        style={{ width: scaleSizeW(size), height: scaleSizeW(size) }}
      />
    </TouchableOpacity>
  );
}
