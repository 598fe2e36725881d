/**
 * Everything that passes between this app and the native application that hosts it.
 * Engineers of the host read this folder (docs/host.md is made from it): a tag `@android` or
 * `@ios` says that only the host of that platform supplies the entry; no tag means both.
 *
 * The app works with whatever is there: a missing module, method or view is passed over.
 */

export type * from './birthdays';
export type * from './calls';
export type * from './decorations';
export type * from './events';
export type * from './feed';
export type * from './gifts';
export type * from './launch';
export type * from './messages';
export type * from './modules';
export type * from './pets';
export type * from './values';
export type * from './views';
