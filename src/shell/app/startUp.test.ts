import type { Map as ImmutableMap } from 'immutable';
import { buildConfig } from '@/constants/buildConfig';
import { simpleApi } from '@/core/api/simpleApi';
import { perfReporter } from '@/core/perf/perfReporter';
import * as styles from '@/core/utils/sizes';
import { installHost, installHttp, setPlatform } from '@/testing';
import { startUp } from './startUp';

const printing = { ...console };
// A debug build prints every action.
buildConfig.DEBUG = false;
const launch = {
  host: 'https://api.test',
  version: '2.0',
  v: '',
  sv: 77,
  did: 'device-1',
  em: '',
  channel: '官方',
  statusBarHeight: 31,
  gps_adid: 'g-1',
  nested: { list: [1] },
};

beforeEach(() => {
  setPlatform('android');
  installHost();
  installHttp(() => 'offline');
});
afterEach(() => Object.assign(console, printing));

test('the launch properties reach the store, the simple client, telemetry and the layout', () => {
  const configure = jest.spyOn(perfReporter, 'configure');
  const { getState } = startUp(launch as any);

  const { props, adjust } = getState();
  const held: ImmutableMap<string, unknown> = props;
  expect([held.get('host'), held.getIn(['nested', 'list', 0])]).toEqual(['https://api.test', 1]);
  expect(adjust.adjustData.gps_adid).toBe('g-1');
  expect(simpleApi.getHost()).toBe('https://api.test');
  expect(simpleApi.getHeaders()).toMatchObject({
    'x-access-token': '',
    app: 'zuvovere',
    pt: 'android',
    v: '',
    sv: '77',
    did: 'device-1',
    pid: '',
    em: '',
    channel: '官方',
  });
  expect(configure).toHaveBeenCalledWith({
    appVersion: '2.0',
    buildNumber: '77',
    rnBundleVersion: '',
    serverUrl: expect.stringContaining('/api/perf/events'),
  });
  expect(styles.NAV_PADDING).toBe(31);
});

test('a host that hands over nothing is no obstacle, and a release build prints nothing', () => {
  const print = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { dispatch, getState } = startUp({} as any);
  // biome-ignore lint/suspicious/noConsole: whether it prints is the question
  console.error('unheard');
  expect(print).not.toHaveBeenCalled();
  expect(dispatch(undefined)).toBeUndefined();
  expect(getState().props.size).toBe(0);
  expect(simpleApi.getHeaders()).toMatchObject({ v: '', sv: '', did: '', channel: '' });
});
