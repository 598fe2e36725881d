import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { COLOR_999999, colors } from '@/ui/theme/theme';

export interface LoadingParameters {
  /** The line under the spinner. */
  loadingTitle?: string;
  contentStyle?: StyleProp<ViewStyle>;
  container?: StyleProp<ViewStyle>;
}

export interface LoadingHandle {
  /** Waits for the next `hide` when a box is already up. */
  show: (parameters?: LoadingParameters) => void;
  /** Hides the box, or goes on to the one that waits. */
  hide: () => void;
  isShowing: () => boolean;
}

/** The small progress box that a screen puts over itself while a request or an upload runs. */
export function Loading({ ref, ...props }: LoadingParameters & { ref?: Ref<LoadingHandle> }) {
  const [shown, setShown] = useState<LoadingParameters | null>(null);
  const up = useRef(false);
  const waiting = useRef<(LoadingParameters | undefined)[]>([]);

  const show = (parameters?: LoadingParameters) => {
    if (up.current) {
      waiting.current.push(parameters);
      return;
    }
    up.current = true;
    // Who typed on would lose it when the answer closes the form.
    Keyboard.dismiss();
    setShown(parameters ?? {});
  };
  const hide = () => {
    up.current = false;
    setShown(null);
    // A call without parameters asked for nothing new, so it ends with the box that was up.
    const next = waiting.current.shift();
    if (next) show(next);
  };
  useImperativeHandle(ref, () => ({ show, hide, isShowing: () => up.current }));

  if (!shown) return null;
  const { loadingTitle = tranlationText('操作中...'), contentStyle, container } = { ...props, ...shown };
  return (
    <View style={[styles.overlay, container]}>
      <Pressable accessible={false} style={styles.shield} testID="loading-shield" />
      <View
        style={[styles.box, contentStyle]}
        accessibilityRole="progressbar"
        accessibilityLabel={loadingTitle}
      >
        <ActivityIndicator size="small" color={COLOR_999999} style={styles.spinner} />
        <Text style={styles.title}>{loadingTitle}</Text>
      </View>
    </View>
  );
}

const window: ViewStyle = {
  position: 'absolute',
  left: 0,
  top: 0,
  width: WINDOW_WIDTH,
  height: WINDOW_HEIGHT,
};

const styles = StyleSheet.create({
  overlay: {
    ...window,
    // Above the header's buttons, which would lead out of what is running.
    zIndex: 1001,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  shield: { ...window, zIndex: 1 },
  box: {
    minWidth: 80,
    minHeight: 60,
    paddingHorizontal: 8,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  spinner: { width: 30, height: 30 },
  title: { marginTop: 2, fontSize: 12, color: colors.text },
});
