import type { ReactElement } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import type { Examples } from './types';

interface ComponentPageProps {
  name: string;
  page: Examples;
  onBack: () => void;
}

export function ComponentPage({ name, page, onBack }: ComponentPageProps) {
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Pressable accessibilityRole="button" accessibilityLabel="返回" onPress={onBack} style={styles.back}>
          <Text style={styles.backIcon}>{iconGlyphs.back}</Text>
        </Pressable>
        <Text style={textStyles.title}>{page.title}</Text>
        <Text style={[textStyles.note, styles.name]} numberOfLines={1}>
          {name}
        </Text>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {Object.entries(page.examples).map(([title, example]) => (
          <View key={title} style={styles.example} testID={`example-${title}`}>
            <Text style={[textStyles.note, styles.title]}>{title}</Text>
            <Example draw={example} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** A component of its own, so that an example may use hooks. */
function Example({ draw }: { draw: () => ReactElement }) {
  return draw();
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingRight: 20,
    backgroundColor: colors.card,
  },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  backIcon: { fontFamily: 'iconfont', fontSize: 18, color: colors.strong },
  name: { flex: 1, marginLeft: 8 },
  content: { paddingVertical: 10, paddingBottom: 48, gap: 10 },
  example: { padding: 16, backgroundColor: colors.card },
  title: { marginBottom: 12 },
});
