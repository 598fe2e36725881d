/*
 * Parses six texts of 50,000 characters that are hard on a pattern matcher, and reports the
 * slowest.
 */
import { textRuns } from '@/features/square/shared/text/textRuns';
import { type BenchRow, timeOf } from '../row';

const LENGTH = 50_000;
const filled = (start: string, piece: string) => start.padEnd(LENGTH, piece);

/** Texts that make usual address patterns backtrack, or that are all matches. */
const texts = [
  filled('http://', 'a.'),
  filled('http://a', '.'),
  filled('www.', 'a-'),
  filled('', 'http:/'),
  filled('', 'www.a '),
  filled('', '#'),
];

const row: BenchRow = {
  name: 'the worst post text of 50,000 characters parsed',
  goal: 'under 20 ms',
  run: () => ({
    value: Math.max(...texts.map((text) => timeOf(() => textRuns(text, ['#夜跑#', '#c++#', '###a#']), 1, 5))),
    unit: 'ms',
  }),
};
export default row;
