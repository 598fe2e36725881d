export type AboutTarget = 'email' | 'facebook' | 'line' | 'icon';

export interface Sequence {
  /** Steps made. */
  progress: number;
  taps: number;
}

const steps: readonly AboutTarget[] = ['line', 'facebook', 'icon'];
/** With each so many taps an unfinished sequence starts over. */
const WINDOW = 4;

export const untouched: Sequence = { progress: 0, taps: 0 };
export const isRevealed = ({ progress }: Sequence) => progress === steps.length;

/** One tap further on the way to the developer's row. */
export function afterTap(sequence: Sequence, target: AboutTarget): Sequence {
  const next = {
    progress: sequence.progress + (steps[sequence.progress] === target ? 1 : 0),
    taps: sequence.taps + 1,
  };
  return next.taps % WINDOW === 0 && !isRevealed(next) ? untouched : next;
}
