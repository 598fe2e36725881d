/** Fails with this message when the work takes longer; the work itself goes on. */
export function withTimeout<Result>(work: Promise<Result>, ms: number, message = 'timeout'): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
