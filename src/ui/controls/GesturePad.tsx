import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native';
import { heldStill } from '@/core/platform/heldStill';
import { scaleSizeW } from '@/core/utils/screen';

export interface GesturePadProps {
  /** Gets the points of a finished stroke in the order drawn: "0" to "8", row by row from the top left. */
  onFinish: (pattern: string) => void;
  /** Shows a finished, checked stroke in the warning colour. */
  isWarning?: boolean;
  /** Keeps the finished stroke on show while its check runs. */
  isChecking?: boolean;
  /** How long a finished, checked stroke stays, in ms. */
  warningDuration?: number;
  /** Of the square, in points. */
  size?: number;
}

interface Place {
  x: number;
  y: number;
}

const colors = { idle: '#CDD2E6', active: '#8464FF', warning: '#FB5858' };
const soft = { active: 'rgba(132, 100, 255, 0.14)', warning: 'rgba(251, 88, 88, 0.14)' };

/** Of a third of the pad: the ring that is drawn, and how near a finger must come. */
const RING = 0.58;
const REACH = 0.36;
const LINE = scaleSizeW(6);

/**
 * The pad for gesture passwords. A stroke takes the points that the finger passes, each once; a point between
 * two others is not taken by itself.
 */
export function GesturePad(props: GesturePadProps) {
  const { isWarning = false, isChecking = false, warningDuration = 500, size = scaleSizeW(560) } = props;
  const [points, setPoints] = useState<readonly number[]>([]);
  const [isFinished, setFinished] = useState(false);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    if (!isFinished || isChecking) return;
    const timer = setTimeout(() => {
      setPoints([]);
      setFinished(false);
    }, warningDuration);
    return () => clearTimeout(timer);
  }, [isFinished, isChecking, isWarning, warningDuration]);

  const centres = useMemo(() => centresOf(size), [size]);
  const finger = useFinger();
  const responder = useMemo(() => {
    const pad = { pageX: 0, pageY: 0 };
    let stroke: number[] = [];
    const follow = ({ nativeEvent }: GestureResponderEvent) => {
      const place = { x: nativeEvent.pageX - pad.pageX, y: nativeEvent.pageY - pad.pageY };
      const near = centres.findIndex((centre) => distance(centre, place) < (size / 3) * REACH);
      if (near >= 0 && !stroke.includes(near)) {
        stroke = [...stroke, near];
        setPoints(stroke);
      }
      const last = stroke[stroke.length - 1];
      if (last !== undefined) finger.reach(centres[last]!, place);
    };
    const finish = () => {
      finger.lift();
      if (stroke.length === 0) return;
      setFinished(true);
      latest.current.onFinish(stroke.join(''));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.isChecking,
      onMoveShouldSetPanResponder: () => !latest.current.isChecking,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        // The points below take no touches, so the place is one on the pad itself.
        const { pageX, pageY, locationX, locationY } = event.nativeEvent;
        Object.assign(pad, { pageX: pageX - locationX, pageY: pageY - locationY });
        stroke = [];
        setPoints([]);
        setFinished(false);
        follow(event);
      },
      onPanResponderMove: follow,
      onPanResponderRelease: finish,
      onPanResponderTerminate: finish,
    });
  }, [centres, size, finger]);

  // While it is checked, the warning is still that of the stroke before.
  const look = isFinished && isWarning && !isChecking ? 'warning' : 'active';
  return (
    <View {...responder.panHandlers} testID="gesture-pad" style={[heldStill, { width: size, height: size }]}>
      <View style={styles.drawing} pointerEvents="none">
        {points.slice(1).map((point, index) => (
          <View
            key={point}
            style={[
              styles.line,
              lineBetween(centres[points[index]!]!, centres[point]!),
              { backgroundColor: colors[look] },
            ]}
          />
        ))}
        {points.length > 0 && !isFinished ? (
          <Animated.View style={[styles.finger, finger.style, { backgroundColor: colors.active }]} />
        ) : null}
        {centres.map((centre, index) => (
          <Point
            key={index}
            centre={centre}
            size={(size / 3) * RING}
            look={points.includes(index) ? look : 'idle'}
          />
        ))}
      </View>
    </View>
  );
}

interface PointProps {
  centre: Place;
  size: number;
  look: 'idle' | 'active' | 'warning';
}

function Point({ centre, size, look }: PointProps) {
  const isTaken = look !== 'idle';
  const growth = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.spring(growth, {
      toValue: isTaken ? 1 : 0,
      friction: 5,
      tension: 140,
      useNativeDriver: false,
    }).start();
  }, [isTaken, growth]);
  const scale = growth.interpolate({ inputRange: [0, 1], outputRange: [0.55, 1] });
  const place = {
    left: centre.x - size / 2,
    top: centre.y - size / 2,
    width: size,
    height: size,
    borderRadius: size / 2,
    borderColor: colors[look],
  };
  return (
    <View style={[styles.ring, place]}>
      {isTaken ? (
        <View style={[StyleSheet.absoluteFill, { borderRadius: size / 2, backgroundColor: soft[look] }]} />
      ) : null}
      <Animated.View
        style={{
          width: size * 0.36,
          height: size * 0.36,
          borderRadius: size,
          backgroundColor: colors[look],
          transform: [{ scale }],
        }}
      />
    </View>
  );
}

/** The line from the last point to the finger. It moves without drawing the pad again. */
function useFinger() {
  return useMemo(() => {
    const [x, y, angle, length] = [0, 0, 0, 0].map((start) => new Animated.Value(start));
    const rotate = angle!.interpolate({
      inputRange: [-Math.PI, Math.PI],
      outputRange: [`${-Math.PI}rad`, `${Math.PI}rad`],
    });
    return {
      style: { transform: [{ translateX: x! }, { translateY: y! }, { rotate }, { scaleX: length! }] },
      reach(from: Place, to: Place) {
        x!.setValue((from.x + to.x) / 2);
        y!.setValue((from.y + to.y) / 2);
        angle!.setValue(Math.atan2(to.y - from.y, to.x - from.x));
        length!.setValue(distance(from, to));
      },
      lift: () => length!.setValue(0),
    };
  }, []);
}

const distance = (a: Place, b: Place) => Math.hypot(a.x - b.x, a.y - b.y);

const centresOf = (size: number): Place[] =>
  Array.from({ length: 9 }, (_, index) => ({
    x: (size / 3) * ((index % 3) + 0.5),
    y: (size / 3) * (Math.floor(index / 3) + 0.5),
  }));

function lineBetween(from: Place, to: Place) {
  const width = distance(from, to);
  return {
    left: (from.x + to.x - width) / 2,
    top: (from.y + to.y - LINE) / 2,
    width,
    transform: [{ rotate: `${Math.atan2(to.y - from.y, to.x - from.x)}rad` }],
  };
}

const styles = StyleSheet.create({
  drawing: StyleSheet.absoluteFill,
  line: { position: 'absolute', height: LINE },
  finger: { position: 'absolute', left: -0.5, top: -LINE / 2, width: 1, height: LINE },
  ring: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSizeW(3),
    backgroundColor: '#fff',
  },
});
