const MASK = '***';
const secretName = /password|passwd|pwd|token/i;
const secretInQuery = /([?&][^=&"]*(?:password|passwd|pwd|token)[^=&"]*=)[^&"]*/gi;

/** The key of a request: its address and its body as JSON text. */
const requestKey = /^(\{"api":"(?:[^"\\]|\\.)*","body":).*\}$/s;

/** A plain copy to print: persistent structures become plain data, passwords and tokens are hidden. */
export function maskSecrets(value: unknown, seen: readonly unknown[] = []): unknown {
  if (typeof value === 'string') {
    return value.replace(requestKey, `$1"${MASK}"}`).replace(secretInQuery, `$1${MASK}`);
  }
  if (typeof value !== 'object' || value === null) return value;
  if (seen.includes(value)) return '(itself)';
  const around = [...seen, value];
  const plain = toPlain(value);
  if (Array.isArray(plain)) return plain.map((element) => maskSecrets(element, around));
  return Object.fromEntries(
    Object.entries(plain).map(([name, member]) => [
      name,
      secretName.test(name) && member && typeof member !== 'boolean' ? MASK : maskSecrets(member, around),
    ]),
  );
}

function toPlain(value: object): object {
  if (value instanceof Error) return { ...value, message: value.message };
  const convert = (value as { toJS?: () => object }).toJS;
  return typeof convert === 'function' ? convert.call(value) : value;
}
