import { useEffect, useMemo, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';

/** A style that moves a view sideways between two places, as the planet's panel opens and closes. */
export function useSlide(isOpen: boolean, closedAt: number, openAt: number) {
  const [translateX] = useState(() => new Animated.Value(closedAt));
  useEffect(() => {
    const toValue = isOpen ? openAt : closedAt;
    const slide = Animated.timing(translateX, {
      toValue,
      duration: 400,
      easing: Easing.ease,
      useNativeDriver: USE_NATIVE_DRIVER,
    });
    slide.start();
    return slide.stop;
  }, [translateX, isOpen, closedAt, openAt]);
  return useMemo(() => ({ transform: [{ translateX }] }), [translateX]);
}
