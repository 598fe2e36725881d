/*
 * Draws the chosen country in a fixed box and the sections in a scrolling list below it. The
 * parent scrolls through the handle in the ref, by section index. Such jumps rely on row places
 * computed beforehand from fixed heights, so those heights and the styles must stay in step.
 * Without sections the list is not mounted, and the handle then answers false.
 */
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { Pressable, SectionList, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, ONE_PIXEL_HEIGHT } from '@/core/utils/sizes';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import type { CountryEntry, CountrySection } from '../state/countries';

export interface CountryListHandle {
  /** Scrolls the section to the top; false when it can't be done. */
  showSection(index: number): boolean;
}

interface CountryListProps {
  ref?: Ref<CountryListHandle>;
  /** Stays above the list, whatever is searched. */
  chosen: CountryEntry | null;
  /**
   * A new array makes the places be computed anew; changing the old one in place would leave them
   * outdated.
   */
  sections: readonly CountrySection[];
  onSelect: (country: CountryEntry) => void;
}

/**
 * Used by the row style and by placesOf alike. A row that is drawn higher or lower would make the
 * jumps miss their sections.
 */
const ROW_HEIGHT = scaleSizeW(96);
/**
 * The same holds for the letter above each section.
 */
const LETTER_HEIGHT = scaleSizeW(56);

/** Where each row stands, told in advance: the list can then jump to a section that it has not drawn yet. */
function placesOf(sections: readonly CountrySection[]) {
  // Sections with two rows and one row give, in unscaled units, the lengths 56, 96, 96, 0, 56, 96,
  // 0 at the offsets 0, 56, 152, 248, 248, 304, 400. The second letter therefore stands at 248.
  let offset = 0;
  // A section ends with a footer, which is empty.
  return sections
    .flatMap(({ data }) => [LETTER_HEIGHT, ...data.map(() => ROW_HEIGHT), 0])
    .map((length, index) => {
      // The sum moves on first, so the length is taken off again to get where this entry starts.
      offset += length;
      return { length, offset: offset - length, index };
    });
}

export function CountryList({ ref, chosen, sections, onSelect }: CountryListProps) {
  const list = useRef<SectionList<CountryEntry>>(null);
  // The list asks for places by an index that counts letters and footers too, just as placesOf
  // lays them out.
  const places = useMemo(() => placesOf(sections), [sections]);
  // Without a dependency list the handle is made anew on each render; the list itself is looked up
  // only when a jump is asked for.
  useImperativeHandle(ref, () => ({
    showSection(sectionIndex) {
      // An empty search result has taken the list away.
      if (!list.current) return false;
      try {
        // Item 0 is the letter itself, not the first country, so the jump ends with the letter at
        // the top.
        list.current.scrollToLocation({ sectionIndex, itemIndex: 0, animated: true });
        return true;
      } catch {
        // Scrolling throws for an index outside the list, for example one that was taken from a
        // longer result.
        return false;
      }
    },
  }));

  return (
    <View style={styles.box}>
      <Text style={styles.band}>{tranlationText('当前选择的国家/地区')}</Text>
      <View style={[styles.row, styles.chosen]}>
        <Text style={[styles.name, styles.chosenText]}>{chosen?.n ?? ''}</Text>
        {chosen?.c ? <Text style={[styles.code, styles.chosenText]}>{`+${chosen.c}`}</Text> : null}
      </View>
      {sections.length > 0 ? (
        <SectionList
          ref={list}
          sections={sections}
          keyExtractor={({ countryCode }) => countryCode}
          getItemLayout={(_, index) => places[index] ?? { length: 0, offset: 0, index }}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          stickySectionHeadersEnabled
          contentContainerStyle={styles.content}
          renderSectionHeader={({ section }) => <Text style={styles.letter}>{section.title}</Text>}
          renderItem={({ item, index }) => (
            <Pressable
              accessibilityRole="button"
              onPress={() => onSelect(item)}
              style={({ pressed }) => [styles.row, index > 0 && styles.line, pressed && styles.pressed]}
            >
              <Text style={styles.name}>{item.n}</Text>
              {item.c === chosen?.c ? <Text style={styles.check}>{iconGlyphs.check}</Text> : null}
              <Text style={styles.code}>{`+${item.c}`}</Text>
            </Pressable>
          )}
        />
      ) : null}
    </View>
  );
}

const EDGE = scaleSizeW(50);

/**
 * The content has padding only at the bottom. Padding at the top would push the rows away from the
 * places that placesOf tells the list.
 */
const styles = StyleSheet.create({
  box: { flex: 1, paddingTop: scaleSizeW(36) },
  content: { paddingBottom: scaleSizeW(40) + BOTTOM_PADDING },
  band: { marginHorizontal: EDGE, fontSize: setSpText(24), color: colors.secondary },
  row: {
    height: ROW_HEIGHT,
    marginLeft: EDGE,
    // Leaves room for the letters at the edge.
    marginRight: scaleSizeW(90),
    flexDirection: 'row',
    alignItems: 'center',
  },
  chosen: {
    height: scaleSizeW(100),
    marginRight: EDGE,
    marginTop: scaleSizeW(16),
    marginBottom: scaleSizeW(16),
    paddingHorizontal: scaleSizeW(30),
    borderRadius: scaleSizeW(20),
    backgroundColor: colors.soft,
  },
  chosenText: { fontWeight: '600', color: colors.deep },
  line: { borderTopWidth: ONE_PIXEL_HEIGHT, borderTopColor: colors.line },
  pressed: { opacity: 0.6 },
  name: { flex: 1, fontSize: setSpText(30), color: colors.strong },
  check: {
    marginRight: scaleSizeW(16),
    fontFamily: 'iconfont',
    fontSize: setSpText(26),
    color: colors.main,
  },
  code: { fontSize: setSpText(28), color: colors.secondary },
  letter: {
    height: LETTER_HEIGHT,
    lineHeight: LETTER_HEIGHT,
    paddingHorizontal: EDGE,
    fontSize: setSpText(26),
    fontWeight: '600',
    color: colors.secondary,
    backgroundColor: '#fff',
  },
});
