import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { isIOS } from '@/core/platform/system';

/**
 * Pads its bottom by as much as the keyboard covers: a window that reaches under Android's bars no longer shrinks
 * for it. It knows only its place in its parent: a parent below the window's top needs `keyboardVerticalOffset`.
 * Without a style it fills the rest of its parent, as around the list below a search field.
 */
export function KeyboardRoom({ style = styles.rest, ...props }: KeyboardAvoidingViewProps) {
  return <KeyboardAvoidingView behavior="padding" style={style} {...props} />;
}

interface FormScrollViewProps extends ScrollViewProps {
  /** How far below the window's top its parent begins, in points. */
  parentTop?: number;
}

/** The scrolling part of a page with fields. On iOS the list itself makes room, and shows the field that has focus. */
export function FormScrollView({ parentTop, ...props }: FormScrollViewProps) {
  return (
    <KeyboardRoom enabled={!isIOS()} keyboardVerticalOffset={parentTop} style={styles.room}>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 }, room: { flexGrow: 1, flexShrink: 1 } });
