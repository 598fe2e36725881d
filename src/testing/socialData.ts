import { initRealmManager, resetRealmManger } from '@/socialData/localDatabase';
import { removeDatabases } from './sqlite';

/** A device on which this user has just signed in: the database, open and empty. */
export function openSocialData(userId = 'me') {
  resetRealmManger();
  removeDatabases();
  let opened: Parameters<Parameters<typeof initRealmManager>[1]>[0];
  initRealmManager(userId, (database) => {
    opened = database;
  });
  return opened!;
}
