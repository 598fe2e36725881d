import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';

export interface ShakeHandle {
  pauseShakeAnimation(): void;
  resumeShakeAnimation(): void;
  startShakeAnimation(): void;
}

interface ShakeAnimationProps {
  ref?: Ref<ShakeHandle>;
  /** An address or a packaged picture. */
  imageSource: string | PictureSource;
  style?: StyleProp<ViewStyle>;
}

const CYCLE = 1000;

/** A picture that shakes for attention, such as a lucky bag. */
export function ShakeAnimation({ ref, imageSource, style }: ShakeAnimationProps) {
  const [shake] = useState(createShake);
  useImperativeHandle(ref, () => shake, [shake]);
  useEffect(() => {
    shake.startShakeAnimation();
    return shake.pauseShakeAnimation;
  }, [shake]);

  return (
    <Animated.View pointerEvents="none" style={[style, { transform: [{ rotate: shake.rotate }] }]}>
      <CachedImage
        source={typeof imageSource === 'string' ? { uri: imageSource } : imageSource}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/** One timing for the whole cycle, so that the loop never comes back to the script between its steps. */
function createShake() {
  const phase = new Animated.Value(0);
  let running: Animated.CompositeAnimation | undefined;
  let stoppedAt = 0;

  const turn = (duration: number) =>
    Animated.timing(phase, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: USE_NATIVE_DRIVER,
    });

  const loop = () => {
    phase.setValue(0);
    running = Animated.loop(turn(CYCLE));
    running.start();
  };

  const pauseShakeAnimation = () => {
    running?.stop();
    running = undefined;
    phase.stopAnimation((value) => {
      stoppedAt = value;
    });
  };

  return {
    rotate: phase.interpolate({
      inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
      outputRange: ['0deg', '10deg', '-10deg', '5deg', '-5deg', '0deg'],
    }),
    pauseShakeAnimation,
    resumeShakeAnimation() {
      if (running) return;
      running = turn(CYCLE * (1 - stoppedAt));
      running.start(({ finished }) => finished && loop());
    },
    startShakeAnimation() {
      running?.stop();
      loop();
    },
  };
}
