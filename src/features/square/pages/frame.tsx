import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { EmptyView } from '@/ui/list/EmptyView';
import type { AvatarCircleProps } from '@/ui/pictures/AvatarCircle';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { colors } from '@/ui/theme/theme';

/** Takes the room that the list's header and footer leave. */
export function EmptyNotice({ text }: { text: string }) {
  return <EmptyView nullText={tranlationText(text)} style={styles.empty} />;
}

export function Hairline() {
  return <View style={styles.line} />;
}

interface AvatarProps extends Partial<AvatarCircleProps> {
  image: string | null | undefined;
  /** In design units. */
  diameter: number;
}

export function Avatar({ image, diameter, ...rest }: AvatarProps) {
  return (
    <RadiusImage
      source={image ? { uri: image } : require('@assets/img/ic_default_user.png')}
      imageWidth={scaleSizeW(diameter)}
      radiusWidth={0}
      disabled={!rest.clickFunc}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  empty: { height: 'auto', flexGrow: 1, paddingVertical: scaleSizeW(80) },
  line: { height: StyleSheet.hairlineWidth, marginLeft: scaleSizeW(30), backgroundColor: colors.line },
});
