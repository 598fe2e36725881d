import { fromJS } from 'immutable';
import type { TestAction } from '@/testing/store';
import { loadingReducer } from './loadingReducer';
import { propsReducer } from './propsReducer';
import { systemMessageReducer } from './systemMessageReducer';

it('shows the loading overlay until every operation has ended', () => {
  const steps: [type: string, disabledTouch: boolean, count: number, disabled: boolean][] = [
    ['HIDE_LOADING', false, 0, false],
    ['SHOW_LOADING', true, 1, true],
    ['SHOW_LOADING', false, 2, true],
    ['HIDE_LOADING', false, 1, false],
    ['HIDE_LOADING', false, 0, false],
    ['HIDE_LOADING', false, 0, false],
  ];
  let state = loadingReducer(undefined, { type: '' });
  for (const [type, disabledTouch, count, disabled] of steps) {
    state = loadingReducer(state, { type, disabledTouch });
    expect(state.toObject()).toEqual({ count, disabledTouch: disabled });
  }
});

it('adds the id that the host reports to the launch properties', () => {
  const launched = fromJS({ host: 'http://h.example' }) as any;
  const report = (solarId: string) => ({ type: 'UPDATE_UPDATE_SOLAR_ID', payload: { solarId } });
  expect(propsReducer(launched, report(''))).toBe(launched);
  expect(propsReducer(launched, report('s-1')).toJS()).toEqual({ host: 'http://h.example', solar_id: 's-1' });
});

it('shows a warning as a dialog, and replaces it by the next', () => {
  const warning = (type: string, data?: object): TestAction => ({ type, response: { code: 1000, data } });
  const dialog = { type: 'dialog', text: '服务器维护', title: '提示', id: 3, time: 9, extra: 1 };

  const shown = systemMessageReducer(undefined, warning('GET_GAME_WARING', dialog));
  expect(shown.message.toObject()).toEqual({
    visible: true,
    type: 'dialog',
    text: '服务器维护',
    title: '提示',
    id: 3,
    time: 9,
  });
  const replaced = systemMessageReducer(shown, warning('GET_SERVER_WARING', { type: 'toast', text: '稍后' }));
  expect(replaced.message.visible).toBe(false);
  const quiet = systemMessageReducer(shown, warning('GET_SERVER_WARING'));
  expect(quiet.message.visible).toBe(false);
  expect(systemMessageReducer(quiet, warning('GET_SERVER_WARING'))).toBe(quiet);
  expect(systemMessageReducer(quiet, { type: 'CLOSE_WARING_MESSAGE' })).toBe(quiet);
});
