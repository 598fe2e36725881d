import type { Ref } from 'react';
import {
  FlatList,
  ImageBackground,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { DrawingGuard } from '@/ui/page/DrawingGuard';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { textStyles } from '@/ui/theme/theme';
import { ResultRow } from './ResultRow';
import type { Leave } from './resultActions';
import { SearchField } from './SearchField';
import { SearchHistory } from './SearchHistory';
import { forgetNumbers } from './searchedNumbers';
import { TAP_INTERVAL, useSearchForm } from './useSearchForm';

interface SearchSheetProps {
  field: Ref<TextFieldHandle>;
  isOpen: boolean;
  leave: Leave;
  /** How far below the window's top it begins, in points. */
  top: number;
  style: StyleProp<ViewStyle>;
}

export function SearchSheet({ field, isOpen, leave, top, style }: SearchSheetProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  const history = useAppSelector(({ app }) => app.historicalSearchNumbers);
  const form = useSearchForm('sheet', isOpen, leave);
  const searchFor = useThrottle(form.search, TAP_INTERVAL);

  return (
    <ImageBackground source={require('@assets/img/search_modal_bg.png')} resizeMode="stretch" style={style}>
      <Text style={styles.title}>{tranlationText('搜索')}</Text>
      <SearchField
        ref={field}
        {...form.field}
        placeholder="房间号/用户ID/家族ID/群聊ID"
        onSearch={() => searchFor(form.field.text)}
      />
      <Text style={styles.hint}>{tranlationText('提示：查找到结果后，会直接跳转至该页面')}</Text>
      <KeyboardRoom keyboardVerticalOffset={top}>
        <FlatList
          style={styles.list}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          data={form.results}
          keyExtractor={({ kind }, index) => `${kind}${index}`}
          renderItem={({ item }) => (
            <DrawingGuard isRow shows={item}>
              <ResultRow result={item} user={user} onAct={form.act} />
            </DrawingGuard>
          )}
          ListFooterComponent={
            history.size > 0 ? (
              <SearchHistory
                numbers={history}
                onChoose={(number) => {
                  form.field.onChange(number);
                  searchFor(number);
                }}
                onForget={() => dispatch(forgetNumbers())}
              />
            ) : null
          }
        />
      </KeyboardRoom>
      {form.joinDialog}
      <View style={styles.bottom} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  title: { ...textStyles.title, marginVertical: scaleSizeW(24), textAlign: 'center' },
  hint: { ...textStyles.note, marginVertical: scaleSizeW(18), textAlign: 'center' },
  list: { flex: 1 },
  content: { paddingBottom: scaleSizeW(30) },
  bottom: { height: BOTTOM_PADDING },
});
