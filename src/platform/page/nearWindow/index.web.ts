import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { scrollerAround } from '../pageGeometry/scrollerAround';
import type { UseNearWindow } from './types';

interface Place {
  readonly isNear: boolean;
  readonly height?: number;
}

export const useNearWindow: UseNearWindow = () => {
  const ref = useRef<ViewInstance>(null);
  const [place, setPlace] = useState<Place>({ isNear: false });
  useEffect(() => {
    const element = ref.current as unknown as Element | null;
    if (!element) return;
    const observer = new IntersectionObserver(
      (entries) => {
        const entry = entries.at(-1);
        // A page below another is hidden, and stays as it is.
        if (!entry?.boundingClientRect.width) return;
        setPlace({ isNear: entry.isIntersecting, height: entry.boundingClientRect.height });
      },
      { root: scrollerAround(element), rootMargin: '100% 0%' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { ref, ...place };
};
