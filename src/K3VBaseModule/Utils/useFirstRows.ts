import { useDeferredValue } from 'react';

/** When a long page gets its rows, those that fill a window are painted first, the others right behind. */
export function useFirstRows<Row>(rows: readonly Row[], count: number): readonly Row[] {
  const isWhole = useDeferredValue(rows.length > 0, false);
  return isWhole ? rows : rows.slice(0, count);
}
