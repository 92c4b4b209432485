/** A promise that somebody else keeps. */
export function createPromise<Value>() {
  let keep!: (value: Value) => void;
  const promise = new Promise<Value>((resolve) => {
    keep = resolve;
  });
  return { promise, keep };
}
