import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/** Within this share of the visible length the end counts as reached. */
const NEAR = 0.1;

/** Spread the answer on a scrolling view: it tells when the end is near, also of a short content. */
export function useEndOfScroll(onEnd: () => void) {
  const place = useRef({ offset: 0, visible: 0, length: 0 });

  function note(change: Partial<typeof place.current>) {
    const before = place.current.length;
    const { offset, visible, length } = Object.assign(place.current, change);
    // A loading mark that goes again must not ask once more.
    if (length < before || visible === 0 || length === 0) return;
    if (length - offset - visible <= visible * NEAR) onEnd();
  }

  return {
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => note({ visible: nativeEvent.layout.height }),
    onContentSizeChange: (_, length) => note({ length }),
  } satisfies ScrollViewProps;
}
