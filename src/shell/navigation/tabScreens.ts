/*
 * Turns the table of tab screens into loaders without running any screen.
 */
import type { TabRow } from '@/core/routing/tabRoutes';
import { loadersOf } from './loaders';
import * as table from './tabScreens.lazy';

export const tabScreens = loadersOf<TabRow['component']>(table);
