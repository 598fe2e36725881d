import { useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';
import { useTimer } from '@/ui/hooks/useTimer';

const TAKES_OVER = 5;
const KEEPS_OPEN = scaleSizeW(200);
/** By then the sheet has left the screen. */
const RESET_DELAY = 1000;

/** Lets a finger pull a sheet, whose top rests at half the window's height, down and away. */
export function useDragAway(onClose: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const latest = useRef(onClose);
  latest.current = onClose;
  const reset = useTimer();

  const [responder] = useState(() => {
    const rest = () => offset.setValue(0);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_event, { dy }) => dy > TAKES_OVER,
      onPanResponderMove: (_event, { dy }) => offset.setValue(dy),
      onPanResponderRelease: (_event, { moveY }) => {
        if (moveY - WINDOW_HEIGHT / 2 < KEEPS_OPEN) {
          rest();
          return;
        }
        latest.current();
        reset.start(rest, RESET_DELAY);
      },
      onPanResponderTerminate: rest,
    });
  });
  return { offset, panHandlers: responder.panHandlers };
}
