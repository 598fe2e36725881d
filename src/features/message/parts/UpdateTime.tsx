import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { textStyles } from '@/ui/theme/theme';

/** When the friends were last refreshed. */
export function UpdateTime() {
  const time = useAppSelector((state) => state.friendReducer.updateTime);
  return (
    <Text style={styles.line}>{tranlationText(`更新于 ${formatDate(time, 'yyyy-MM-dd hh:mm:ss')}`)}</Text>
  );
}

const styles = StyleSheet.create({
  line: { ...textStyles.caption, paddingVertical: scaleSizeW(6), textAlign: 'center' },
});
