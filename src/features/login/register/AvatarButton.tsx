import { Image, Pressable, StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { shadows } from '@/ui/theme/theme';

interface AvatarButtonProps {
  /** Its address; without one a figure stands there. */
  image: string;
  sex: number;
  onPress: () => void;
}

/** The user's picture, which a tap changes. */
export function AvatarButton({ image, sex, onPress }: AvatarButtonProps) {
  const figure =
    sex === 1 ? require('@assets/img/zuvovere_male.png') : require('@assets/img/zuvovere_female.png');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('选择头像')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <FastImage
        source={image ? { uri: image } : figure}
        defaultSource={require('@assets/img/ic_default_user.png')}
        style={styles.picture}
      />
      <Image source={require('@assets/img/camera_badge.png')} style={styles.badge} />
    </Pressable>
  );
}

const SIZE = scaleSizeW(200);

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    marginTop: scaleSizeW(20),
    alignSelf: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: '#fff',
    ...shadows.floating,
  },
  pressed: { opacity: 0.8 },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: scaleSizeW(6),
    borderColor: '#fff',
  },
  badge: { position: 'absolute', right: 0, bottom: 0, width: scaleSizeW(56), height: scaleSizeW(56) },
});
