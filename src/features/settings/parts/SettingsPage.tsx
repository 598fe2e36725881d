import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { LineItem } from '@/ui/list/LineItem';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader, type PageHeaderProps } from '@/ui/page/PageHeader';
import { card, colors } from '@/ui/theme/theme';

interface BoxProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The header and the ground that the pages of the settings share. */
export function SettingsPage({ children, style, ...header }: PageHeaderProps & BoxProps) {
  return (
    <View style={[styles.page, style]}>
      <PageHeader {...header} />
      {children}
    </View>
  );
}

/** Cards below each other that scroll, also clear of the keyboard. */
export function CardList({ children, style }: BoxProps) {
  return <FormScrollView contentContainerStyle={[styles.list, style]}>{children}</FormScrollView>;
}

export function Card({ children, style, padded = false }: BoxProps & { padded?: boolean }) {
  return (
    <View style={[styles.card, padded && styles.padded, style]}>
      {children}
      <View pointerEvents="none" style={styles.edge} />
    </View>
  );
}

/** A settings row as wide as its card. */
export function CardRow(props: ComponentProps<typeof LineItem>) {
  return <LineItem {...props} style={[styles.row, props.leftIcon === '' && styles.plainRow]} />;
}

const GAP = scaleSizeW(24);

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.page },
  list: { flexGrow: 1, padding: GAP, gap: GAP },
  card: { ...card, overflow: 'hidden' },
  // Over the last row's line, which would double the card's edge.
  edge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 3 * ONE_PIXEL_HEIGHT,
    backgroundColor: colors.card,
  },
  padded: { padding: scaleSizeW(28), gap: scaleSizeW(20) },
  row: { width: '100%' },
  plainRow: { paddingLeft: scaleSizeW(30) },
});
