import { ActivityIndicator, type ColorValue, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { COLOR_AAAEBF } from '@/ui/theme/theme';

interface LoadMoreFooterProps {
  isNoMore?: boolean;
  titleColor?: ColorValue;
}

export const NO_MORE_TEXT = '- 没有更多数据了 -';

/** The end of a list that comes page by page. */
export function LoadMoreFooter({ isNoMore = false, titleColor = COLOR_AAAEBF }: LoadMoreFooterProps) {
  return (
    <View style={styles.footer}>
      {isNoMore ? null : <ActivityIndicator size="small" color={COLOR_AAAEBF} />}
      <Text style={[styles.text, { color: titleColor }]}>
        {tranlationText(isNoMore ? NO_MORE_TEXT : '正在加载中...')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
  text: { fontSize: 14, marginLeft: 5, backgroundColor: 'transparent' },
});
