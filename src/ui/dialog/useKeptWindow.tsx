import { type ReactElement, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { useEvent } from '@/ui/hooks/useEvent';
import { DialogWindow, type DialogWindowProps } from './DialogWindow';

interface KeptWindow {
  visible: boolean;
  /** A dialog that is created visible moves in instead of just being there; a hidden one takes the hide step. */
  animateAppear?: boolean;
  draw: () => DialogWindowProps;
  /** The way in or out, ready to start; without one the dialog comes or goes at once and reports no end. */
  movement: (show: boolean) => Animated.CompositeAnimation | undefined;
  /** After it has arrived, or after its window has gone. A movement that is stopped reports at once. */
  onAnimationEnd?: (shown: boolean) => void;
}

/**
 * A window whose content moves in when it gets its turn, and that outlives `visible` until it has moved out. While
 * the dialog is closed or closing, its owner's redraws don't reach it: screens keep many closed dialogs mounted.
 */
export function useKeptWindow(dialog: KeptWindow): ReactElement | null {
  const { visible, animateAppear = false, draw, movement } = dialog;
  const [isKept, setKept] = useState(visible);
  if (visible && !isKept) setKept(true);
  const [hasWindow, setHasWindow] = useState(false);
  const isInPlace = useRef(visible && !animateAppear);
  const running = useRef<Animated.CompositeAnimation>(undefined);
  const owesEnd = useRef(false);
  const reportEnd = useEvent((shown: boolean) => dialog.onAnimationEnd?.(shown));

  const isRemoved = useRef(false);
  useEffect(() => {
    isRemoved.current = false;
    return () => {
      isRemoved.current = true;
      running.current?.stop();
    };
  }, []);

  const start = (next: Animated.CompositeAnimation, onEnd: () => void) => {
    running.current = next;
    next.start(() => {
      running.current = undefined;
      if (!isRemoved.current) onEnd();
    });
  };
  const reportHidden = useEvent(() => {
    if (!owesEnd.current) return;
    owesEnd.current = false;
    reportEnd(false);
  });

  const moveIn = useEvent(() => {
    setHasWindow(true);
    running.current?.stop();
    reportHidden();
    const next = isInPlace.current ? undefined : movement(true);
    isInPlace.current = false;
    if (next) start(next, () => reportEnd(true));
  });
  const moveOut = useEvent(() => {
    isInPlace.current = false;
    running.current?.stop();
    const next = movement(false);
    owesEnd.current = !!next;
    if (next && hasWindow) start(next, () => setKept(false));
    else setKept(false);
  });

  const wasVisible = useRef(visible || animateAppear);
  useLayoutEffect(() => {
    if (wasVisible.current && !visible) moveOut();
    wasVisible.current = visible;
  }, [visible]);

  const exists = isKept || hasWindow;
  useLayoutEffect(() => {
    if (!hasWindow) reportHidden();
  }, [hasWindow, exists]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a visible dialog follows its owner
  return useMemo(
    () =>
      exists ? (
        <DialogWindow
          {...(visible && draw())}
          visible={visible}
          lingers={!visible && isKept}
          onOpen={moveIn}
          onGone={() => setHasWindow(false)}
        />
      ) : null,
    [visible && draw, isKept, exists],
  );
}
