import { toast } from '@/core/host/toast';

/** What can be wrong with a form, in the order in which it is told. */
export type Checks = readonly (readonly [isWrong: boolean, text: string])[];

/** Tells the first thing that is wrong; false when the form can be sent. */
export function tellFirstProblem(checks: Checks): boolean {
  const problem = checks.find(([isWrong]) => isWrong);
  if (problem) toast(problem[1]);
  return problem !== undefined;
}
