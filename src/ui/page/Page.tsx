import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { colors } from '@/ui/theme/theme';
import { PageHeader, type PageHeaderProps } from './PageHeader';

interface PageProps extends PageHeaderProps {
  /** For pages of white cards. */
  isTinted?: boolean;
  children: ReactNode;
}

/** A white page under its header, whose texts are translated here. */
export function Page({ title, leftText, rightText, isTinted, children, ...header }: PageProps) {
  return (
    <View style={[styles.page, isTinted && styles.tinted]}>
      <PageHeader
        {...header}
        title={title && tranlationText(title)}
        leftText={tranlationText(leftText)}
        rightText={tranlationText(rightText)}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BOTTOM_PADDING, backgroundColor: colors.card },
  tinted: { backgroundColor: colors.page },
});
