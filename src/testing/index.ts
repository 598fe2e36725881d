export { installHost, type RecordingHost } from './host';
export { type Answers, type HttpCall, type HttpReply, installHttp, ok, queryOf, refusal } from './http';
export { onEmptyPhone } from './phone';
export { backPress, setPlatform } from './platform';
export { createTestStore, type TestStore } from './store';
export { settled, withoutTimers } from './time';
export { hua, longName, ming } from './users';
