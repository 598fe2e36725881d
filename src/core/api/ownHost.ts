import { settings } from '@/constants/settings';
import { simpleApi } from './simpleApi';

interface Options {
  /** Whether an own domain itself counts too, not only the names below it. */
  bareDomain?: boolean;
  /** The API server's address; by default the one in use. */
  apiHost?: string;
}

/** Scheme, then everything up to the first character that ends the host for some reader of addresses. */
const authority = /^https?:\/\/([^/?#\\]*)/i;
/** A host name behind an optional user part and before an optional port. */
const host = /^(?:.*@)?([\w-]+(?:\.[\w-]+)*)(?::\d*)?$/;

export const isWebAddress = (address: string): boolean => authority.test(address);

/**
 * The host name in a finished web address, in lower case; none when the address is in the least unusual.
 * It uses no `URL`, which differs between the engines that run this app.
 */
function hostOf(address: string): string | undefined {
  const found = authority.exec(address)?.[1]?.match(host)?.[1];
  return found?.toLowerCase();
}

/** The host name when it is the API server's or in one of the app's own domains. */
function ownHostOf(address: string, options: Options = {}): string | undefined {
  const { bareDomain = false, apiHost = simpleApi.getHost() } = options;
  const name = hostOf(address);
  if (!name) return undefined;
  const isOwn =
    name === hostOf(apiHost) ||
    settings.ownDomainSuffixes.some(
      (domain) => name.endsWith(`.${domain}`) || (bareDomain && name === domain),
    );
  return isOwn ? name : undefined;
}

/**
 * The one rule for who gets the user's access token: give the finished address, as it will be opened.
 * Foreign and unreadable addresses never get it.
 */
export function mayGetToken(address: string, options?: Options): boolean {
  return ownHostOf(address, options) !== undefined;
}
