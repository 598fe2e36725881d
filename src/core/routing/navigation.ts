import { CommonActions, StackActions, TabActions } from '@react-navigation/native';
import { coverLastTap } from '@/core/utils/taps';
import { dangerouslyGetState, dispatch, navigateByLink, pop } from './navigationService';
import type { RouteArguments, RouteName } from './routes';
import { type TabRow, tabRoutes } from './tabRoutes';

/** Opens a new instance of the screen. */
export function push<Name extends RouteName>(name: Name, ...[params]: RouteArguments<Name>): void {
  navigateByLink(name, params);
}

/** Closes the screen with this key, wherever it lies; nothing happens when it has gone already. */
export function closeRoute(key: string): void {
  const stack = dangerouslyGetState();
  if (!stack || stack.routes.length < 2 || !stack.routes.some((route) => route.key === key)) return;
  if (stack.routes.at(-1)?.key === key) {
    pop();
    return;
  }
  const routes = stack.routes.filter((route) => route.key !== key);
  dispatch(CommonActions.reset({ ...stack, routes, index: routes.length - 1 }));
}

/** The screen right below the one with this key. */
export function routeBelow(key: string): { key: string; name: string } | undefined {
  const routes = dangerouslyGetState()?.routes ?? [];
  return routes[routes.findIndex((route) => route.key === key) - 1];
}

export function popRoute(_unused?: unknown): void {
  pop();
}

/** Closes the lowest screen of that name and every screen above it. */
export function popRoutes(name: RouteName = 'SplashLogin'): void {
  const routes = dangerouslyGetState()?.routes ?? [];
  const lowest = routes.findIndex((route) => route.name === name);
  if (lowest < 0) return;
  for (let open = routes.length; open > lowest; open--) pop();
}

/** The jump to a bottom tab by its place in the classic home; screens hand it to their navigation. */
export function goTab(index: number, params?: object) {
  return TabActions.jumpTo(tabRoutes.routesV1[index]?.name ?? '', params);
}

/** Switches the bottom tabs at once, also below an open screen. A number is the place in the classic home. */
export function jumpToTab(tab: number | TabRow['name'], params?: object): void {
  const jump = typeof tab === 'number' ? goTab(tab, params) : TabActions.jumpTo(tab, params);
  // Without a target the jump goes to the screen on top, which knows no tabs.
  const target = dangerouslyGetState()?.routes.find(({ name }) => name === 'BottomTabScreen')?.state?.key;
  dispatch(target ? { ...jump, target } : jump);
  coverLastTap();
}

/** Leaves the bottom tabs as the only screen; screens hand it to their navigation. */
export function resetTab(..._unused: unknown[]) {
  return CommonActions.reset({ index: 0, routes: [{ name: 'BottomTabScreen' }] });
}

/** Puts the bottom tabs in place of the screen whose navigation gets this; what was opened above it stays. */
export function tabsInPlace({ key }: { key: string }) {
  return { ...StackActions.replace('BottomTabScreen'), target: key };
}

/** The answer to a tourist who asks for something that needs an account: the login screen. */
export function showRemindTourist(_message?: string, updateBarColor = true): void {
  push('SplashLogin', { updateBarColor });
}
