/** Whether a field takes the new text: any without a pattern, else one in which the pattern is found. */
export function acceptedBy(pattern: RegExp | string | undefined, text: string): boolean {
  return !pattern || text.search(pattern) >= 0;
}
