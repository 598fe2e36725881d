import { Animated, Easing } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';

/** Linear unless told otherwise. Work that waits for interactions does not wait for the disc. */
export const glide = (
  value: Animated.Value | Animated.ValueXY,
  toValue: Animated.TimingAnimationConfig['toValue'],
  duration: number,
  more?: Partial<Animated.TimingAnimationConfig>,
) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: Easing.linear,
    isInteraction: false,
    useNativeDriver: USE_NATIVE_DRIVER,
    ...more,
  });
