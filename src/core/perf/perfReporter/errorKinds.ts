/**
 * Reduces what is known about a failure to a small fixed vocabulary. Types are compared with known
 * names and then with patterns, stages with known names alone, and codes pass only as numbers. A
 * missing value gives undefined, while one that fits nothing becomes 'other' or 'non_numeric'.
 */
const knownTypes = new Set([
  'native_callback_error',
  'native_callback_timeout',
  'native_method_missing',
  'native_result_code',
  'json_parse_fallback',
]);

/** The first match decides. */
const typeRules: readonly [pattern: RegExp, type: string][] = [
  [/timeout|超时/, 'timeout'],
  [/network|网络/, 'network'],
  [/abort|cancel/, 'cancelled'],
  [/json|parse/, 'parse_error'],
  [/business|code/, 'business_error'],
  [/^typeerror$/, 'type_error'],
];

const knownStages = new Set([
  'timeout',
  'network',
  'request',
  'token_invalid',
  'ban',
  'handled_business_code',
  'business_code',
]);

const lowerCased = (value: unknown) => String(value ?? '').toLowerCase();

/** Error texts can hold anything, so only their kind is sent. */
export function normalizeErrorType(value: unknown): string | undefined {
  const text = lowerCased(value);
  // Known names pass before the rules are tried, which would turn 'native_result_code' into
  // 'business_error'.
  if (text === '' || knownTypes.has(text)) return text || undefined;
  return typeRules.find(([pattern]) => pattern.test(text))?.[1] ?? 'other';
}

export function normalizeErrorStage(value: unknown): string | undefined {
  const text = lowerCased(value);
  if (text === '') return undefined;
  return knownStages.has(text) ? text : 'other';
}

export function normalizeErrorCode(value: unknown): number | 'non_numeric' | undefined {
  if (value === undefined || value === null) return undefined;
  if (typeof value === 'number' && Number.isFinite(value)) return value;
  // '1005' becomes 1005; 'E1' and '1.5' become 'non_numeric'.
  if (typeof value === 'string' && /^-?\d+$/.test(value.trim())) return Number(value);
  return 'non_numeric';
}
