import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';

export const loadMoreStates = { hide: 0, loading: 1, noMore: 2, tip: 3, error: 4 } as const;
export type LoadMoreState = (typeof loadMoreStates)[keyof typeof loadMoreStates];

interface LoadMoreProps {
  state?: LoadMoreState;
  /** A tap in the states `tip` and `error`; the owner answers with `loading`. */
  onRetry?: () => void;
  /** The loading text goes without its three dots. */
  loadAnim?: boolean;
}

const texts = {
  [loadMoreStates.loading]: '正在加载更多',
  [loadMoreStates.noMore]: '没有更多了',
  [loadMoreStates.tip]: '点击加载更多',
  [loadMoreStates.error]: '加载失败',
};

/** The end of a list of the feed: loading, complete, or waiting for a tap after a failure. */
export function LoadMore({ state = loadMoreStates.hide, onRetry, loadAnim = false }: LoadMoreProps) {
  if (state === loadMoreStates.hide) return null;
  const isLoading = state === loadMoreStates.loading;
  const canRetry = state === loadMoreStates.tip || state === loadMoreStates.error;
  return (
    <Pressable
      accessibilityRole={canRetry ? 'button' : undefined}
      disabled={!canRetry}
      onPress={() => onRetry?.()}
      style={styles.row}
    >
      {isLoading ? <ActivityIndicator size="small" color={colors.quiet} /> : null}
      <Text style={styles.text}>{tranlationText(texts[state] + (isLoading && !loadAnim ? '...' : ''))}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    width: scaleSizeW(750),
    paddingVertical: scaleSizeW(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { marginHorizontal: scaleSizeW(10), fontSize: setSpText(28), color: colors.quiet },
});
