import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { whenArrived } from '../pageGeometry/journeys';
import { scrollerAround } from '../pageGeometry/scrollerAround';
import type { UseNearWindow } from './types';

interface Place {
  readonly isNear: boolean;
  readonly height?: number;
}

export const useNearWindow: UseNearWindow = (startsNear = false) => {
  const ref = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<Place>({ isNear: startsNear });
  useEffect(() => {
    const element = ref.current as unknown as Element | null;
    if (!element) return;
    const root = scrollerAround(element);
    const observer = new IntersectionObserver(
      (entries) => {
        const entry = entries.at(-1);
        // A page below another is hidden, and stays as it is.
        if (!entry?.boundingClientRect.width) return;
        const { isIntersecting: isNear, boundingClientRect } = entry;
        whenArrived(root, () => setPlace({ isNear, height: boundingClientRect.height }));
      },
      { root, rootMargin: '100% 0%' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { ref, ...place };
};
