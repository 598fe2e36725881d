import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { TextField, type TextFieldHandle, type TextFieldProps } from '@/ui/controls/TextField';
import { colors, textStyles } from '@/ui/theme/theme';

export interface DraftHandle {
  getText(): string;
  setText(text: string): void;
  focus(): void;
  blur(): void;
}

export interface DraftFieldProps extends Pick<TextFieldProps, 'placeholder' | 'autoFocus' | 'style'> {
  ref: Ref<DraftHandle>;
  initialText?: string | null;
  /** A "#" was typed at the end. */
  onHash: () => void;
  /** Sees every change, and answers the text to hold for it. */
  revise?: (typed: string) => string;
}

/** The text of a post. It is kept here, so that a key press draws nothing else again. */
export function DraftField({ ref, initialText, onHash, revise, style, ...field }: DraftFieldProps) {
  const limit = useAppSelector(({ pushMoment }) => pushMoment.feedLimit.post_max);
  const [text, setText] = useState(initialText ?? '');
  const input = useRef<TextFieldHandle>(null);
  useImperativeHandle(ref, () => ({
    getText: () => text,
    setText,
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  const change = (next: string) => {
    if (next.endsWith('#') && next.length > text.length) onHash();
    setText(next);
  };
  return (
    <TextField
      {...field}
      ref={input}
      multiline
      value={text}
      maxLength={limit}
      keep={revise}
      placeholderTextColor={colors.quiet}
      onChangeText={change}
      style={[styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({ field: { ...textStyles.body, textAlignVertical: 'top' } });
