import { buildConfig } from '@/constants/buildConfig';
import { perfReporter } from '@/core/perf/perfReporter';
import { CoustomError, callAnyApi, requireGetParam, requireParam } from './callApi';

afterEach(() => {
  buildConfig.DEBUG = true;
  perfReporter.applyRemoteConfig(undefined);
});

test.each<[any, string, string]>([
  [{}, '?', '?'],
  [{ a: '' }, '&', ''],
  [{ a: '', b: 2 }, '?', '?b=2'],
  [{ a: '' }, '&', ''],
  [{ a: undefined, b: null, c: false, d: 0 }, '', 'a=&b=&c=false&d=0'],
  [{ q: 'R&B #1', phone: '+86 1', done: '%E4=' }, '&', '&q=R%26B %231&phone=+86 1&done=%E4='],
  [undefined, '?', ''],
  ['text', '?', ''],
])('the query of %j begun with "%s" is %s', (params, prefix, query) => {
  expect(requireGetParam(params, prefix)).toBe(query);
  if (prefix === '?') expect(requireParam(params)).toBe(query);
});

test.each<[object, string]>([
  [
    { apis: 1 },
    '不支持的参数:apis,只能使用以下参数:api,success,fail,handleError,done,finallyCallback,body,headers,',
  ],
  [{ api: 1 }, '接口地址必须是字符串'],
  [{ success: undefined }, 'success 参数必须传'],
  [{ loading: 1 }, 'loading参数必须是bool'],
  [{ cache: 'SOME' }, 'cache参数必须是cache中定义的类型'],
  [{ cache: 'ONLY_CACHE' }, '当cache类型为ONLY_CACHE时，cacheMap中必须指定失效时间'],
  [{ method: 'PUT' }, 'method参数只能是POST或GET'],
  [{ done: 'x', timeout: 'y' }, 'done 必须为函数'],
])('only a debug build refuses %j', (fault, message) => {
  const options = { api: '/x', success: 'X', loading: false, ...fault } as any;
  expect(() => callAnyApi(options)).toThrow(message);
  buildConfig.DEBUG = false;
  expect(() => callAnyApi(options)).not.toThrow();
});

test('a request begins a trace, or continues its caller’s', () => {
  const options = { api: '/x', success: 'X' };
  expect(callAnyApi({ ...options, perfSampled: false }).payload.perfSampled).toBe(false);

  perfReporter.applyRemoteConfig({ enabled: true, sample_rate: 1, direct_submit_enabled: true });
  const own = callAnyApi({ ...options, perfSampled: false }).payload;
  expect(own).toMatchObject({ api: '/x', perfSampled: true, perfTraceId: expect.stringMatching(/^api-/) });
  expect(own.perfSampleValue).toBeLessThan(1);

  const given = callAnyApi({ ...options, perfTraceId: 't', perfConfigGeneration: 3 }).payload;
  expect(given).toMatchObject({ perfTraceId: 't', perfSampled: true, perfConfigGeneration: 3 });
  expect(given.perfSampleValue).toBeUndefined();
});

test('a refusal always has its details', () => {
  const error = new CoustomError('no', 1008);
  expect(error).toBeInstanceOf(Error);
  expect(error).toMatchObject({ message: 'no', code: 1008, name: 'CoustomError', data: {}, others: {} });
});
