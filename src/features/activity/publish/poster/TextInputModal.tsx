/*
 * Edits one box of the poster: its text in a field, its letter size with a slider and its colour
 * with swatches. Nothing is stored here but the time of the last touch on the styling panel; each
 * change goes to the parent at once and comes back through `box` and `value`. Losing the focus
 * normally closes the dialog, and that time tells a real end of typing from a touch on the panel.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { isWithin } from '@/core/utils/isWithin';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { Slider } from '@/ui/controls/Slider';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { colors, NORMAL_COLOR_ARRAY, radii, textStyles } from '@/ui/theme/theme';
import type { ActivityInput } from './ActivityInput';

interface TextInputModalProps {
  visible: boolean;
  /**
   * Gives the style, the keyboard and the placeholder. The text comes apart from it in `value`,
   * since it may belong to the form.
   */
  box: ActivityInput;
  value: string;
  /**
   * Left undefined for boxes whose text has no limit.
   */
  maxLength?: number;
  onChangeText: (text: string) => void;
  /**
   * The index of the swatch in `NORMAL_COLOR_ARRAY`, where 0 is a valid choice.
   */
  onPressColor: (colorIndex: number) => void;
  /**
   * Gets whole numbers from 6 to 40, the range of the slider.
   */
  fontSizeChange: (fontSize: number) => void;
  onClose: () => void;
}

/** In a browser the slider and the swatches take the focus, this soon after they are touched. */
const FOCUS_DELAY = 300;

/** The text of a poster's box, with its size and colour. It closes with the keyboard. */
export function TextInputModal(props: TextInputModalProps) {
  const { box, onClose } = props;
  const { colorIndex, fontSize, keyboardType } = box;
  const field = useRef<TextFieldHandle>(null);
  // A ref, because the time must be readable at the very next blur and needs no render. It starts
  // at 0, so a blur without any styling before it closes the dialog.
  const styledAt = useRef(0);
  // Runs at the start and at the end of a touch, so a long pull on the slider counts from its end.
  // A blur 100 ms after a touch keeps the dialog open, one after 500 ms closes it. The answer
  // `false` leaves the touch to the slider or swatch under it; `true` would take it away from
  // them.
  const noteStyling = () => {
    styledAt.current = Date.now();
    return false;
  };
  // In a number box the return key submits and closes, while in the others it starts a new line.
  const isNumber = keyboardType === 'number-pad';
  // The field takes the focus only once the dialog has finished opening. `onAnimationEnd` also
  // reports the end of closing, which `shown` rules out.
  return (
    <KeyboardDialog
      visible={props.visible}
      maskClosable
      onClose={onClose}
      onAnimationEnd={(shown) => shown && field.current?.focus()}
      wrapStyle={styles.dim}
    >
      <View onStartShouldSetResponderCapture={noteStyling} onTouchEnd={noteStyling} style={styles.styling}>
        <View style={styles.row}>
          <Text style={textStyles.body}>{tranlationText('字体大小')}</Text>
          <Slider
            width={scaleSizeW(420)}
            minimumValue={6}
            maximumValue={40}
            step={1}
            value={fontSize}
            onValueChange={props.fontSizeChange}
            accessibilityLabel={tranlationText('字体大小')}
          />
          <Text style={styles.size}>{fontSize}</Text>
        </View>
        <View style={styles.row}>
          {NORMAL_COLOR_ARRAY.map((backgroundColor, index) => (
            <Pressable
              key={backgroundColor}
              role="radio"
              aria-label={backgroundColor}
              aria-checked={index === colorIndex}
              hitSlop={10}
              onPress={() => props.onPressColor(index)}
              style={[styles.swatch, { backgroundColor }, index === colorIndex && styles.chosen]}
            />
          ))}
        </View>
        {isIOS() && (
          <Text style={textStyles.note}>{tranlationText('字体大小和颜色修改，在海报上实时生效')}</Text>
        )}
      </View>
      <TextField
        ref={field}
        testID="poster-text"
        multiline
        value={props.value}
        maxLength={props.maxLength}
        placeholder={tranlationText(box.placeholder)}
        placeholderTextColor={colors.quiet}
        keyboardType={keyboardType}
        returnKeyType="default"
        submitBehavior={isNumber ? 'submit' : 'newline'}
        onChangeText={props.onChangeText}
        onSubmitEditing={isNumber ? onClose : undefined}
        onBlur={() => !isWithin(FOCUS_DELAY, styledAt.current) && onClose()}
        style={[styles.field, { color: NORMAL_COLOR_ARRAY[colorIndex], fontSize }]}
      />
    </KeyboardDialog>
  );
}

/**
 * Shared by the panel and the field, so that their edges line up.
 */
const WIDTH = WINDOW_WIDTH - scaleSizeW(40);

/**
 * The field has a fixed height, so a longer text or larger letters scroll inside it instead of
 * pushing the panel away.
 */
const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  styling: {
    width: WIDTH,
    marginBottom: scaleSizeW(16),
    padding: scaleSizeW(28),
    gap: scaleSizeW(20),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  size: { ...textStyles.body, width: scaleSizeW(44), textAlign: 'right', fontWeight: '700' },
  swatch: { width: scaleSizeW(50), height: scaleSizeW(50), borderRadius: radii.round },
  chosen: { borderWidth: 3, borderColor: '#d1d2d4' },
  field: {
    position: 'relative',
    width: WIDTH,
    height: scaleSizeW(300),
    marginBottom: scaleSizeW(180),
    padding: scaleSizeW(20),
    borderWidth: 1,
    borderColor: '#999',
    borderRadius: scaleSizeW(20),
    backgroundColor: '#e2e2e2',
    textAlignVertical: 'top',
    // White, the first colour, can't be read on this grey without it.
    textShadowColor: 'rgba(0, 0, 0, 0.7)',
    textShadowRadius: 2,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
