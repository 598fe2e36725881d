import { isWebAddress, mayGetToken } from '@/core/api/ownHost';
import { simpleApi } from '@/core/api/simpleApi';

/** Request headers by which pages learn about the client; they go into the address under the same names. */
export const identityNames = ['lg', 'v', 'sv', 'pt', 'did', 'app', 'pid'] as const;

/** The address of a page that is given in full or as a path on the API server. */
export function fullPageAddress(url: string): string {
  // Any other scheme counts as a path: a link must not have a local file or a script loaded.
  return isWebAddress(url.trim()) ? url : simpleApi.getHost() + url;
}

/** Whether the page at this finished address may see the user's access token, and the user's friends. */
export const isOwnPage = (address: string): boolean => mayGetToken(address, { bareDomain: true });
