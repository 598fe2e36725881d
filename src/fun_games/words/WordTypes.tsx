/*
 * Offers a row for each of the two word games and opens the upload form for the one tapped. The
 * categories go to the store through dispatched requests, while the form gets just the game's type
 * as a route parameter.
 */
import { StyleSheet, View } from 'react-native';
import { push } from '@/actions/navigation';
import { LineItem } from '@/components/LineItem';
import { PageHeader } from '@/components/PageHeader';
import { colors } from '@/components/theme';
import { Constant } from '@/constants/constant';
import { useMount } from '@/hooks/useMount';
import { useAppDispatch } from '@/store/connect';
import { onPress } from '@/utils/press';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { getWordList } from '../state/wordActions';

declare global {
  interface RouteParams {
    WordTypes: undefined;
  }
}

/**
 * The outer call runs during rendering and returns the row's handler; navigation happens only on a
 * tap, inside the shared `onPress` helper.
 */
const onClick = (type: string) => () => onPress(() => push('WordUpload', { type }));

/** The two games that words can be proposed for. It loads their categories for the form. */
export default function WordTypes() {
  const dispatch = useAppDispatch();
  // Both lists are requested once at mount, before the user has picked a game, so loading can
  // begin ahead of the form.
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
  row: { paddingLeft: scaleSizeW(36) },
});
