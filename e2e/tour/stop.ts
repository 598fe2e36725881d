import type { RouteName } from '../../src/core/routing/routes';
import type { TabRow } from '../../src/core/routing/tabRoutes';
import type { Device, Start } from '../support/device';

/**
 * "empty": every list in every answer is empty. "odd": every list begins with rows that nobody expects.
 * "loading": no answer comes. "failed": there is no network.
 */
export const faces = ['full', 'empty', 'odd', 'loading', 'failed'] as const;
export type Face = (typeof faces)[number];

type Steps = (device: Device) => Promise<unknown>;

type ToRoute = { [Name in RouteName]: { route: Name; params?: RouteParams[Name] } }[RouteName];

/**
 * How one route, tab or larger dialog is reached. The app starts and `before` runs, with a sound service;
 * then, under the face's conditions, the route or tab opens and `after` runs.
 */
export type Stop = Start &
  (ToRoute | { tab: TabRow['component'] } | { route?: undefined }) & {
    /** The route's or tab's name when left out. */
    name?: string;
    before?: Steps;
    /** The way in by taps, in place of opening the route by its name. */
    reach?: Steps;
    after?: Steps;
    /** All when left out; ['full'] for what asks the service nothing. "empty" brings "odd" along. */
    faces?: readonly Face[];
  };

export const facesOf = ({ faces: named = faces }: Stop): Face[] =>
  faces.filter((face) => named.includes(face) || (face === 'odd' && named.includes('empty')));
