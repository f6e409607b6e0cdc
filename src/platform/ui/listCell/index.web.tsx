import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import type { ListCellProps } from './types';

/** Cells that are used again lie in the page in any order: keys and readers take them by their index. */
export function ListCell({ index, ref, ...view }: ListCellProps) {
  useLayoutEffect(() => {
    const cell = ref.current as unknown as HTMLElement | null;
    cell?.style.setProperty('reading-order', String(index));
    cell?.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [ref, index]);
  return <View {...view} ref={ref} />;
}
