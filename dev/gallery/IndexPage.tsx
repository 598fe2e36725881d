import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, gradients, textStyles } from '@/ui/theme/theme';
import type { Examples } from './types';

interface IndexPageProps {
  pages: Record<string, Examples>;
  onOpen: (name: string) => void;
}

const tints = [gradients.main, gradients.pink, gradients.sky, gradients.mint, gradients.gold];

export function IndexPage({ pages, onOpen }: IndexPageProps) {
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  const names = Object.keys(pages)
    .sort()
    .filter((name) => `${name} ${pages[name]!.title}`.toLowerCase().includes(wanted));

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <GradientView style={styles.sky} colorsArray={gradients.page} gradientDirection="column" />
      <Text style={textStyles.headline}>组件</Text>
      <Text
        style={[textStyles.note, styles.intro]}
      >{`${Object.keys(pages).length} 个共用组件，各有真实的例子`}</Text>
      <View style={styles.search}>
        <Text style={styles.searchIcon}>{iconGlyphs.search}</Text>
        <TextInput
          value={search}
          onChangeText={setSearch}
          placeholder="搜索"
          placeholderTextColor={colors.quiet}
          style={styles.searchField}
        />
      </View>
      <View style={styles.grid}>
        {names.map((name, index) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            onPress={() => onOpen(name)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <GradientView
              style={styles.dot}
              colorsArray={tints[index % tints.length]}
              gradientDirection="maindiagonal"
            >
              <Text style={styles.initial}>{pages[name]!.title[0]}</Text>
            </GradientView>
            <Text style={textStyles.name} numberOfLines={1}>
              {pages[name]!.title}
            </Text>
            <Text style={textStyles.caption} numberOfLines={1}>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { padding: 20, paddingTop: 36, paddingBottom: 48 },
  sky: { position: 'absolute', left: -20, right: -20, top: 0, height: 260 },
  intro: { marginTop: 4, marginBottom: 16 },
  search: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 16,
  },
  searchIcon: { fontFamily: 'iconfont', fontSize: 16, color: colors.quiet, marginRight: 8 },
  searchField: { flex: 1, fontSize: 15, color: colors.text, outlineStyle: 'none' } as object,
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 20 },
  tile: { ...card, width: '48%', padding: 14, borderRadius: 18 },
  pressed: { opacity: 0.7 },
  dot: {
    width: 36,
    height: 36,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 10,
  },
  initial: { fontSize: 16, fontWeight: '700', color: '#fff' },
});
