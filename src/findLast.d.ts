// TypeScript has these two only together with functions that older browsers lack.
interface ReadonlyArray<T> {
  findLast<S extends T>(
    isWanted: (value: T, index: number, array: readonly T[]) => value is S,
  ): S | undefined;
  findLast(isWanted: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number, array: readonly T[]) => unknown): number;
}
interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex'> {}
