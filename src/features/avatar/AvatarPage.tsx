import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { PageHeader, type PageHeaderProps } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';

const backdrops = {
  violet: require('@assets/img/avatar/header.jpg'),
  pink: require('@assets/img/avatar/header_cp.jpg'),
};

interface AvatarPageProps extends Pick<PageHeaderProps, 'onPressLeft' | 'rightComponent'> {
  title: string;
  /** Pink is for couples. */
  tone?: keyof typeof backdrops;
  children: ReactNode;
}

/** A page whose header lies on a picture. */
export function AvatarPage({ title, tone = 'violet', children, ...header }: AvatarPageProps) {
  return (
    <View style={styles.page}>
      <Image source={backdrops[tone]} style={styles.backdrop} />
      <ClearHeader title={title} {...header} />
      {children}
    </View>
  );
}

export function ClearHeader({ title, ...header }: Omit<AvatarPageProps, 'tone' | 'children'>) {
  return (
    <PageHeader
      {...header}
      title={tranlationText(title)}
      containerStyle={styles.header}
      themeTextStyle={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.page },
  backdrop: { position: 'absolute', top: 0, width: WINDOW_WIDTH, height: scaleSizeW(640) },
  header: { backgroundColor: 'transparent' },
  title: { color: colors.strong },
});
