import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AvatarCircleProps } from '@/components/AvatarCircle';
import { EmptyView } from '@/components/EmptyView';
import { PageHeader, type PageHeaderProps } from '@/components/PageHeader';
import { RadiusImage } from '@/components/RadiusImage';
import { colors } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { BOTTOM_PADDING } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

interface PageProps extends PageHeaderProps {
  /** For pages of white cards. */
  isTinted?: boolean;
  children: ReactNode;
}

/** A page under its header; the title is translated here. */
export function Page({ title, isTinted, children, ...header }: PageProps) {
  return (
    <View style={[styles.page, isTinted && styles.tinted]}>
      <PageHeader title={title && tranlationText(title)} {...header} />
      {children}
    </View>
  );
}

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
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.card },
  tinted: { backgroundColor: colors.page },
  empty: { height: 'auto', flexGrow: 1, paddingVertical: scaleSizeW(80) },
  line: { height: StyleSheet.hairlineWidth, marginLeft: scaleSizeW(30), backgroundColor: colors.line },
});
