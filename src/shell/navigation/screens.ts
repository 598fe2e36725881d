import type { RouteName } from '@/core/routing/routes';
import { loadersOf } from './loaders';
import * as table from './screens.lazy';

export type { ScreenLoader } from './loaders';

export type Page = Exclude<RouteName, 'BottomTabScreen'>;

/** Fails to compile for a line of the table that is no route. */
type OnlyPages<Name extends Page> = Name;

/** The pages by their route names. A route without its line in the table fails to compile. */
export const screens = loadersOf<Page | OnlyPages<keyof typeof table>>(table);
