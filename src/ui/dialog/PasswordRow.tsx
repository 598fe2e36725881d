import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { colors } from '@/ui/theme/theme';
import { DigitsField, type DigitsFieldProps } from './DigitsField';

export interface RoomPassword {
  switchIsOn: boolean;
  /** The digits typed so far; they stay while the switch is off. */
  password: string;
}

const PASSWORD_LENGTH = 4;

export const noPassword: RoomPassword = { switchIsOn: false, password: '' };

/** The password to send: "" while the switch is off, null while digits are missing. */
export function chosenPassword({ switchIsOn, password }: RoomPassword): string | null {
  if (!switchIsOn) return '';
  return password.length === PASSWORD_LENGTH ? password : null;
}

interface PasswordRowProps extends Pick<DigitsFieldProps, 'blurWhenFull' | 'onSubmitEditing'> {
  value: RoomPassword;
  onChange: (value: RoomPassword) => void;
  /** Both texts are translated here. */
  label?: string;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  fieldStyle?: StyleProp<TextStyle>;
}

/** The switch for a new room's password, and its field while the switch is on. */
export function PasswordRow(props: PasswordRowProps) {
  const { value, onChange, label = '设置密码', placeholder = '请输入设置的密码' } = props;
  return (
    <View style={props.style}>
      <View style={styles.row}>
        <Text style={[styles.label, props.labelStyle]}>{tranlationText(label)}</Text>
        <AppSwitch
          accessibilityLabel={tranlationText(label)}
          value={value.switchIsOn}
          onValueChange={(switchIsOn) => onChange({ ...value, switchIsOn })}
        />
      </View>
      {value.switchIsOn ? (
        <DigitsField
          autoFocus
          maxLength={PASSWORD_LENGTH}
          placeholder={tranlationText(placeholder)}
          value={value.password}
          onChangeText={(password) => onChange({ ...value, password })}
          blurWhenFull={props.blurWhenFull}
          onSubmitEditing={props.onSubmitEditing}
          style={props.fieldStyle}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { fontSize: setSpText(28), color: colors.text },
});
