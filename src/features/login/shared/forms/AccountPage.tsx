import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { PageHeader } from '@/ui/page/PageHeader';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors } from '@/ui/theme/theme';

interface AccountPageProps {
  /** Already translated. */
  title: string;
  onBack?: () => void;
  /** Between the header and the sheet. */
  top?: ReactNode;
  /** On the white sheet that fills the page. */
  children: ReactNode;
  /** Dialogs and overlays, above everything. */
  overlays?: ReactNode;
}

/** The ground and the header that all account pages share. */
export function AccountPage({ title, onBack, top, children, overlays }: AccountPageProps) {
  return (
    <View style={styles.page}>
      <GradientView colorsArray={['#C4BAFF', '#E9E5FF']} gradientDirection="column" style={styles.sky} />
      <Image source={require('@assets/img/logo_mark.png')} style={[styles.mark, { top: NAV_PADDING }]} />
      <PageHeader
        title={title}
        onPressLeft={onBack}
        containerStyle={styles.header}
        themeTextStyle={styles.headerText}
      />
      {top}
      <View style={styles.sheet}>{children}</View>
      {overlays}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  sky: { position: 'absolute', left: 0, right: 0, top: 0, height: scaleSizeW(420) },
  mark: {
    position: 'absolute',
    right: scaleSizeW(30),
    width: scaleSizeW(84),
    height: scaleSizeW(84),
    opacity: 0.5,
    transform: [{ rotate: '12deg' }],
  },
  header: { backgroundColor: 'transparent' },
  headerText: { color: colors.strong },
  sheet: {
    flex: 1,
    marginTop: scaleSizeW(12),
    borderTopLeftRadius: scaleSizeW(48),
    borderTopRightRadius: scaleSizeW(48),
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
});
