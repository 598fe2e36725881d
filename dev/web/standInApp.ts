import { jumpToTab } from '@/core/routing/navigation';
import { dangerouslyGetState, navigateByLink, pop } from '@/core/routing/navigationService';

/** For the console and for tests in a browser: `standInApp.open('FansList')`. */
const standInApp = {
  open: navigateByLink,
  tab: jumpToTab,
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
