import { useRef } from 'react';
import type { SectionList } from 'react-native';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';

/** Scrolls a sectioned list to a row a moment later, when what made it necessary has been drawn. */
export function useScrollToRow<Item, Section>() {
  const list = useRef<SectionList<Item, Section>>(null);
  const timer = useTimer();

  function scrollTo(sectionIndex: number, row: number, delay: number) {
    timer.start(delay, () => {
      // The first place of a section is its header's.
      const place = { sectionIndex, itemIndex: row + 1, viewPosition: 0, animated: true };
      list.current?.scrollToLocation(place);
    });
  }
  return { list, scrollTo };
}
