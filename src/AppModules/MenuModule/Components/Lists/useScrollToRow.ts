import { useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';

/** Scrolls a sectioned list to a row a moment later, when what made it necessary has been drawn. */
export function useScrollToRow<Item, Section>() {
  const list = useRef<SectionList<Item, Section>>(null);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  function scrollTo(sectionIndex: number, row: number, delay: number) {
    clearTimeout(pending.current);
    pending.current = setTimeout(() => {
      // The first place of a section is its header's.
      const place = { sectionIndex, itemIndex: row + 1, viewPosition: 0, animated: true };
      list.current?.scrollToLocation(place);
    }, delay);
  }
  return { list, scrollTo };
}
