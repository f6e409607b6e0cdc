import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import { pageGeometry } from '#/platform/page/pageGeometry';
import { usePaneFocus } from '#/platform/ui/paneFocus';

/** By which the page finds the bill, and its end. */
export const BILL_ID = 'basket_bill';
export const BILL_END_ID = 'basket_bill_end';

const ROOM_ABOVE = 12;
/** The bill's own room below its last row. */
const ROOM_BELOW = 10;

/** On a wide page the bill may end below what the basket's list shows, while its total is in view. */
export function useBillBelow() {
  const [isBelow, setIsBelow] = useState(false);
  const [presses, setPresses] = useState(0);
  const height = useRef(Number.POSITIVE_INFINITY);
  const bill = usePaneFocus(presses);
  const look = () =>
    setIsBelow((pageGeometry.topOf(BILL_END_ID) ?? 0) > height.current + ROOM_BELOW);
  const list: Partial<ScrollViewProps> = {
    scrollEventThrottle: 50,
    onScroll: look,
    onContentSizeChange: look,
    onLayout({ nativeEvent }) {
      height.current = nativeEvent.layout.height;
      look();
    },
  };
  return {
    isBelow,
    bill,
    list,
    show() {
      setPresses(presses + 1);
      pageGeometry.scrollTo(BILL_ID, ROOM_ABOVE);
    },
  };
}
