import { type Ref, useEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that draws it
import { type GestureResponderEvent, Platform, TextInput, type TextInputProps } from 'react-native';
import { mayBeComposed, watchCompositionEnd } from '@/core/platform/composition';
import { fitText, samePartsOf } from '@/core/utils/fitText';
import { textOf } from '@/core/utils/values';

/** To focus or blur it. */
export type TextFieldHandle = TextInput;

export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldHandle>;
  /** What the field keeps of a typed or pasted text. Only that counts for `maxLength`, and reaches `onChangeText`. */
  keep?: (typed: string) => string;
}

interface Edit {
  typed: string;
  kept: string;
  /** It may belong to a word that is still being composed. */
  isOpen: boolean;
}

/** On a phone a field's tap is its own. In a browser it would also reach the ground around, which takes the focus away. */
const ownTap = Platform.OS === 'web' && {
  onClick: (event: GestureResponderEvent) => event.stopPropagation(),
};

/** Any field for a text. A word in composition shows as it is typed; what isn't kept of it goes when it is finished. */
export function TextField({ keep, maxLength = Infinity, ...props }: TextFieldProps) {
  const [ownText, setOwnText] = useState(props.defaultValue ?? '');
  // What the service keeps of a user may be no text.
  const text = textOf(props.value ?? ownText);
  const [lastEdit, setLastEdit] = useState<Edit>();
  const [hasSelection, setHasSelection] = useState(false);
  useEffect(() => watchCompositionEnd(() => setLastEdit(undefined)), []);

  const openEdit = lastEdit?.isOpen && lastEdit.kept === text ? lastEdit : undefined;
  // The system's limit refuses a key press without a flicker, but it cuts before anything is filtered, and on a phone
  // also letters that are yet to become a character. So it holds only where there is nothing to cut. A browser cuts
  // the finished word and leaves the caret there, which a text that is set anew would send to the end.
  const isCut = Platform.OS !== 'web' && openEdit !== undefined;
  const isFull = text.length >= maxLength && !isCut && !hasSelection;
  return (
    <TextInput
      {...ownTap}
      {...props}
      defaultValue={undefined}
      value={openEdit?.typed ?? text}
      maxLength={isFull ? text.length : undefined}
      onChangeText={(typed) => {
        const changed = keep ? keep(typed) : typed;
        const kept = fitText(text, changed, maxLength);
        // A phone's guess is only for words that the field would keep: a line break, or a letter among digits, goes at once.
        const isOpen = mayBeComposed(changed === typed ? upToEdit(text, typed) : '');
        setLastEdit({ typed, kept, isOpen });
        setOwnText(kept);
        props.onChangeText?.(kept);
      }}
      onSelectionChange={(event) => {
        const { start, end } = event.nativeEvent.selection;
        setHasSelection(start !== end);
        props.onSelectionChange?.(event);
      }}
      onBlur={(event) => {
        setLastEdit(undefined);
        props.onBlur?.(event);
      }}
    />
  );
}

/** The changed text as far as its last difference. */
const upToEdit = (before: string, changed: string): string =>
  changed.slice(0, changed.length - samePartsOf(before, changed).end);
