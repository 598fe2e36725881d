/** "" while the field is empty. */
export type Count = number | '';

export interface CountChange {
  count: Count;
  /** Why the count is not what was asked for. */
  problem?: 'zero' | 'over';
}

const capped = (count: number, limit: number): CountChange =>
  count > limit ? { count: limit, problem: 'over' } : { count };

export function stepCount(count: Count, step: 1 | -1, limit: number): CountChange {
  const next = (count || 0) + step;
  return next < 1 ? { count: 1 } : capped(next, limit);
}

/** With `keepsZeros`, only a lone "0" is refused, and "00" stands as 0. */
export function typeCount(digits: string, limit: number, keepsZeros: boolean): CountChange {
  if (digits === '') return { count: '' };
  const isZero = keepsZeros ? digits === '0' : Number(digits) === 0;
  return isZero ? { count: 1, problem: 'zero' } : capped(Number(digits), limit);
}
