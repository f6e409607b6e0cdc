import { useLayoutEffect } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ListCellProps } from './types';

/** Cells that are used again lie in the page in any order: keys and readers take them by their index. */
export function ListCell({ index, ref, onLayout, ...view }: ListCellProps) {
  useLayoutEffect(() => {
    const cell = ref.current as unknown as HTMLElement | null;
    cell?.style.setProperty('reading-order', String(index));
    cell?.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [ref, index]);

  function tellSize(event: LayoutChangeEvent) {
    try {
      onLayout?.(event);
    } catch {
      // The list has become shorter meanwhile, and fails at a row that it no longer has.
    }
  }
  return <View {...view} ref={ref} onLayout={tellSize} />;
}
