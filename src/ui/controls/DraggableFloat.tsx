import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet } from 'react-native';
import {
  NAV_BOTTOM,
  NAV_BOTTOM_H,
  NAV_HEIGHT,
  USE_NATIVE_DRIVER,
  WINDOW_HEIGHT,
  WINDOW_WIDTH,
} from '@/core/utils/sizes';
import { clamp } from '@/core/utils/values';

/** Sizes and places are points, from the top left corner of the screen that it floats over. */
export interface DraggableFloatProps {
  width: number;
  height?: number;
  initialX: number;
  initialY: number;
  /** The limits of its left and top edge; it stays between the page header and the tab bar without them. */
  maxX?: number;
  minY?: number;
  /** Once for each drag. */
  onDragStart?: () => void;
  /** A tap that was no drag. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
}

/** A finger that moves further, in points, drags. */
const DRAG = 5;

/** Something small over a screen that follows the finger and settles at the nearer side. A drag draws nothing anew. */
export function DraggableFloat(props: DraggableFloatProps) {
  const { width, height = width, initialX, initialY, onPress, accessibilityLabel, testID, children } = props;
  const { maxX = WINDOW_WIDTH - width, minY = NAV_HEIGHT, onDragStart } = props;
  const maxY = WINDOW_HEIGHT - NAV_BOTTOM_H - NAV_BOTTOM - height;
  const latest = useRef({ maxX, minY, maxY, onDragStart });
  latest.current = { maxX, minY, maxY, onDragStart };

  const [{ place, panHandlers }] = useState(() => {
    let rest = { x: initialX, y: initialY };
    const place = new Animated.ValueXY(rest);
    const movedBy = ({ dx, dy }: { dx: number; dy: number }) => ({
      x: clamp(rest.x + dx, 0, latest.current.maxX),
      y: clamp(rest.y + dy, latest.current.minY, latest.current.maxY),
    });
    const settle = (_event: unknown, gesture: { dx: number; dy: number }) => {
      const { x, y } = movedBy(gesture);
      rest = { x: x < latest.current.maxX / 2 ? 0 : latest.current.maxX, y };
      Animated.spring(place, { toValue: rest, friction: 7, useNativeDriver: USE_NATIVE_DRIVER }).start();
    };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => Math.hypot(dx, dy) > DRAG,
      onPanResponderGrant: () => latest.current.onDragStart?.(),
      onPanResponderMove: (_event, gesture) => place.setValue(movedBy(gesture)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: settle,
      onPanResponderTerminate: settle,
    });
    return { place, panHandlers };
  });

  return (
    <Animated.View
      {...panHandlers}
      style={[styles.float, { width, height, transform: place.getTranslateTransform() }]}
    >
      <Pressable
        accessibilityRole="button"
        {...{ accessibilityLabel, testID, onPress }}
        style={styles.content}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', left: 0, top: 0 },
  content: { flex: 1 },
});
