import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';

const DURATION = 350;

interface FadeOutProps {
  isGone: boolean;
  children: ReactNode;
}

/** A layer over the whole screen that fades away, and is then taken out. */
export function FadeOut({ isGone, children }: FadeOutProps) {
  const opacity = useRef(new Animated.Value(1)).current;
  const [isOut, setIsOut] = useState(false);
  useEffect(() => {
    if (!isGone) return;
    const fading = Animated.timing(opacity, {
      toValue: 0,
      duration: DURATION,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    fading.start(() => setIsOut(true));
    return () => fading.stop();
  }, [isGone, opacity]);

  if (isOut) return null;
  return (
    <Animated.View pointerEvents={isGone ? 'none' : 'auto'} style={[StyleSheet.absoluteFill, { opacity }]}>
      {children}
    </Animated.View>
  );
}
