import { isList, type List } from 'immutable';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { keepFocus } from '@/ui/controls/keepFocus';
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import { colors } from '@/ui/theme/theme';
import { formRow } from './formRow';
import { type HistoryEntry, HistoryMenu } from './HistoryMenu';

export interface LoginInputHandle {
  /** The text field itself, to focus or blur it. */
  getPwdInput(): TextFieldHandle | null;
}

export interface LoginInputProps {
  ref?: Ref<LoginInputHandle>;
  /** Stands before the field. */
  keyText?: string;
  /** For the text field; they win over the widget's own, a `value` included. */
  inputProps?: TextFieldProps;
  /** Edits in which it isn't found are refused. */
  regText?: RegExp | string;
  onChangeText?: (text: string) => void;
  showClear?: boolean;
  showHistoryMenu?: boolean;
  /** Earlier entries, newest first; the newest is filled in when the form opens. */
  historyList?: List<HistoryEntry> | readonly HistoryEntry[];
  removeNumber?: (id: string) => void;
  styleContainer?: StyleProp<ViewStyle>;
  /** Stands after the field. */
  children?: ReactNode;
}

const none: readonly HistoryEntry[] = [];

/** A labelled text field, with a menu of what was entered before. */
export function LoginInput(props: LoginInputProps) {
  const { keyText = '', inputProps, regText, showClear = false, showHistoryMenu = false } = props;
  const { historyList = none, removeNumber, styleContainer, children } = props;
  const [text, setText] = useState('');
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [hasFocus, setFocus] = useState(false);
  const field = useRef<TextFieldHandle>(null);
  const row = useRef<View>(null);
  useImperativeHandle(props.ref, () => ({ getPwdInput: () => field.current }));

  const change = (next: string) => {
    if (regText && next.search(regText) < 0) return;
    props.onChangeText?.(next);
    setText(next);
  };

  const history = showHistoryMenu ? (isList(historyList) ? historyList.toArray() : historyList) : none;
  useMount(() => {
    if (history[0]) change(history[0].id);
  });

  const shown = inputProps?.value ?? text;
  return (
    <View ref={row} style={[formRow.row, hasFocus && formRow.focused, styleContainer]}>
      {keyText ? <Text style={formRow.label}>{tranlationText(keyText)}</Text> : null}
      <TextField
        ref={field}
        underlineColorAndroid="transparent"
        placeholderTextColor={colors.quiet}
        selectionColor={colors.main}
        value={text}
        onChangeText={change}
        {...inputProps}
        onFocus={(event) => {
          setFocus(true);
          inputProps?.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocus(false);
          inputProps?.onBlur?.(event);
        }}
        style={[formRow.field, inputProps?.style]}
      />
      {showClear && shown ? (
        <Pressable
          {...keepFocus}
          accessibilityRole="button"
          accessibilityLabel={tranlationText('清除')}
          hitSlop={8}
          onPress={() => change('')}
          style={styles.button}
        >
          <Image source={require('@assets/img/close.png')} style={styles.icon} />
        </Pressable>
      ) : null}
      {history.length > 0 ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={tranlationText('历史记录')}
          hitSlop={8}
          onPress={() => {
            field.current?.blur();
            setMenuOpen(!isMenuOpen);
          }}
          style={styles.button}
        >
          <Image
            source={isMenuOpen ? require('@assets/img/menu_top.png') : require('@assets/img/menu_bottom.png')}
            style={styles.icon}
          />
        </Pressable>
      ) : null}
      {children}
      {isMenuOpen && history.length > 0 ? (
        <HistoryMenu
          anchor={row}
          entries={history}
          onClose={() => setMenuOpen(false)}
          onPick={(id) => {
            setMenuOpen(false);
            change(id);
          }}
          onRemove={(id) => removeNumber?.(id)}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: scaleSizeW(20) },
  icon: { width: scaleSizeW(36), height: scaleSizeW(36) },
});
