import type { NavigationProp, ParamListBase } from '@react-navigation/native';

declare global {
  /**
   * What each route takes. Every screen adds its own line beside its code:
   * `declare global { interface RouteParams { FansList: { title?: string } | undefined } }`
   */
  interface RouteParams {
    BottomTabScreen: undefined;
  }
}

export type RouteName = keyof RouteParams;

/** A route's parameters as the last argument of a call; it may be left out where the route needs none. */
export type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/** A link can open any route, with texts or with nothing: a screen can't count on any parameter. */
export type ReceivedParams<Name extends RouteName> = Partial<NonNullable<RouteParams[Name]>>;

export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: string; params?: ReceivedParams<Name> };
  navigation: NavigationProp<ParamListBase>;
}
