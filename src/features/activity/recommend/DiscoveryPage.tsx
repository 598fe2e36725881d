/*
 * Frames a screen with a background picture, a transparent header and the children below. All
 * props but `children` go to `PageHeader`, except that the container's style is set here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader, type PageHeaderProps } from '@/ui/page/PageHeader';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { colors } from '@/ui/theme/theme';

/** The evening sky under a clear header. */
export function DiscoveryPage({ children, ...header }: PageHeaderProps & { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <CachedImage source={require('@assets/img/recommend/background.jpg')} style={StyleSheet.absoluteFill} />
      <PageHeader {...header} containerStyle={styles.header} />
      {children}
    </View>
  );
}

/**
 * The `zIndex` keeps the header above the children, which would otherwise be drawn over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.main },
  header: { zIndex: 1, backgroundColor: 'transparent' },
});
