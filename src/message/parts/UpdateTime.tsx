/*
 * Draws one centred caption from the refresh time kept in friendReducer. It takes no props, so a
 * parent can place it wherever that time should show.
 */
import { StyleSheet, Text } from 'react-native';
import { textStyles } from '@/components/theme';
import { useAppSelector } from '@/store/connect';
import { formatDate } from '@/utils/dateUtils';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

/** When the friends were last refreshed. */
export function UpdateTime() {
  // The time is formatted into the sentence before tranlationText receives it.
  const time = useAppSelector((state) => state.friendReducer.updateTime);
  return (
    <Text style={styles.line}>{tranlationText(`更新于 ${formatDate(time, 'yyyy-MM-dd hh:mm:ss')}`)}</Text>
  );
}

const styles = StyleSheet.create({
  line: { ...textStyles.caption, paddingVertical: scaleSizeW(6), textAlign: 'center' },
});
