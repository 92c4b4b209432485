// What the phones' engine has of the language's later editions, beyond the one that `tsconfig.json` names.
interface ReadonlyArray<T> {
  findLast(matches: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(matches: (value: T, index: number) => unknown): number;
}

interface Array<T> extends Pick<ReadonlyArray<T>, "findLast" | "findLastIndex"> {}
