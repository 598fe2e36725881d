import { useEffect, useRef } from 'react';
import { Animated, BackHandler, Easing, StyleSheet } from 'react-native';
import { USE_NATIVE_DRIVER, WINDOW_HEIGHT, WINDOW_WIDTH, webPageEnd } from '@/core/utils/sizes';
import type { SignedInUser } from '@/socialData/serverUser';
import { EmbeddedHtmlView, type EmbeddedHtmlViewHandle } from '@/ui/webPage/EmbeddedHtmlView';
import type { OpenScreen } from '@/ui/webPage/pageActions';

interface MaskTaskDialogProps {
  visible?: boolean;
  /** In full, or a path on the API server. */
  url: string;
  /** Handed to the page's view, which adds it to no address. */
  step?: number;
  /** Gets the button status that the page closes with. */
  onClose: (buttonStatus?: unknown) => void;
  navigate: OpenScreen;
  userInfo?: SignedInUser | null;
}

const DURATION = 200;
const BELOW = WINDOW_HEIGHT;

/**
 * A web page that slides over the app and draws the dialog itself. It stays loaded while it is hidden, and is told
 * to refresh when it comes back.
 */
export function MaskTaskDialog(props: MaskTaskDialogProps) {
  const { visible = false, url, step = 0, onClose, navigate, userInfo } = props;
  const position = useRef(new Animated.Value(BELOW)).current;
  const page = useRef<EmbeddedHtmlViewHandle>(null);
  const wasShown = useRef(false);
  const latestClose = useRef(onClose);
  latestClose.current = onClose;

  useEffect(() => {
    if (!visible && !wasShown.current) return;
    const isReturn = visible && wasShown.current;
    wasShown.current = true;
    Animated.timing(position, {
      toValue: visible ? 0 : BELOW,
      duration: DURATION,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start(({ finished }) => {
      if (finished && isReturn) page.current?.postMessage({ action: 'refresh' });
    });
  }, [visible, position]);

  useEffect(() => {
    if (!visible) return;
    // Put off, not done with: the entry button stays.
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      latestClose.current(true);
      return true;
    });
    return () => back.remove();
  }, [visible]);

  return (
    <Animated.View
      testID="task-page"
      aria-hidden={!visible}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[styles.window, webPageEnd, { transform: [{ translateY: position }] }]}
    >
      <EmbeddedHtmlView
        ref={page}
        url={url}
        params={{ step }}
        userInfo={userInfo}
        navigate={navigate}
        onClose={(params) => onClose(params?.buttonStatus)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: WINDOW_WIDTH,
    height: WINDOW_HEIGHT,
    zIndex: 1001,
    backgroundColor: 'transparent',
  },
});
