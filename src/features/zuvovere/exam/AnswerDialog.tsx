import { type Ref, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { navigateByLink } from '@/core/routing/navigationService';
import { useAppSelector } from '@/core/store/connect';
import { USE_NATIVE_DRIVER, WINDOW_HEIGHT, webPageEnd } from '@/core/utils/sizes';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { EmbeddedHtmlView, type EmbeddedHtmlViewHandle } from '@/ui/webPage/EmbeddedHtmlView';

interface AnswerDialogProps {
  /** Empty until the panel has first been shown. */
  ref?: Ref<EmbeddedHtmlViewHandle>;
  visible: boolean;
  url: string;
  currentPageKey: string;
  onClose: () => void;
}

/**
 * The exam's page, sliding up over its screen. It is no modal: the page stays loaded while it is away, and the
 * login screen that it asks for must cover it.
 */
export function AnswerDialog({ visible, ...page }: AnswerDialogProps) {
  const userInfo = useAppSelector((state) => state.userInfoReducer.data);
  const { mounted } = useOnDemand(visible);
  const [translateY] = useState(() => new Animated.Value(WINDOW_HEIGHT));

  useEffect(() => {
    if (!mounted) return;
    const slide = Animated.timing(translateY, {
      toValue: visible ? 0 : WINDOW_HEIGHT,
      duration: 200,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    slide.start();
    return () => slide.stop();
  }, [mounted, visible, translateY]);

  if (!mounted) return null;
  // On Android a screen can be taller than the window, so that a strip of the panel would stay in sight.
  const opacity = translateY.interpolate({
    inputRange: [WINDOW_HEIGHT - 1, WINDOW_HEIGHT],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      aria-hidden={!visible}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[styles.panel, webPageEnd, { opacity, transform: [{ translateY }] }]}
    >
      <EmbeddedHtmlView {...page} userInfo={userInfo} navigate={navigateByLink} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
