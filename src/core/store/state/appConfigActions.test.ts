/*
 * Checks how the app's configuration, the voice rooms' configuration and the task info get from
 * the server into the store, and what happens when an answer fails, comes late or belongs to a
 * former user. Requests end in one spy on `simpleApi.get`, which answers at once through
 * `answerWith` or stores its callbacks so that a test can choose the moment and the order. The
 * theme tests also use the device's storage, as the theme is decided between the server and the
 * device.
 */
import { legacyActionTypes } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { simpleApi } from '@/core/api/simpleApi';
import { perfReporter } from '@/core/perf/perfReporter';
import { DB } from '@/core/storage';
import { themeResourceKeys } from '@/features/settings/state/themeResourceKeys';
import { createTestStore, installHost, ming, setPlatform, settled } from '@/testing';
import { beginSignIn } from '../signIn';
import { checkOpenRegister, getAudioConfig } from './appConfigActions';
import { taskInfo } from './taskInfoActions';

const get = jest.spyOn(simpleApi, 'get');

/**
 * Answers inside the `get` call itself, result first and then the end, so what an action does
 * directly on an answer is finished when `dispatch` returns. Without `data` the result callback
 * gets undefined.
 */
const answerWith = (code: number, data?: object) =>
  get.mockImplementation((_path, onResult, _onError, onEnd) => {
    onResult(code, 'ok', data as never);
    onEnd?.(true);
  });

beforeEach(() => {
  // The platform becomes part of the configuration's path, which a test below compares in full.
  setPlatform('android');
  installHost();
});

describe('the theme', () => {
  const A = { theme: 'A' };

  // Columns after the name: the theme on the device, the server's theme, the one that must be in
  // use, and whether it is written back. The server needs a strictly higher level: 1 against 1
  // keeps A, 3 against 0 takes B. The winner is laid over the stored record, which is why version
  // 7 survives. A theme that stays is not written again.
  it.each([
    [
      'chosen on the device stays',
      { ...A, theme_lv: 2 },
      { theme: 'B', theme_lv: 1 },
      { ...A, theme_lv: 2 },
      false,
    ],
    [
      'chosen on the device wins a tie',
      { ...A, theme_lv: 1 },
      { theme: 'B', theme_lv: 1 },
      { ...A, theme_lv: 1 },
      false,
    ],
    [
      'of the server wins by its level',
      { ...A, theme_lv: 0, version: 7 },
      { theme: 'B', theme_lv: 3 },
      { theme: 'B', theme_lv: 3, version: 7 },
      true,
    ],
    ['is normal when nobody says another', null, undefined, { theme: 'normal', theme_lv: 0 }, true],
  ])('%s', async (_story, stored, display, current, isStored) => {
    await DB.put(storageKeys.LOCAL_THEME_V2, stored);
    // Spying on a method that is already spied on returns the same spy with its earlier calls,
    // among them the put above. Clearing it leaves only what the action writes.
    const put = jest.spyOn(DB, 'put').mockClear();
    answerWith(1000, { display });
    const { dispatch, actions } = createTestStore();
    dispatch(checkOpenRegister());
    // The stored theme is read asynchronously, so the theme action comes after `dispatch` has
    // returned.
    await settled();
    expect(actions.map(({ type }) => type)).toEqual([
      'check_open_register',
      'UPDATE_APP_CONFIG',
      'INTI_APP_THEME_MAP',
    ]);
    expect(actions.at(-1)?.payload).toEqual(current);
    expect(put.mock.calls).toEqual(isStored ? [[storageKeys.LOCAL_THEME_V2, current]] : []);
  });
});

it('hands the configuration to the host and its telemetry part to telemetry', () => {
  const host = installHost();
  const apply = jest.spyOn(perfReporter, 'applyVersionedRemoteConfig').mockReturnValue(undefined as any);
  const { dispatch } = createTestStore();
  answerWith(1000, { home: 1 });
  dispatch(checkOpenRegister());
  expect(apply).not.toHaveBeenCalled();
  // The presence of the key decides, not its value: a configuration without `perf_reporting`
  // leaves telemetry alone, while null is handed on.
  answerWith(1000, { perf_reporting: null });
  dispatch(checkOpenRegister());
  expect(apply).toHaveBeenCalledWith(null);
  expect(host.sent('ACTION_RACT_APP_CONFIG')).toEqual([{ home: 1 }, { perf_reporting: null }]);
  expect(get.mock.lastCall?.[0]).toBe('/config?platform=android');
});

it('keeps what it had when a load fails, and notes why', () => {
  const { dispatch, getState, actions } = createTestStore();
  answerWith(1000, { room_price: 5 });
  dispatch(getAudioConfig());
  answerWith(1101);
  dispatch(checkOpenRegister());
  // The failed load notes its code and leaves the price of the other request in place. A request
  // that never reached the server is noted as 0 further down.
  expect(getState().checkRegisterReducer).toMatchObject({ audioConfig: { room_price: 5 }, code: 1101 });
  get.mockImplementation((_path, _onResult, onError, onEnd) => {
    onError?.(new Error('offline'));
    onEnd?.(false);
  });
  dispatch(getAudioConfig());
  expect(getState().checkRegisterReducer).toMatchObject({ audioConfig: { room_price: 5 }, code: 0 });

  const before = actions.length;
  // This call still meets the offline answer set above, and the next one gets code 1004. Neither
  // may dispatch anything, so the count of actions stays the same.
  dispatch(taskInfo());
  answerWith(1004);
  dispatch(taskInfo());
  expect(actions).toHaveLength(before);
  answerWith(1000, { complete: 3 });
  dispatch(taskInfo());
  expect(getState().taskInfoReducer.data).toEqual({ complete: 3 });
});

it('of what a former user asked for, takes only the configuration of the voice rooms', () => {
  const { dispatch, getState } = createTestStore();
  dispatch({ type: legacyActionTypes.USER_INFO, data: ming });
  const answers: (() => void)[] = [];
  get.mockImplementation((_path, onResult) => {
    answers.push(() => onResult(1000, 'ok', { room_price: 5 } as never));
  });
  dispatch(checkOpenRegister());
  dispatch(getAudioConfig());
  // Only the number of sign-ins changes; the store still says that somebody is signed in. Both
  // answers arrive after this, and just the price may be taken.
  beginSignIn();
  for (const answer of answers) answer();
  expect(getState().checkRegisterReducer).toMatchObject({ audioConfig: { room_price: 5 }, data: null });
});

it('lets no price of a request that hung replace a newer one', () => {
  jest.useFakeTimers();
  const { dispatch, getState } = createTestStore();
  const answers: ((price: number) => void)[] = [];
  get.mockImplementation((_path, onResult) => {
    answers.push((price) => onResult(1000, 'ok', { room_price: price } as never));
  });
  for (let count = 0; count < 2; count += 1) dispatch(getAudioConfig());
  // Both requests must have gone out by now with the first still unanswered; otherwise there is no
  // second callback and 500 never arrives.
  jest.advanceTimersByTime(5000);
  answers[1]?.(500);
  // The older request answers last, and its 300 must not replace the 500.
  answers[0]?.(300);
  expect(getState().checkRegisterReducer.audioConfig).toEqual({ room_price: 500 });
  jest.useRealTimers();
});

it('names every resource of a theme by itself', () => {
  const keys = Object.entries(themeResourceKeys);
  // A new key has to raise this number too, so that none is added or lost unnoticed.
  expect(keys).toHaveLength(65);
  expect(keys.every(([key, value]) => key === value)).toBe(true);
});
