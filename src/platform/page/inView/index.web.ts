import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import type { UseInView } from './types';

export const useInView: UseInView = () => {
  const ref = useRef<ViewInstance>(null);
  const [isInView, setIsInView] = useState(true);
  useEffect(() => {
    const element = ref.current as unknown as Element | null;
    if (!element) return;
    const observer = new IntersectionObserver((entries) => {
      const entry = entries.at(-1);
      // A page below another is hidden, and stays as it is.
      if (entry?.boundingClientRect.width) setIsInView(entry.isIntersecting);
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return { ref, isInView };
};
