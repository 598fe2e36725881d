/*
 * Draws the number field with a clear button, and the search button beside it. The text belongs to
 * the caller: it comes in as `text` and changes only when the caller acts on `onChange` or
 * `onClear`. The keyboard's search key and the button both lead to `onSearch`.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { keepFocus } from '@/ui/controls/keepFocus';
import { PillButton } from '@/ui/controls/PillButton';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';

interface SearchFieldProps {
  /**
   * Reaches the inner text field, so that the owner can give it focus.
   */
  ref: Ref<TextFieldHandle>;
  text: string;
  placeholder: string;
  onChange: (text: string) => void;
  /**
   * Called instead of `onChange('')`, so the caller has to empty `text` itself.
   */
  onClear: () => void;
  /**
   * Also called when the text is empty; nothing is checked here.
   */
  onSearch: () => void;
}

/** Takes digits only; a text with anything else in it is refused whole. */
export function SearchField({ ref, text, placeholder, onChange, onClear, onSearch }: SearchFieldProps) {
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Text accessible={false} style={styles.glyph}>
          {iconGlyphs.search}
        </Text>
        <TextField
          ref={ref}
          testID="search-number"
          value={text}
          onChangeText={(next) => {
            // The star lets the empty string pass, so the last digit can be deleted. With `text`
            // at "12", typing a letter gives "12a", which is dropped, and `text` stays "12". A
            // pasted "1 2" is refused for its space.
            if (/^[0-9]*$/.test(next)) onChange(next);
          }}
          onSubmitEditing={onSearch}
          keyboardType="numeric"
          inputMode="numeric"
          returnKeyType="search"
          placeholder={tranlationText(placeholder)}
          placeholderTextColor={colors.quiet}
          underlineColorAndroid="transparent"
          style={styles.field}
        />
        {text ? (
          <GlyphButton
            {...keepFocus}
            glyph={iconGlyphs.clear}
            label="清空"
            size={32}
            color="#B0A9D9"
            testID="search-clear"
            hitSlop={scaleSizeW(20)}
            onPress={onClear}
          />
        ) : null}
      </View>
      <PillButton testID="search-button" size="medium" text="搜索" style={styles.button} onPress={onSearch} />
    </View>
  );
}

/**
 * Shared by the box, the field and the button, which keeps them level.
 */
const HEIGHT = scaleSizeW(76);

/**
 * `minWidth: 0` lets the field shrink in browsers, where a flex item otherwise keeps its content's
 * width and could push the clear button out. `padding: 0` removes the inner padding that Android
 * gives text fields, which would take space from the fixed height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSizeW(16), paddingHorizontal: scaleSizeW(30) },
  box: {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(32), color: '#B0A9D9' },
  field: {
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    padding: 0,
    fontSize: setSpText(28),
    color: colors.strong,
    // Browsers frame a field that has focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  button: { width: scaleSizeW(130), height: HEIGHT },
});
