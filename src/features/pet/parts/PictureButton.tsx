import { Image, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { ACTIVEOPACITY } from '@/core/utils/sizes';

interface PictureButtonProps {
  picture: number;
  label: string;
  /** In design units. */
  size: number;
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
