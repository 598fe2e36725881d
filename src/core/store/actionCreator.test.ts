import { buildConfig } from '@/constants/buildConfig';
import { actionCreator } from './actionCreator';

const make = actionCreator as (description: any) => any;
const isDebug = buildConfig.DEBUG;
afterEach(() => {
  buildConfig.DEBUG = isDebug;
});

it('gives reducers a payload to read from, and keeps null', () => {
  expect(make({ type: 'A' })).toEqual({ type: 'A', payload: {} });
  buildConfig.DEBUG = true;
  expect(make({ type: 'A', payload: null }).payload).toBeNull();
});

it('refuses a wrong type or payload in debug builds only', () => {
  buildConfig.DEBUG = true;
  expect(() => make({ type: 7 })).toThrow('action 的type 必须是actionType中定义的');
  expect(() => make({ type: 'A', payload: 'text' })).toThrow('payload 必须是object');
  buildConfig.DEBUG = false;
  expect(make({ type: 7, payload: 'text' })).toMatchObject({ type: 7, payload: 'text' });
});
