import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/ui/controls/TextField';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { GREY_COLOR_7 } from '@/ui/theme/theme';
import { keepFocus } from './keepFocus';
import { testIds, testProps } from './testIds';

export interface ClearTextInputHandle {
  /** Puts a suggestion into the field and closes the keyboard. */
  setValue(text: string): void;
  blur(): void;
  clearFunc(): void;
}

/** Everything that the field takes, too; its handlers given here replace the widget's own. */
export interface ClearTextInputProps extends Omit<TextFieldProps, 'ref'> {
  ref?: Ref<ClearTextInputHandle>;
  focusFunc?: (hasFocus: boolean) => void;
  /** After the keyboard's search key. */
  keyboardReturn?: () => void;
  /** Of the clear glyph. */
  fontSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A search field with a clear button, which is there while the field has focus. */
export function ClearTextInput(props: ClearTextInputProps) {
  const { ref, focusFunc, keyboardReturn, fontSize = setSpText(30), containerStyle, ...fieldProps } = props;
  const { onChangeText } = fieldProps;
  const [hasFocus, setFocus] = useState(false);
  const [text, setText] = useState(fieldProps.defaultValue ?? '');
  const field = useRef<TextFieldHandle>(null);
  /** What the screen was told last. */
  const reported = useRef(text);

  const report = (next: string) => {
    if (next === reported.current) return;
    reported.current = next;
    onChangeText?.(next);
  };
  const clearFunc = () => {
    report('');
    setText('');
    // Also ends a word that is still being composed, which a new value leaves alone.
    field.current?.clear();
  };

  useImperativeHandle(ref, () => ({
    setValue(next) {
      setText(next);
      report(next);
      field.current?.blur();
    },
    blur: () => field.current?.blur(),
    clearFunc,
  }));

  const changeFocus = (next: boolean) => {
    focusFunc?.(next);
    setFocus(next);
  };
  return (
    <View style={[styles.row, containerStyle]}>
      <TextField
        {...testProps(testIds.ID_TEXTINPUT_CUSTOM)}
        placeholder={tranlationText('请输入关键字')}
        underlineColorAndroid="transparent"
        returnKeyType="search"
        onFocus={() => changeFocus(true)}
        onBlur={() => changeFocus(false)}
        onSubmitEditing={() => {
          field.current?.blur();
          keyboardReturn?.();
        }}
        value={text}
        {...fieldProps}
        ref={field}
        defaultValue={undefined}
        onChangeText={(next) => {
          setText(next);
          reported.current = next;
          onChangeText?.(next);
        }}
        style={[styles.field, fieldProps.style]}
      />
      <Pressable
        {...testProps(testIds.ID_BUTTON_CLEAR_TEXTINPUT_CUSTOM)}
        // Without the focus the button would be gone before the press counts.
        {...keepFocus}
        accessibilityRole="button"
        disabled={!hasFocus}
        hitSlop={10}
        onPress={clearFunc}
        style={[styles.clear, { height: fontSize + scaleSizeW(32) }]}
      >
        <Text
          style={[
            styles.glyph,
            { fontSize, height: fontSize + scaleSizeW(2), color: hasFocus ? GREY_COLOR_7 : 'transparent' },
          ]}
        >
          {iconGlyphs.remove}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  field: {
    flex: 1,
    padding: 0,
    fontSize: setSpText(28),
    borderBottomColor: 'transparent',
    color: '#000',
    // Browsers frame a field that has focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { justifyContent: 'center' },
  glyph: { fontFamily: 'iconfont', fontWeight: 'normal', marginRight: scaleSizeW(20) },
});
