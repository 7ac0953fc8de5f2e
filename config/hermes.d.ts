// Hermes has these of ES2023, but not `toSorted`, which TypeScript's library of that year would bring with them.
interface ReadonlyArray<T> {
  findLast<S extends T>(
    predicate: (value: T, index: number, array: readonly T[]) => value is S,
  ): S | undefined;
  findLast(predicate: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(predicate: (value: T, index: number, array: readonly T[]) => unknown): number;
  toReversed(): T[];
}

interface Array<T> extends Pick<ReadonlyArray<T>, "findLast" | "findLastIndex" | "toReversed"> {}
