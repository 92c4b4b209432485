/** Fails when the work has not ended in time. The work itself goes on. */
export function withinTenSeconds<Result>(work: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("No answer within ten seconds")), 10_000);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
