/*
 * Slides the search sheet up from the bottom edge and down again. `visible` belongs to the caller,
 * whereas `exists` is local and outlasts it by the closing animation, so that the sheet is still
 * mounted while it leaves. An action that has to wait for the end of closing is kept in
 * `afterClosing`. The sheet's height follows the measured container and the last known keyboard
 * height.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, BackHandler, Easing, Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { coverLastTap } from '@/core/utils/taps';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { SearchSheet } from './SearchSheet';

interface AppSearchModalProps {
  visible: boolean;
  onClose: () => void;
  /** There are numbers below the field that have to stay in view above the keyboard. */
  hasHistory: boolean;
}

const DURATION = 200;
const FOCUS_DELAY = 100;
/** Least part of the sheet above the keyboard. */
const IN_VIEW = scaleSizeW(440);

/** A sheet from the bottom edge. What was typed and found goes with it. */
export function AppSearchModal({ visible, onClose, hasHistory }: AppSearchModalProps) {
  const [height, setHeight] = useState(WINDOW_HEIGHT);
  const keyboardHeight = useKeyboardHeight();
  const [exists, setExists] = useState(visible);
  // Set during render, so React renders again at once and the opening isn't delayed by an empty
  // pass. `!exists` keeps this from looping.
  if (visible && !exists) setExists(true);

  // 0 is fully up and 1 is below the edge: in a container 800 high, 0.5 shifts the panel down by
  // 400.
  const position = useRef(new Animated.Value(1)).current;
  const field = useRef<TextFieldHandle>(null);
  const afterClosing = useRef<() => void>(undefined);
  // Holds the newest `onClose`, so the back button's listener needn't be replaced whenever the
  // caller passes a new function.
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    if (!exists) return;
    // Reopening drops an action left by a closing that was cut short; it would otherwise run after
    // the next one.
    if (visible) afterClosing.current = undefined;
    coverLastTap();
    let focusTimer: ReturnType<typeof setTimeout>;
    Animated.timing(position, {
      toValue: visible ? 0 : 1,
      duration: DURATION,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start(({ finished }) => {
      // A new animation on the same value stops the running one with `finished` false. Without
      // this check, reopening during the closing would still unmount the sheet.
      if (!finished) return;
      if (visible) {
        focusTimer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
        return;
      }
      setExists(false);
      afterClosing.current?.();
      afterClosing.current = undefined;
    });
    // Closing within the focus delay must not focus the field of a sheet on its way out.
    return () => clearTimeout(focusTimer);
  }, [visible, exists, position]);

  useEffect(() => {
    if (!visible) return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current();
      // Keeps the system from handling the back button as well.
      return true;
    });
    return () => back.remove();
  }, [visible]);

  if (!exists) return null;
  // In a container 800 high the sheet is 520. A keyboard of 300 leaves 220 of it in view; were
  // `IN_VIEW` 240, the sheet would grow to 540.
  const usualHeight = height * 0.65;
  const isTooLow = hasHistory && usualHeight - keyboardHeight < IN_VIEW;
  const sheetHeight = isTooLow ? keyboardHeight + IN_VIEW : usualHeight;
  return (
    <View
      pointerEvents={visible ? 'box-none' : 'none'}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.panel,
          {
            transform: [
              { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
            ],
          },
        ]}
      >
        <Pressable
          testID="search-outside"
          accessible={false}
          style={styles.outside}
          onPress={() => {
            Keyboard.dismiss();
            onClose();
          }}
        />
        <Pressable accessible={false} onPress={Keyboard.dismiss}>
          <SearchSheet
            field={field}
            isOpen={visible}
            leave={(then) => {
              // Stored before `onClose`, and run only if that call leads to `visible` turning
              // false.
              afterClosing.current = then;
              onClose();
            }}
            top={height - sheetHeight}
            style={[styles.sheet, { height: sheetHeight }]}
          />
        </Pressable>
      </Animated.View>
    </View>
  );
}

/** The height of the keyboard when it was last shown. */
function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  // Hiding the keyboard doesn't reset the height, so the sheet doesn't shrink back at that moment.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    return () => subscription.remove();
  }, []);
  return height;
}

const styles = StyleSheet.create({
  panel: { justifyContent: 'flex-end' },
  outside: { flex: 1 },
  sheet: {
    width: scaleSizeW(750),
    borderRadius: scaleSizeW(40),
    boxShadow: '0px -8px 40px rgba(74, 63, 158, 0.25)',
  },
});
