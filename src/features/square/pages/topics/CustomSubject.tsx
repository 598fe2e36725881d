/*
 * Lets the user type a topic and hands it on as a custom pick. Each change writes the trimmed text
 * to a ref, which the confirm button reads, so typing does not draw the page again. What a pick
 * leads to is left to useTopicPicker.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { Page } from '@/ui/page/Page';
import { card, colors, textStyles } from '@/ui/theme/theme';
import { type TopicPickerParams, useTopicPicker } from './useTopicPicker';

declare global {
  interface RouteParams {
    CustomSubject: TopicPickerParams;
  }
}

/** A topic of one's own. */
export default function CustomSubject() {
  const { pickTopic } = useTopicPicker();
  // The text field is given no value from here and nothing else shows the text, so a ref is
  // enough.
  const inputSubject = useRef('');
  const confirm = () => {
    // Two spaces trim to nothing and bring the toast, while ' 晚霞 ' is picked as 晚霞. The limit of
    // 30 applies to the text as typed, before trimming.
    if (inputSubject.current) pickTopic({ custom: inputSubject.current });
    else toast('自定义话题内容不能为空');
  };
  return (
    <Page isTinted title="自定义话题" rightText="确定" onPressRight={confirm}>
      <View style={styles.card}>
        <Text style={styles.mark}>#</Text>
        <TextField
          autoFocus
          maxLength={30}
          accessibilityLabel={tranlationText('自定义话题')}
          underlineColorAndroid="transparent"
          onChangeText={(text) => {
            inputSubject.current = text.trim();
          }}
          style={styles.field}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    margin: scaleSizeW(30),
    paddingHorizontal: scaleSizeW(28),
  },
  mark: { ...textStyles.headline, marginRight: scaleSizeW(16), color: colors.main },
  field: {
    ...textStyles.name,
    flex: 1,
    height: scaleSizeW(104),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
