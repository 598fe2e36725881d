import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ClearTextInput, type ClearTextInputHandle } from '@/ui/controls/ClearTextInput';
import { colors, textStyles } from '@/ui/theme/theme';

export const title = '搜索输入框';

export const examples = {
  带建议: function Search() {
    const field = useRef<ClearTextInputHandle>(null);
    const [text, setText] = useState('');
    return (
      <>
        <ClearTextInput
          ref={field}
          placeholder="搜索话题"
          placeholderTextColor={colors.quiet}
          onChangeText={setText}
          containerStyle={styles.field}
        />
        <Text style={[textStyles.note, styles.line]}>{`正在搜索：${text}`}</Text>
        <Text style={[textStyles.body, styles.line]} onPress={() => field.current?.setValue('今天吃什么')}>
          # 今天吃什么
        </Text>
      </>
    );
  },
};

const styles = StyleSheet.create({
  field: { height: 40, borderRadius: 20, paddingLeft: 16, backgroundColor: colors.soft },
  line: { marginTop: 12 },
});
