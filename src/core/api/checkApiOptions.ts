import type { AnyRequest } from './apiTypes';
import { cacheMap, cacheType } from './cachePolicy';

type Options = Record<string, unknown>;

const optionNames = [
  'api',
  'success',
  'fail',
  'handleError',
  'done',
  'finallyCallback',
  'body',
  'headers',
  'loading',
  'cache',
  'method',
  'timeout',
  'requestOnlyWhen',
  'noRepeat',
  'noRepeatTime',
  'others',
  'needLogin',
  'checkoutNet',
  'failHandleSecond',
  'successHandleSecond',
  'perfName',
  'perfScene',
  'perfCategory',
  'perfTraceId',
  'perfCallSite',
  'perfSampled',
  'perfSampleValue',
  'perfConfigGeneration',
  'forAll',
] as const satisfies readonly (keyof AnyRequest)[];

const isText = (value: unknown) => typeof value === 'string';
const isFunction = (value: unknown) => typeof value === 'function';
const isTarget = (value: unknown) => isText(value) || isFunction(value);
const isObject = (value: unknown) => typeof value === 'object';
const isBool = (value: unknown) => typeof value === 'boolean';
const isNumber = (value: unknown) => typeof value === 'number';

/** Checks of options that may be left out, in the order in which they are made. */
const optionalChecks: readonly [
  name: keyof AnyRequest,
  passes: (value: unknown, options: Options) => boolean,
  message: string,
][] = [
  ['fail', isTarget, 'fail 必须为actionType中定义的字符串或函数'],
  ['handleError', isTarget, 'handleError 必须为actionType中定义的字符串或函数'],
  ['done', isFunction, 'done 必须为函数'],
  ['finallyCallback', isFunction, 'finallyCallback 必须为函数'],
  ['headers', isObject, 'headers参数必须是object'],
  ['body', isObject, 'body参数必须是object'],
  ['loading', isBool, 'loading参数必须是bool'],
  ['forAll', isBool, 'forAll 必须是bool'],
  ['cache', (value) => Object.hasOwn(cacheType, String(value)), 'cache参数必须是cache中定义的类型'],
  [
    'cache',
    (value, options) => value !== cacheType.ONLY_CACHE || cacheMap.has(String(options.api)),
    '当cache类型为ONLY_CACHE时，cacheMap中必须指定失效时间',
  ],
  ['method', (value) => value === 'POST' || value === 'GET', 'method参数只能是POST或GET'],
  ['timeout', isNumber, 'time 必须是毫秒数'],
  ['requestOnlyWhen', isFunction, 'requestOnlyWhen 必须是一个函数'],
  ['noRepeat', isBool, 'noRepeat 必须是bool'],
  ['needLogin', isBool, 'needLogin 必须是bool'],
  ['noRepeatTime', isNumber, 'noRepeatTime 必须是number'],
  ['checkoutNet', isFunction, 'checkoutNet 必须是function'],
  ['failHandleSecond', isFunction, 'failHandleSecond 必须为函数'],
  ['successHandleSecond', isFunction, 'successHandleSecond 必须为函数'],
];

/** Raises an error that names the first fault of a request's description. */
export function checkApiOptions(given: object): void {
  const options = given as Options;
  for (const name of Object.keys(options)) {
    if (!(optionNames as readonly string[]).includes(name)) {
      throw new Error(`不支持的参数:${name},只能使用以下参数:${optionNames.join(',')}`);
    }
  }
  if (!isText(options.api)) throw new Error('接口地址必须是字符串');
  if (!isTarget(options.success)) {
    throw new Error('success 参数必须传，类型为actionType中定义的字符串或者函数');
  }
  for (const [name, passes, message] of optionalChecks) {
    if (options[name] && !passes(options[name], options)) throw new Error(message);
  }
}
