/*
 * Lets the user search by number and lists the hits in sections by kind. The shared form hook
 * holds the text, the results and the actions; this page supplies the field, the sections and the
 * rows, and places the hook's join dialog. A tap on a row goes straight back to the hook through
 * act.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { SearchField } from '@/features/home/shared/search/SearchField';
import { useSearchForm } from '@/features/home/shared/search/useSearchForm';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { Rows } from '@/ui/page/SectionGuard';
import { card, colors, textStyles } from '@/ui/theme/theme';
import { HitRow } from './HitRow';

declare global {
  interface RouteParams {
    /** Every search finds all kinds, whatever the caller names. */
    SearchView: { searchType?: string } | undefined;
  }
}

/**
 * The first entry is compared with the kind of a hit, so it must keep that spelling; a hit of a
 * kind not named here would not be listed. The order is the order on the page.
 */
const sections = [
  ['room', '房间'],
  ['user', '用户'],
  ['family', '家族'],
] as const;

/** The page stays below whatever it opens. */
const stay = (then?: () => void) => then?.();

/** Finds rooms, users and families by their number. */
export default function SearchView() {
  // The form is told whether this page has the focus. An answer can arrive after the user has
  // left, and by then it must not open anything.
  const { field, search, results, act, joinDialog } = useSearchForm('page', useIsFocused(), stay);
  const input = useRef<TextFieldHandle>(null);
  // The ref is already set when the mount effect runs, so the keyboard can come up at once. The
  // returned cleanup puts it away, as it could otherwise outlast the page.
  useMount(() => {
    input.current?.focus();
    return () => Keyboard.dismiss();
  });

  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('搜索')} />
      <View style={styles.search}>
        <SearchField
          ref={input}
          {...field}
          placeholder="房间号/用户ID/家族ID"
          onSearch={() => search(field.text)}
        />
      </View>
      <FormScrollView contentContainerStyle={styles.content}>
        <Text style={textStyles.note}>
          {`${tranlationText('提示')}:${tranlationText('查找到结果后，会直接跳转至该页面')}`}
        </Text>
        {sections.map(([kind, title]) => {
          // Filtering keeps the hits in the order of the results. A kind without hits gets no
          // section, so its title never stands alone.
          const hits = results.filter((hit) => hit.kind === kind);
          return hits.length > 0 ? (
            <View key={kind} style={styles.section}>
              <Text style={styles.title}>{tranlationText(title)}</Text>
              <Rows>
                {hits.map((hit, place) => (
                  <HitRow key={place} hit={hit} onAct={act} />
                ))}
              </Rows>
            </View>
          ) : null;
        })}
      </FormScrollView>
      {joinDialog}
    </View>
  );
}

/**
 * BOTTOM_PADDING is added outside scaleSizeW, so it goes in as it is while the 30 units scale with
 * the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  search: { paddingVertical: scaleSizeW(24), backgroundColor: colors.card },
  content: {
    flexGrow: 1,
    gap: scaleSizeW(24),
    padding: scaleSizeW(30),
    paddingBottom: scaleSizeW(30) + BOTTOM_PADDING,
  },
  section: { ...card, padding: scaleSizeW(26), paddingBottom: scaleSizeW(12) },
  title: { ...textStyles.body, fontWeight: '700', color: colors.deep },
});
