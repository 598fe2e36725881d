import { StyleSheet, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { LineItem } from '@/ui/list/LineItem';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';
import { getWordList } from '../state/wordActions';

declare global {
  interface RouteParams {
    WordTypes: undefined;
  }
}

const onClick = (type: string) => () => onPress(() => push('WordUpload', { type }));

/** The two games that words can be proposed for. It loads their categories for the form. */
export default function WordTypes() {
  const dispatch = useAppDispatch();
  useMount(() => {
    dispatch(getWordList({ type: 'undercover' }));
    dispatch(getWordList({ type: 'draw' }));
  });
  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('词库类型')} />
      <LineItem
        title={tranlationText('谁是卧底-词库')}
        leftIcon=""
        style={styles.row}
        onPress={onClick(Constant.WORDS_UNDERCOVER)}
      />
      <LineItem
        title={tranlationText('你画我猜-词库')}
        leftIcon=""
        style={styles.row}
        onPress={onClick(Constant.WORDS_DRAW)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  row: { paddingLeft: scaleSizeW(41) },
});
