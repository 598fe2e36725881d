import type { ScreenLoader } from './screens';

/** Routes whose screens are not built yet. A name leaves this list when its screen enters `screens.ts`. */
export const pendingRoutes = [] as const;

type PendingRoute = (typeof pendingRoutes)[number];

declare global {
  interface RouteParams extends Record<PendingRoute, object | undefined> {}
}

const placeholder: ScreenLoader = () => require('./PendingScreen').default;

export const pendingScreens = Object.fromEntries(pendingRoutes.map((name) => [name, placeholder])) as Record<
  PendingRoute,
  ScreenLoader
>;
