import { Image, Pressable, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { UserPicture } from '@/ui/pictures/UserPicture';

interface AvatarProps {
  address?: string | null;
  /** In points. */
  size: number;
  /** The small picture at the lower right. */
  corner?: number | { uri: string };
  fallback?: number;
  showLoading?: boolean;
  onPress?: () => void;
}

export function Avatar({ address, size, corner, showLoading, onPress, ...props }: AvatarProps) {
  const picture = (
    <>
      <UserPicture
        uri={address}
        defaultSource={props.fallback}
        showLoading={showLoading}
        style={{ width: size, height: size, borderRadius: size / 2 }}
      />
      {corner ? <Image source={corner} resizeMode="contain" style={styles.corner} /> : null}
    </>
  );
  if (!onPress) return <View>{picture}</View>;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={tranlationText('头像')} onPress={onPress}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, bottom: 0, width: scaleSizeW(28), height: scaleSizeW(28) },
});
