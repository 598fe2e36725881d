import type { Mention } from '@/features/square/state/records';

export interface TextRun {
  type: 'plain' | 'url' | 'subject';
  text: string;
}

/** One run of printable ASCII with nothing behind it to fail on: no text can make it backtrack. */
const ADDRESS = /(https?:\/\/|\bwww\.)[!#-;=?-[\]_a-z~]+/gi;
/** At the end of an address these belong to the sentence. */
const SENTENCE_MARKS = ".,;:!?'()[]#";

/** A post's text with its web addresses and its own topics picked out. Addresses win. */
export function textRuns(text: string, validSubject: readonly string[]): TextRun[] {
  const runs: TextRun[] = [];
  let done = 0;
  for (const { 0: found, 1: scheme = '', index } of text.matchAll(ADDRESS)) {
    const address = withoutSentenceMarks(found);
    if (address.length <= scheme.length) continue;
    addSubjectRuns(runs, text.slice(done, index), validSubject);
    runs.push({ type: 'url', text: address });
    done = index + address.length;
  }
  addSubjectRuns(runs, text.slice(done), validSubject);
  return runs;
}

function withoutSentenceMarks(found: string): string {
  // An address may hold a bracket of its own: "…/Wolf_(game)".
  const marks = found.includes('(') ? SENTENCE_MARKS.replace(')', '') : SENTENCE_MARKS;
  let end = found.length;
  while (end > 0 && marks.includes(found.charAt(end - 1))) end--;
  return found.slice(0, end);
}

/** Topics are compared as plain text: users name them, "c++" among others. */
function addSubjectRuns(runs: TextRun[], text: string, validSubject: readonly string[]): void {
  let done = 0;
  for (let at = text.indexOf('#'); at >= 0; at = text.indexOf('#', Math.max(at + 1, done))) {
    const subject = validSubject.find((marked) => text.startsWith(marked, at));
    if (!subject) continue;
    if (at > done) runs.push({ type: 'plain', text: text.slice(done, at) });
    runs.push({ type: 'subject', text: subject });
    done = at + subject.length;
  }
  if (done < text.length) runs.push({ type: 'plain', text: text.slice(done) });
}

export interface MentionRun {
  text: string;
  mention?: Mention;
}

/** A comment's text, cut at the ranges that the server marks as mentions. */
export function mentionRuns(text: string, mentions: readonly Mention[]): MentionRun[] {
  const runs: MentionRun[] = [];
  let done = 0;
  for (const mention of mentions.filter(Boolean).sort((a, b) => a.start_index - b.start_index)) {
    if (done < mention.start_index) runs.push({ text: text.slice(done, mention.start_index) });
    runs.push({ text: text.slice(mention.start_index, mention.end_index), mention });
    done = mention.end_index;
  }
  const rest = text.slice(done);
  return rest ? [...runs, { text: rest }] : runs;
}
