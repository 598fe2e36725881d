import type { GestureResponderEvent } from 'react-native';
import { jumpToTab } from '@/core/routing/navigation';
import { dangerouslyGetState, navigateByLink, pop } from '@/core/routing/navigationService';
import { noteTap } from '@/core/utils/taps';

const outside = { nativeEvent: { pageX: -1000, pageY: -1000 } } as GestureResponderEvent;

/** No finger has asked for it, so the next tap is not the second of a double tap, wherever it lands. */
const untouched =
  <Args extends unknown[]>(go: (...args: Args) => void) =>
  (...args: Args) => {
    noteTap(outside);
    go(...args);
  };

/** For the console and for tests in a browser: `standInApp.open('FansList')`. */
const standInApp = {
  open: untouched(navigateByLink),
  tab: untouched(jumpToTab),
  back: pop,
  /** Back to the lowest screen. */
  closeAll() {
    for (let open = standInApp.routes().length; open > 1; open--) pop();
  },
  /** The open screens, the lowest first. */
  routes: () => dangerouslyGetState()?.routes.map(({ name, params }) => ({ name, params })) ?? [],
};

export type StandInApp = typeof standInApp;

export function exposeApp(): void {
  Object.assign(globalThis, { standInApp });
}
