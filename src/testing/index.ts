export { installHost, type RecordingHost } from './host';
export { setPlatform } from './platform';
export { createTestStore, type TestStore } from './store';
export { hua, longName, ming } from './users';
