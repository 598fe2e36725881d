import { fromJS } from 'immutable';
import { createTestStore, installHost } from '@/testing';
import { hotUpdateOptions } from './hotUpdateOptions';

test('a new bundle is downloaded unasked, waits for the next start, and shows in the store', async () => {
  const host = installHost();
  const props = fromJS({ did: 'd1', version: '8.0.0', isProduction: true, shiplyResID: 'main' });
  const store = createTestStore({ props: props as any });
  const { beforeUpdateDownload, afterUpdateDownload, eventLogger, ...options } = hotUpdateOptions(store);
  expect(options).toMatchObject({
    deviceId: 'd1',
    appVersion: '8.0.0',
    env: 'online',
    shiplyResName: 'main',
  });

  eventLogger({ type: 'checking', data: { currentVersion: '1' } });
  expect(await beforeUpdateDownload({ version: '2', hasUpdate: true })).toBe(true);
  eventLogger({ type: 'updateError', data: { errorMessage: 'digest' } });
  expect(await afterUpdateDownload({ version: '2' })).toBe(false);
  expect(store.getState().app).toMatchObject({
    update: { currentVersion: '1', hotStatus: 'installed' },
    nextUpdate: { version: '2', hotStatus: 'updateError', errorMessage: 'digest' },
  });
  expect(host.sent('ACTION_RN_LOGGER').map(({ type }) => type)).toEqual([
    'checking',
    'beforeUpdateDownload',
    'updateError',
    'afterUpdateDownload',
  ]);
});
