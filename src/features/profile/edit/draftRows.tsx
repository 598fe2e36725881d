import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { colors } from '@/ui/theme/theme';
import { withoutLineBreaks } from '../parts/withoutLineBreaks';
import { EditRow, valueStyle } from './EditRow';
import type { DraftProps } from './useProfileDraft';

/** The properties of a field that holds one text of the draft, on one line. */
function useDraftField(field: 'name' | 'signature', { initial, onChange }: DraftProps) {
  const ref = useRef<TextFieldHandle>(null);
  const [value, setValue] = useState(initial[field]);
  const onChangeText = (text: string) => {
    setValue(text);
    onChange({ [field]: text });
  };
  return { ref, value, keep: withoutLineBreaks, onChangeText, placeholderTextColor: colors.quiet };
}

export function NameRow(props: DraftProps) {
  const field = useDraftField('name', props);
  return (
    <EditRow title="昵称" isInput onTap={() => field.ref.current?.focus()}>
      <TextField
        {...field}
        maxLength={20}
        placeholder={tranlationText('请输入昵称')}
        style={[styles.field, styles.name]}
      />
    </EditRow>
  );
}

export function SignatureRow(props: DraftProps) {
  const field = useDraftField('signature', props);
  return (
    <EditRow title="个性签名" isInput gap={30} onTap={() => field.ref.current?.focus()}>
      <TextField
        {...field}
        multiline
        maxLength={200}
        placeholder={tranlationText('写一段个性签名，释放你的个性...')}
        style={[styles.field, styles.signature]}
      />
    </EditRow>
  );
}

export function GenderRow({ initial, onChange }: DraftProps) {
  const [gender, setGender] = useState(initial.gender);
  const [genderModalVisible, setSheetShown] = useState(false);
  const choose = (index: number) => {
    setGender(index + 1);
    onChange({ gender: index + 1 });
    setSheetShown(false);
  };
  return (
    <>
      <EditRow title="性别" value={gender === 1 ? '男' : '女'} onTap={() => setSheetShown(true)} />
      <OptionModalView
        visible={genderModalVisible}
        optionArray={[tranlationText('男'), tranlationText('女')]}
        selectItemFunc={choose}
        onClose={() => setSheetShown(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { ...valueStyle, flex: 1, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  name: { textAlign: 'right' },
  signature: { marginVertical: scaleSizeW(30), lineHeight: setSpText(40) },
});
