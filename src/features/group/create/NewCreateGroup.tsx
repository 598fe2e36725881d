import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { TextField, type TextFieldProps } from '@/ui/controls/TextField';
import { useTexts } from '@/ui/hooks/useTexts';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { radii, textStyles } from '@/ui/theme/theme';
import { CreateButton } from '../parts/CreateButton';
import { NightPage, night } from '../parts/NightPage';
import { IconPicker } from './IconPicker';
import { useFounding } from './useFounding';

declare global {
  interface RouteParams {
    /** The conditions that the user has agreed to; the form doesn't show them again. */
    CreateGroup: { message?: string } | undefined;
  }
}

/** The form with which a user founds a family. */
export default function NewCreateGroup() {
  const [texts, keep] = useTexts({ groupName: '', groupShortName: '', groupDes: '' });
  const [headeImage, setHeadeImage] = useState('');
  const found = useFounding();

  const send = () => {
    Keyboard.dismiss();
    found({ ...texts, headeImage });
  };
  return (
    <NightPage title="创建家族">
      <FormScrollView contentContainerStyle={styles.form}>
        <IconPicker path={headeImage} onPick={setHeadeImage} />
        <View style={[styles.box, styles.row]}>
          <Text style={styles.label}>{tranlationText('家族名称')}</Text>
          <Input placeholder="请输入2-16个字符" onChangeText={keep('groupName')} style={styles.line} />
        </View>
        <View style={[styles.box, styles.row]}>
          <Text style={styles.label}>{tranlationText('家族简称')}</Text>
          <Input placeholder="请输入2个汉字" onChangeText={keep('groupShortName')} style={styles.line} />
        </View>
        <Text style={[styles.label, styles.heading]}>{tranlationText('家族介绍')}</Text>
        <Input
          multiline
          maxLength={200}
          placeholder="家族最多输入200个字符"
          onChangeText={keep('groupDes')}
          style={[styles.box, styles.description]}
        />
        <CreateButton onPress={send} style={styles.create} />
      </FormScrollView>
    </NightPage>
  );
}

function Input({ placeholder, style, ...input }: TextFieldProps) {
  return (
    <TextField
      {...input}
      placeholder={tranlationText(placeholder)}
      placeholderTextColor={night.faint}
      underlineColorAndroid="transparent"
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  form: {
    flexGrow: 1,
    alignItems: 'center',
    gap: scaleSizeW(20),
    paddingBottom: scaleSizeW(40) + BOTTOM_PADDING,
  },
  box: {
    width: scaleSizeW(690),
    paddingHorizontal: scaleSizeW(28),
    borderRadius: radii.card,
    backgroundColor: night.field,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(24) },
  label: { ...textStyles.name, color: night.text },
  heading: { width: scaleSizeW(634), marginTop: scaleSizeW(16) },
  input: { fontSize: setSpText(28), color: night.text, outlineStyle: 'solid', outlineWidth: 0 },
  line: { flex: 1, minWidth: 0, height: scaleSizeW(100), padding: 0, textAlign: 'right' },
  description: { height: scaleSizeW(240), paddingVertical: scaleSizeW(24), textAlignVertical: 'top' },
  create: { width: scaleSizeW(600), height: scaleSizeW(88), marginTop: scaleSizeW(50) },
});
