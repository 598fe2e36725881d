import type { WebViewProps } from './webViewTypes';

/**
 * Whether a page that came with this HTTP status gives way to its `error`. With a 4xx some sites send the page all
 * the same; one that draws its own way out can't be counted on to have it then.
 */
export function isErrorStatus(
  status: number,
  { plain, closesItself }: Pick<WebViewProps, 'plain' | 'closesItself'>,
): boolean {
  // Strangers send pages that people need with any status, such as a check for robots.
  return !plain && status >= (closesItself ? 400 : 500);
}
