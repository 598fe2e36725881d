export { DB } from './DB';
export { legacyStorage } from './legacyStorage';
export { type LoginAccount, secureStorage } from './secureStorage';
