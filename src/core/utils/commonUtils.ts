export const fileHeader1 = 'file:';
export const fileHeader2 = 'file://';

/** 6 to 16 ASCII letters and digits, at least one of each. */
export function checkPassWord(password: string | null | undefined): boolean {
  return !!password && /^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]{6,16}$/.test(password);
}

/** The value of a parameter; links pass through several hands, so it may be encoded twice. */
export function getParamValue(address: string | null | undefined, name: string): string | null {
  if (!address) return null;
  const escaped = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const raw = new RegExp(`[?&]${escaped}=([^&]+)`).exec(address)?.[1];
  if (raw === undefined) return null;
  let value = raw;
  try {
    value = decodeURIComponent(value);
    value = decodeURIComponent(value);
  } catch {
    // what could be decoded so far
  }
  return value;
}

/** The parameters after the first "?", or of the whole text, with their values as written. */
export function parseQueryString(address: string | null | undefined): Record<string, string | undefined> {
  const parameters: Record<string, string | undefined> = {};
  if (!address) return parameters;
  for (const piece of address.slice(address.indexOf('?') + 1).split('&')) {
    const [name, value] = piece.split('=');
    if (name) parameters[name] = value;
  }
  return parameters;
}

/**
 * The text between "//" and the next "/", port included. It says nothing about who gets the
 * request: whether a host may see the access token is asked elsewhere.
 */
export function getDomainName(address: string | null | undefined): string {
  return address?.split('/')[2] ?? '';
}

/** Hands over the path without the first occurrence of the prefix. */
export function filePathFormat(prefix: string, path: string, callback: (path: string) => void): void {
  callback(path && prefix ? path.replace(prefix, () => '') : path);
}

/** Hands over the path as a "file://" address. */
export function regroupFilePath(path: string, callback: (path: string) => void): void {
  callback(!path || path.includes(fileHeader1) ? path : fileHeader2 + path);
}

/** #rgb or #rrggbb with an opacity; any other colour comes back in lower case. */
export function colorRgba(color: string, opacity = 1): string {
  const lower = color.toLowerCase();
  const digits = /^#([0-9a-f]{3}|[0-9a-f]{6})$/.exec(lower)?.[1];
  if (!digits) return lower;
  const long = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const [r, g, b] = [0, 2, 4].map((at) => Number.parseInt(long.slice(at, at + 2), 16));
  return `rgba(${r},${g},${b},${opacity})`;
}
