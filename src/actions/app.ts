/** What screens everywhere need to change the state of the app, to move between screens and to sign out. */
export * from './appState';
export { callApi } from './callApi';
export { logout } from './logout';
export * from './navigation';
