import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import type { Animated } from 'react-native';

/**
 * A window that outlives `visible` until its closing movement has ended. While the dialog is closed or
 * closing, its owner's redraws don't reach it: screens keep many closed dialogs mounted.
 */
export function useKeptWindow(
  visible: boolean,
  draw: () => ReactElement,
  onAnimationEnd?: (shown: boolean) => void,
) {
  const [kept, setKept] = useState(visible);
  if (visible && !kept) setKept(true);
  const exists = visible || kept;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a closing window keeps its last drawing
  const drawn = useMemo(() => (exists ? draw() : null), [visible ? draw : false, exists]);
  /** Does nothing to a dialog that has been shown again since it began to close. */
  const remove = () => setKept(false);

  const latestEnd = useRef(onAnimationEnd);
  latestEnd.current = onAnimationEnd;
  const running = useRef<Animated.CompositeAnimation>(undefined);
  const gone = useRef(false);
  useEffect(() => {
    gone.current = false;
    return () => {
      gone.current = true;
      running.current?.stop();
    };
  }, []);

  /** A movement that is stopped reports its end at once. */
  const stop = () => running.current?.stop();
  const move = (movement: Animated.CompositeAnimation, shown: boolean) => {
    running.current = movement;
    movement.start(() => {
      running.current = undefined;
      if (gone.current) return;
      if (!shown) remove();
      latestEnd.current?.(shown);
    });
  };
  return { drawn, remove, stop, move };
}
