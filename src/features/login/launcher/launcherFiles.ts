import { files } from '@/core/platform/files';

export const cacheDirectory = () => `${files.cacheDirectory()}/app-launcher-cache`;
/** Downloads lie here until they are complete. */
export const tmpDirectory = () => `${cacheDirectory()}/tmp`;

/** 14 hexadecimal digits that stand for an address in file names, the same in every run. */
export function hashText(text: string): string {
  // Two running products of 32 bits, mixed at the end; 53 bits of them are kept.
  let high = 0xdeadbeef;
  let low = 0x41c6ce57;
  for (let at = 0; at < text.length; at++) {
    const code = text.charCodeAt(at);
    high = Math.imul(high ^ code, 2654435761);
    low = Math.imul(low ^ code, 1597334677);
  }
  high = Math.imul(high ^ (high >>> 16), 2246822507) ^ Math.imul(low ^ (low >>> 13), 3266489909);
  low = Math.imul(low ^ (low >>> 16), 2246822507) ^ Math.imul(high ^ (high >>> 13), 3266489909);
  return (4294967296 * (2097151 & low) + (high >>> 0)).toString(16).padStart(14, '0');
}

/** What the file names of an address begin with; all have the same length. */
export const cacheNamePrefix = hashText;
export const PREFIX_LENGTH = 14;

/** The ending of the address's last part, ".png" when it has none. */
export function extensionOf(address: string): string {
  const tail = address.slice(Math.max(address.lastIndexOf('/'), 0));
  const query = tail.indexOf('?');
  // `substring` puts its bounds in order: a full stop within the query counts too.
  const candidate = query < 0 ? tail : tail.substring(tail.lastIndexOf('.'), query);
  const dot = candidate.indexOf('.');
  return dot < 0 ? '.png' : candidate.slice(dot).replace(/[^\w.-]/g, '');
}

/** Four random hexadecimal digits. */
const s4 = () => (65536 + Math.floor(Math.random() * 65536)).toString(16).slice(1);

export const randomName = () => `${s4()}${s4()}-${s4()}-${s4()}-${s4()}-${s4()}${s4()}${s4()}`;
