/*
 * Lays out the planets on a sphere and keeps track of which ones are highlighted. The list becomes
 * points, their places go to useSpin, and that returns the shared rotation, the index of the front
 * planet and the touch handlers. The rotation reaches the sprites as a shared value, so this
 * component renders for a new front planet or a tap, not for each frame.
 */
import type { List } from 'immutable';
import { memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import type { Planet } from '../../state/Planet';
import { generatePoints } from './geometry';
import { type PlanetPoint, PlanetSprite } from './PlanetSprite';
import { useSpin } from './useSpin';

interface XBallViewProps {
  /** Another list builds the ball anew, standing as it stood. */
  keywords: List<Planet>;
  /** While false the ball stands still; taps still work. */
  isRunning: boolean;
  onTapRBallTagCallback: (point: PlanetPoint) => void;
}

const RADIUS = scaleSizeW(320);
/**
 * Milliseconds for which a tapped planet stays active when it is not in front.
 */
const HIGHLIGHT_TIME = 300;

/** Planets on a ball that turns by itself and under a finger. */
export const XBallView = memo(function XBallView({
  keywords,
  isRunning,
  onTapRBallTagCallback,
}: XBallViewProps) {
  const points = useMemo(() => generatePoints(keywords.toArray(), RADIUS), [keywords]);
  // Has the same order as points, so frontIndex fits both.
  const places = useMemo(() => points.map(({ place }) => place), [points]);
  const { spin, frontIndex, panHandlers } = useSpin(places, RADIUS, isRunning);

  // The point is wrapped in a new object for each tap: a second tap on the same planet then counts
  // as a change and starts the time again.
  const [tap, setTap] = useState<{ point: PlanetPoint } | null>(null);
  useEffect(() => {
    if (!tap) return;
    const timer = setTimeout(() => setTap(null), HIGHLIGHT_TIME);
    return () => clearTimeout(timer);
  }, [tap]);
  const onPressPlanet = useEvent((point: PlanetPoint) => {
    setTap({ point });
    onTapRBallTagCallback(point);
  });

  return (
    <View testID="planet-ball" {...panHandlers} style={styles.ball}>
      {points.map((point, index) => (
        <PlanetSprite
          key={index}
          {...{ point, spin, onPressPlanet }}
          radius={RADIUS}
          active={index === frontIndex || point === tap?.point}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ ball: { width: 2 * RADIUS, height: 2 * RADIUS, userSelect: 'none' } });
