/*
 * Draws one form row in one of four kinds: a text input, a pressable label with an optional icon,
 * a switch, or a custom component. LineInputItem supplies the frame, the title and the translated
 * placeholder, and passes the remaining props to `content`, which narrows them by `itemType`. The
 * row keeps no value of its own: the parent passes it in and hears of changes through the
 * callbacks.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { TextField, type TextFieldProps } from '@/ui/controls/TextField';
import { colors, textStyles } from '@/ui/theme/theme';

interface Label {
  itemType: 'label';
  value?: string;
  onPress: () => void;
  rightIcon?: string;
  /** Tells a screen reader what the glyph does. */
  rightLabel?: string;
  rightIconStyle?: StyleProp<TextStyle>;
  /**
   * Has an effect only together with `rightIcon`, since the button is not drawn without a glyph.
   */
  onPressRight?: () => void;
}

/**
 * The tag is optional for the input alone, so a row without `itemType` is a text input and falls
 * to the `default` branch below.
 */
type Kind =
  | ({ itemType?: 'input' } & TextFieldProps)
  | Label
  | { itemType: 'switch'; switchValue: boolean; switchTitle?: string; onPress: (isOn: boolean) => void }
  | { itemType: 'custom'; value?: string; rightComponent: ReactNode };

/** Titles and the placeholder are Chinese source texts. */
type LineInputItemProps = Kind & {
  placeholder?: string;
  title?: string;
  /** Marks the title as required. */
  star?: boolean;
  constainr?: StyleProp<ViewStyle>;
};

/** A row of the publishing form. */
export function LineInputItem({ title, star, constainr, placeholder = '', ...kind }: LineInputItemProps) {
  // The `in` check narrows the union to the kind that has `multiline` before reading it.
  // `constainr` comes last in the style list, so a caller can override the row's height, margin or
  // borders.
  return (
    <View style={[styles.row, 'multiline' in kind && kind.multiline && styles.column, constainr]}>
      {title ? (
        <Text style={textStyles.body}>
          {tranlationText(title)}
          {star && <Text style={styles.star}>*</Text>}:
        </Text>
      ) : null}
      {content(kind, tranlationText(placeholder))}
    </View>
  );
}

function content(kind: Kind, placeholder: string): ReactNode {
  // `||` treats an empty string like a missing value, so a date passed as '' shows the placeholder
  // in the hint colour.
  const text = (value?: string) => (
    <Text style={[textStyles.body, !value && styles.hint]}>{value || placeholder}</Text>
  );
  switch (kind.itemType) {
    // The text and the glyph are separate buttons side by side, so pressing the icon that removes
    // a time does not also open its date picker.
    case 'label':
      return (
        <>
          <Pressable role="button" onPress={kind.onPress} style={styles.fill}>
            {text(kind.value)}
          </Pressable>
          {kind.rightIcon ? (
            <Pressable
              role="button"
              aria-label={tranlationText(kind.rightLabel ?? '')}
              onPress={kind.onPressRight}
              style={styles.right}
            >
              <Text style={[styles.glyph, kind.rightIconStyle]}>{kind.rightIcon}</Text>
            </Pressable>
          ) : null}
        </>
      );
    // The placeholder is passed as the value here, so it appears in the normal text colour, not as
    // a hint. It also names the switch for a screen reader.
    case 'switch':
      return (
        <>
          <View style={styles.fill}>{text(placeholder)}</View>
          <Text style={styles.switchTitle}>{tranlationText(kind.switchTitle ?? '')}</Text>
          <AppSwitch aria-label={placeholder} value={kind.switchValue} onValueChange={kind.onPress} />
        </>
      );
    case 'custom':
      return (
        <>
          <View style={styles.fill}>{text(kind.value)}</View>
          {kind.rightComponent}
        </>
      );
    default: {
      // `itemType` is taken out so that it does not reach TextField, and `style` so that it can be
      // merged last and win over the row's own styles.
      const { itemType: _, style, ...field } = kind;
      return (
        <TextField
          {...field}
          placeholder={placeholder}
          placeholderTextColor={colors.quiet}
          underlineColorAndroid="transparent"
          style={[styles.field, field.multiline && styles.lines, style]}
        />
      );
    }
  }
}

/**
 * Each row has a border above and below; the negative top margin lays adjoining rows over each
 * other by one hairline, or the line between them would be double.
 */
const styles = StyleSheet.create({
  row: {
    height: scaleSizeW(90),
    marginTop: -StyleSheet.hairlineWidth,
    paddingHorizontal: scaleSizeW(20),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  column: { height: scaleSizeW(isIOS() ? 144 : 180), flexDirection: 'column' },
  star: { color: colors.danger },
  hint: { color: colors.quiet },
  fill: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  right: {
    minWidth: scaleSizeW(100),
    alignSelf: 'stretch',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(38), color: colors.quiet },
  switchTitle: { ...textStyles.note, marginRight: scaleSizeW(16) },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    padding: 0,
    fontSize: setSpText(28),
    color: colors.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: { marginTop: scaleSizeW(20), textAlignVertical: 'top' },
});
