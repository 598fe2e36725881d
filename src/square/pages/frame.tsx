/*
 * Holds the small visual parts that the list pages share: the notice for an empty list, the line
 * between rows and the avatar. Sizes are given in design units and scaled here.
 */
import { StyleSheet, View } from 'react-native';
import type { AvatarCircleProps } from '@/components/AvatarCircle';
import { EmptyView } from '@/components/EmptyView';
import { RadiusImage } from '@/components/RadiusImage';
import { colors } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

/** Takes the room that the list's header and footer leave. */
export function EmptyNotice({ text }: { text: string }) {
  return <EmptyView nullText={tranlationText(text)} style={styles.empty} />;
}

/**
 * The left margin indents the line, which is as thin as the platform can draw it.
 */
export function Hairline() {
  return <View style={styles.line} />;
}

interface AvatarProps extends Partial<AvatarCircleProps> {
  image: string | null | undefined;
  /** In design units. */
  diameter: number;
}

/**
 * A null, undefined or empty image shows the bundled default picture. Without clickFunc the avatar
 * is disabled. The remaining props are spread last, so a caller's own disabled or radiusWidth
 * replaces the value set here.
 */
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
