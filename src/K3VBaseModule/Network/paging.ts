/** -1 when the present page is the last. */
export const getNextPage = (current: number, last: number): number =>
  current < last ? current + 1 : -1;
