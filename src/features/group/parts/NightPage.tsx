/*
 * Provides the common backdrop of the families' pages, a picture of the sky with a header over it,
 * and the palette for what is drawn there. Callers pass the title untranslated, as it is
 * translated here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { PageHeader } from '@/ui/page/PageHeader';
import { CachedImage } from '@/ui/pictures/CachedImage';

/** The colours of texts and cards on the night sky. */
export const night = {
  text: '#FFFFFF',
  lilac: '#CBC2FF',
  faint: 'rgba(226, 220, 255, 0.55)',
  card: 'rgba(22, 12, 70, 0.34)',
  field: 'rgba(255, 255, 255, 0.14)',
  gold: '#FFDF8A',
} as const;

/** The sky and the header of the families' pages. */
export function NightPage({ title, children }: { title: string; children: ReactNode }) {
  // The picture must come first: later siblings are drawn over it, and absoluteFill takes it out
  // of the layout.
  return (
    <View style={styles.page}>
      <CachedImage source={require('@assets/img/group/groupList.jpg')} style={StyleSheet.absoluteFill} />
      <PageHeader title={tranlationText(title)} containerStyle={styles.header} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#43309F' },
  header: { backgroundColor: 'transparent' },
});
