import type { ComponentType } from 'react';
import type { ScreenNavigation } from '@/core/routing/routes';

type Route = { key: string; name: string };
type Screen<Opened = Route> = ComponentType<{ route: Opened; navigation: ScreenNavigation }>;

/** Runs a screen's module when its route is first opened, so that a screen costs nothing before. */
export type ScreenLoader = () => Screen;

/**
 * Reads only the names of a *.lazy.ts table: reading a value runs that screen's module.
 * Every screen must do without parameters, since a link may bring none.
 */
export function loadersOf<Name extends string>(
  table: Record<Name, Screen<Route & { params?: undefined }>>,
): Record<string, ScreenLoader> {
  const loaders: Record<string, ScreenLoader> = {};
  for (const name in table) loaders[name] = () => table[name];
  return loaders;
}
