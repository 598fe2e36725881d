import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { useEvent } from '@/ui/hooks/useEvent';
import { colors, shadows } from '@/ui/theme/theme';
import type { PullToRefreshProps } from './types';
import { watchPull } from './watchPull.web';

const DISC = 36;
/** How far a pull must go to refresh. */
const REACH = 70;

/** The scroll view hands itself in as the child. A disc comes down over it, as on Android. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  tintColor,
  children,
}: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const [pull] = useState(() => new Animated.Value(0));
  const [isPulling, setPulling] = useState(false);

  const move = useEvent((distance: number) => {
    if (refreshing) return;
    setPulling(true);
    pull.setValue(distance);
  });
  const release = useEvent((distance: number) => {
    setPulling(false);
    if (!refreshing && distance >= REACH) onRefresh?.();
  });
  useEffect(() => watchPull(frame.current as unknown as HTMLElement, move, release), [move, release]);
  useEffect(() => {
    if (isPulling) return;
    Animated.timing(pull, { toValue: refreshing ? REACH : 0, duration: 180, useNativeDriver: false }).start();
  }, [pull, isPulling, refreshing]);

  const along = (outputRange: number[]) =>
    pull.interpolate({ inputRange: [0, REACH, REACH * 3], outputRange, extrapolate: 'clamp' });
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      <Animated.View
        testID={refreshing ? 'refreshing' : undefined}
        style={[
          styles.disc,
          tintColor === 'transparent' && { display: 'none' },
          {
            top: progressViewOffset,
            opacity: along([0, 1, 1]),
            transform: [{ translateY: along([-DISC, 16, 56]) }],
          },
        ]}
      >
        {isPulling || refreshing ? (
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={colors.main} />
        ) : null}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
    pointerEvents: 'none',
    ...shadows.floating,
  },
});
