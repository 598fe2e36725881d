/** A flag, or a sign with its accents, skin tone or variant, and all that is joined to it. */
const character =
  /(?:[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|.)[\u0300-\u036f\u20d0-\u20ff\ufe00-\ufe0f\u{1F3FB}-\u{1F3FF}\u{E0020}-\u{E007F}]*(?:\u200d.[\u20d0-\u20ff\ufe0f\u{1F3FB}-\u{1F3FF}]*)*/gsu;

const charactersOf = (text: string): readonly string[] => text.match(character) ?? [];

/**
 * A changed text within its greatest length, which counts as `length` does. What stood there stays: of the text that
 * was added, only as many whole characters are taken as there is room for. A text that was too long before may shrink.
 */
export function fitText(before: string, changed: string, maxLength: number): string {
  const most = Math.max(maxLength, before.length);
  if (changed.length <= most) return changed;

  const [old, now] = [charactersOf(before), charactersOf(changed)];
  let start = 0;
  while (start < old.length && old[start] === now[start]) start += 1;
  let kept = 0;
  while (kept < old.length - start && old.at(-1 - kept) === now.at(-1 - kept)) kept += 1;

  const rest = now.length - kept;
  let end = rest;
  for (let { length } = changed; length > most && end > start; ) length -= now[--end]!.length;
  return [...now.slice(0, end), ...now.slice(rest)].join('');
}
