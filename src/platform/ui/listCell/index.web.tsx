import { useFlashListContext } from '@shopify/flash-list';
import { type ReactNode, useDeferredValue, useLayoutEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ListCellProps } from './types';

/** Whether the list, which is new, draws only its window so far, and this cell lies beyond it. */
function useIsBeyondFirstPaint(index: number): boolean {
  // The compiler can't see that the list scrolls.
  'use no memo';
  const list = useFlashListContext()?.getRef();
  if (list?.props.drawDistance !== 0) return false;
  const { startIndex, endIndex } = list.computeVisibleIndices();
  return index < startIndex || index > endIndex;
}

/** What the cell shows: a new list is painted before the cells beyond its window follow it. */
function useContent(index: number, newest: ReactNode) {
  const isBeyond = useIsBeyondFirstPaint(index);
  const isPainted = useDeferredValue(newest) === newest;
  const [shown, setShown] = useState(newest);
  if (shown === newest || (isBeyond && !isPainted)) return shown;
  setShown(newest);
  return newest;
}

/** Cells that are used again lie in the page in any order: keys and readers take them by their index. */
export function ListCell({ index, ref, onLayout, children, ...view }: ListCellProps) {
  const content = useContent(index, children);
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
  return (
    <View {...view} ref={ref} onLayout={tellSize}>
      {content}
    </View>
  );
}
