import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

interface DragOptions {
  /** How far the finger may move, in points, while the touch is still a tap. */
  slop: number;
  /** The distances count from where the touch began. */
  onMove: (dx: number, dy: number) => void;
  /** `released` is false when the system took the touch away. */
  onEnd: (dx: number, dy: number, released: boolean) => void;
}

/** The properties of a view that is dragged by finger or mouse, also from the buttons on it. It sets no state. */
export function useDrag({ slop, onMove, onEnd }: DragOptions): ViewProps {
  const touch = useRef({ x: 0, y: 0, dx: 0, dy: 0, isDrag: false }).current;
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    touch.dx = pageX - touch.x;
    touch.dy = pageY - touch.y;
    return Math.abs(touch.dx) > slop || Math.abs(touch.dy) > slop;
  };
  const end = (released: boolean) => () => {
    if (touch.isDrag) onEnd(touch.dx, touch.dy, released);
    touch.isDrag = false;
  };
  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }) {
      if (!touch.isDrag) Object.assign(touch, { x: pageX, y: pageY });
      return false;
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponderCapture: follow,
    // A handle keeps its drag from the box that it sits on.
    onResponderTerminationRequest: () => false,
    onResponderMove(event) {
      if (follow(event)) touch.isDrag = true;
      if (touch.isDrag) onMove(touch.dx, touch.dy);
    },
    onResponderRelease: end(true),
    onResponderTerminate: end(false),
  };
}
