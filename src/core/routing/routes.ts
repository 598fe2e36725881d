import type { NavigationProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';

declare global {
  /**
   * What each route takes. Every screen adds its own line beside its code:
   * `declare global { interface RouteParams { FansList: { title?: string } | undefined } }`
   */
  interface RouteParams {
    BottomTabScreen: undefined;
  }

  /** What each bottom tab takes; it can be jumped to but not pushed. */
  interface TabParams {}
}

export type RouteName = keyof RouteParams;

/** A route's parameters as the last argument of a call; it may be left out where the route needs none. */
export type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** A link can open any route, with texts or with nothing: a screen can't count on any parameter. */
export type ReceivedParams<Name extends RouteName> = Partial<NonNullable<RouteParams[Name]>>;

/** A page's own `navigation`, which knows the routes and what they take. */
export type ScreenNavigation = StackNavigationProp<Pick<RouteParams, RouteName>>;

interface Props<Params, Navigation> {
  route: { key: string; name: string; params?: Partial<NonNullable<Params>> };
  navigation: Navigation;
}

export type ScreenProps<Name extends RouteName> = Props<RouteParams[Name], ScreenNavigation>;
export type TabProps<Name extends keyof TabParams> = Props<
  TabParams[Name],
  Omit<NavigationProp<RouteParams>, 'getState' | 'setOptions'>
>;
