import { type ReactNode, useState } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface CheckBoxProps {
  /** Only where it starts: afterwards the box follows its own presses. */
  isChecked?: boolean;
  /** With this the owner decides what shows; a press only asks for the other state. */
  checked?: boolean;
  onClick: (isChecked: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the row inside; read when the box is made. */
  container?: StyleProp<ViewStyle>;
  /** Views go before the texts of their side. */
  leftTextView?: ReactNode;
  rightTextView?: ReactNode;
  leftText?: string;
  rightText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  checkedImage?: ReactNode;
  unCheckedImage?: ReactNode;
}

const ticked = require('@assets/img/ic_check_box.png');
const unticked = require('@assets/img/ic_check_box_outline_blank.png.png');

export function CheckBox(props: CheckBoxProps) {
  const [ownState, setChecked] = useState(props.isChecked ?? false);
  const isChecked = props.checked ?? ownState;
  const [container] = useState(props.container);

  const press = () => {
    setChecked(!isChecked);
    props.onClick(!isChecked);
  };
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      aria-disabled={props.disabled}
      disabled={props.disabled}
      onPress={press}
      style={props.style}
    >
      <View style={[styles.row, container]}>
        {props.leftTextView ??
          (props.leftText ? <Text style={[styles.text, props.leftTextStyle]}>{props.leftText}</Text> : null)}
        {(isChecked ? props.checkedImage : props.unCheckedImage) ?? (
          <Image source={isChecked ? ticked : unticked} resizeMode="contain" style={styles.box} />
        )}
        {props.rightTextView ??
          (props.rightText ? (
            <Text style={[styles.text, styles.right, props.rightTextStyle]}>{props.rightText}</Text>
          ) : null)}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 65 },
  text: { flex: 1 },
  right: { marginLeft: 10 },
  box: { width: 20, height: 20 },
});
