import { CommonActions, TabActions } from '@react-navigation/native';
import { dangerouslyGetState, dispatch, navigate, pop } from '@/navigation/navigationService';
import { tabRoutes } from '@/utils/tabRoutes';

type Params = { [name: string]: any };

/** Opens a new instance of the screen. */
export function push(name: string, params?: Params): void {
  navigate(name, params);
}

export function popRoute(_unused?: unknown): void {
  pop();
}

/** Closes the lowest screen of that name and every screen above it. */
export function popRoutes(name = 'SplashLogin'): void {
  const routes = dangerouslyGetState()?.routes ?? [];
  const lowest = routes.findIndex((route) => route.name === name);
  if (lowest < 0) return;
  for (let open = routes.length; open > lowest; open--) pop();
}

/** The jump to a bottom tab by its place in the classic home; screens hand it to their navigation. */
export function goTab(index: number, params?: Params) {
  return TabActions.jumpTo(tabRoutes.routesV1[index]?.name ?? '', params);
}

/** Switches the bottom tabs at once, also below an open screen. */
export function jumpToTab(index: number, params?: Params): void {
  dispatch(goTab(index, params));
}

/** Leaves the bottom tabs as the only screen; screens hand it to their navigation. */
export function resetTab(..._unused: unknown[]) {
  return CommonActions.reset({ index: 0, routes: [{ name: 'BottomTabScreen' }] });
}

/** The answer to a tourist who asks for something that needs an account: the login screen. */
export function showRemindTourist(_message?: string, updateBarColor = true): void {
  push('SplashLogin', { updateBarColor });
}
