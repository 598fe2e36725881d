import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useAppStore } from '@/core/store/connect';
import { useEvent } from './useEvent';

export interface VisibleOptions {
  /** The screen also counts as visible while the app is in the background. */
  ignoreBackground?: boolean;
}

/** Visible: on top of the app's screens, not covered by a screen of the host, and in the foreground. */
function useVisibility({ ignoreBackground = false }: VisibleOptions = {}) {
  const navigation = useContext(NavigationContext);
  const store = useAppStore();
  return useMemo(
    () => ({
      isVisible: () =>
        (navigation?.isFocused() ?? true) &&
        store.getState().app.rnViewAppear &&
        (ignoreBackground || AppState.currentState !== 'background'),
      watch(onChange: () => void) {
        const foreground = AppState.addEventListener('change', onChange);
        const ends = [
          navigation?.addListener('focus', onChange),
          navigation?.addListener('blur', onChange),
          store.subscribe(onChange),
          () => foreground?.remove(),
        ];
        return () => {
          for (const end of ends) end?.();
        };
      },
    }),
    [navigation, store, ignoreBackground],
  );
}

/** Redraws its caller at each change: call it in the view that moves, not in the screen. */
export function useScreenVisible(options?: VisibleOptions): boolean {
  const { watch, isVisible } = useVisibility(options);
  return useSyncExternalStore(watch, isVisible);
}

/** Runs `start` whenever the screen becomes visible, and what it returns when that ends. Redraws nothing. */
export function useWhileVisible(
  // biome-ignore lint/suspicious/noConfusingVoidType: as in an effect, the clean-up is optional
  start: () => void | (() => void),
  { enabled = true, ...options }: VisibleOptions & { enabled?: boolean } = {},
): void {
  const { watch, isVisible } = useVisibility(options);
  const onStart = useEvent(start);
  useEffect(() => {
    if (!enabled) return;
    let shown = false;
    let stop: ReturnType<typeof onStart>;
    const follow = () => {
      if (isVisible() === shown) return;
      shown = !shown;
      const last = stop;
      stop = undefined;
      if (shown) stop = onStart();
      else last?.();
    };
    const unwatch = watch(follow);
    follow();
    return () => {
      unwatch();
      stop?.();
    };
  }, [enabled, watch, isVisible, onStart]);
}

/** Calls `tick` at each interval while the screen is visible; null stops it. */
export function usePolling(tick: () => void, interval: number | null, options?: VisibleOptions): void {
  const onTick = useEvent(tick);
  useWhileVisible(
    () => {
      const timer = setInterval(onTick, interval ?? 0);
      return () => clearInterval(timer);
    },
    { ...options, enabled: interval !== null },
  );
}
