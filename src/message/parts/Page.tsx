/*
 * Stacks a translated header above the page's content in one full-height column. Callers hand over
 * raw texts; the title, left and right texts go through tranlationText, and the remaining header
 * props reach PageHeader unchanged.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader, type PageHeaderProps } from '@/components/PageHeader';
import { colors } from '@/components/theme';
import { BOTTOM_PADDING } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

/** A white page under its header, whose texts are translated here. */
export function Page({
  children,
  title,
  leftText,
  rightText,
  ...header
}: PageHeaderProps & { children: ReactNode }) {
  // children is destructured too, so it is not spread into the header.
  return (
    <View style={styles.page}>
      <PageHeader
        {...header}
        title={tranlationText(title)}
        leftText={tranlationText(leftText)}
        rightText={tranlationText(rightText)}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.card },
});
