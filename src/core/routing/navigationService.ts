import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { coverLastTap } from '@/core/utils/taps';
import type { RouteArguments, RouteName } from './routes';

/**
 * Navigation for code that has no navigation object of its own: action creators, the link router,
 * the host's events, the overlays. While no container is mounted nothing happens and nothing is kept.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a new screen of that name on top, also when one is open already. It never switches a bottom tab.
 * With `alwaysNew` false, a screen of that name below is returned to.
 * Nothing is checked here: this is the door for names from outside, those of links and web pages.
 * The second tap of a double tap doesn't reach what the new screen shows.
 */
export function navigateByLink(name: string, params?: object, alwaysNew = true): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(
    alwaysNew ? StackActions.push(name, params) : CommonActions.navigate({ name, params, pop: true }),
  );
  coverLastTap();
}

/** `navigateByLink` for the app's own code: the compiler checks the name and the parameters. */
export const navigate = navigateByLink as <Name extends RouteName>(
  name: Name,
  ...rest: [...RouteArguments<Name>, alwaysNew?: boolean]
) => void;

export function dispatch(action: NavigationAction): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

export type NavigationTarget = Parameters<typeof navigationRef.reset>[0] | NavigationState;

export function reset(state: NavigationTarget): void {
  if (navigationRef.isReady()) navigationRef.reset(state as NavigationState);
}

export function pop(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** The root state: `routes` with their own nested `state`. Nothing before the container is mounted. */
export function dangerouslyGetState(): NavigationState | undefined {
  return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}
