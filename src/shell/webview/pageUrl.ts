import { simpleApi } from '@/core/api/simpleApi';
import { parseQueryString } from '@/core/utils/commonUtils';
import { fullPageAddress, identityNames, isOwnPage } from '@/ui/webPage/pageAddress';

/** The address of a page with what it may know: the client always, the access token only if the page is the app's own. */
export function pageUrlOf(url: string, needToken: boolean): string {
  const address = fullPageAddress(url);
  const headers = simpleApi.getHeaders();
  const token = needToken && isOwnPage(address) ? headers['x-access-token'] : '';
  const identity = identityNames.map((name) => `&${name}=${headers[name] ?? ''}`).join('');
  return `${address}${address.includes('?') ? '&' : '?'}access_token=${token ?? ''}${identity}`;
}

/** The title that an address carries in its query, "" without one. */
export function titleInUrl(address: string): string {
  let readable = address;
  try {
    readable = decodeURIComponent(address);
  } catch {
    // "100%" is a title, too.
  }
  return parseQueryString(readable).title ?? '';
}
