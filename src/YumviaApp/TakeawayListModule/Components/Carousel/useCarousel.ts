/*
 * Keeps a row of cards and its arrows in step. The measured layout gives the card width, which
 * turns a card's index into a scroll offset and back. Arrow presses and scroll events write the
 * same index, held in a ref so that changing it draws nothing, while the two end flags are state.
 */
import { useEffect, useRef, useState } from 'react';
import type {
  FlatList,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native';
import { ARROW_DIRECTION } from '../../TakeawayListConstants';

export type ArrowDirection = (typeof ARROW_DIRECTION)[keyof typeof ARROW_DIRECTION];

const UNMEASURED_CARD_WIDTH = 300;
const ONE_AND_A_PEEK = 1.4;
const NEAR_THE_END = 10;

/** The width of a row's cards, and the stepping through them by arrows. */
export function useCarousel<Item>(items: readonly Item[], numColumns: number) {
  const list = useRef<FlatList<Item>>(null);
  const firstInView = useRef(0);
  const [rowWidth, setRowWidth] = useState(0);
  const [isAtStart, setIsAtStart] = useState(true);
  const [isAtEnd, setIsAtEnd] = useState(false);
  // A row of 350 with one column gives 350 / 1.4 = 250, so part of the next card shows. Before the
  // first layout the quotient is 0, which falls through to 300.
  const cardWidth =
    rowWidth / (numColumns === 1 ? ONE_AND_A_PEEK : numColumns) || UNMEASURED_CARD_WIDTH;
  // Ten items in three columns stop at index 7, where the last three fill the row.
  const lastIndex = Math.max(0, items.length - numColumns);

  useEffect(() => {
    firstInView.current = 0;
    setIsAtStart(true);
    setIsAtEnd(false);
  }, [items]);

  function step(direction: ArrowDirection) {
    const from = firstInView.current;
    const to =
      direction === ARROW_DIRECTION.RIGHT ? Math.min(from + 1, lastIndex) : Math.max(from - 1, 0);
    if (to === from) return;
    firstInView.current = to;
    list.current?.scrollToOffset({ offset: to * cardWidth, animated: true });
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    // Rounds to the nearest card: at a width of 300, an offset of 460 counts as card 2. A bounce
    // past the start gives a negative offset, held at 0.
    firstInView.current = Math.max(0, Math.round(x / cardWidth));
    setIsAtStart(x <= 0);
    setIsAtEnd(
      firstInView.current >= lastIndex ||
        x + rowWidth >= nativeEvent.contentSize.width - NEAR_THE_END,
    );
  }

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A page behind another one measures nothing.
    if (layout.width > 0) setRowWidth(layout.width);
  }

  return { list, cardWidth, isAtStart, isAtEnd, step, onScroll, onLayout };
}
