/** A flag, or a sign with its accents, skin tone or variant, and all that is joined to it. */
const character =
  /(?:[\u{1F1E6}-\u{1F1FF}]{2}|\r\n|.)[\u0300-\u036f\u20d0-\u20ff\ufe00-\ufe0f\u{1F3FB}-\u{1F3FF}\u{E0020}-\u{E007F}]*(?:\u200d.[\u20d0-\u20ff\ufe0f\u{1F3FB}-\u{1F3FF}]*)*/gsu;

/** The characters of a text as a reader counts them: a joined emoji is one. */
export const charactersOf = (text: string): readonly string[] => text.match(character) ?? [];

/** How much is the same at the beginning of two texts, or lists of characters, and then at their end. */
export function samePartsOf(
  before: ArrayLike<string>,
  changed: ArrayLike<string>,
): { start: number; end: number } {
  let [start, end] = [0, 0];
  while (start < before.length && before[start] === changed[start]) start += 1;
  const most = Math.min(before.length, changed.length) - start;
  while (end < most && before[before.length - 1 - end] === changed[changed.length - 1 - end]) end += 1;
  return { start, end };
}

/**
 * A changed text within its greatest length, which counts as `length` does. What stood there stays: of the text that
 * was added, only as many whole characters are taken as there is room for. A text that was too long before may shrink.
 */
export function fitText(before: string, changed: string, maxLength: number): string {
  const most = Math.max(maxLength, before.length);
  if (changed.length <= most) return changed;
  const characters = charactersOf(changed);
  const same = samePartsOf(charactersOf(before), characters);
  const rest = characters.length - same.end;
  let end = rest;
  for (let { length } = changed; length > most && end > same.start; ) length -= characters[--end]!.length;
  return [...characters.slice(0, end), ...characters.slice(rest)].join('');
}
