import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { announce } from '#/platform/ui/announce';

const SETTLED_MS = 700;

/** Pages above each other show the same basket. */
let lastSaid = '';

/** Has a screen reader say what the page in front shows anew, once it has stopped changing. */
export function useSpokenChange(text: string) {
  const isFront = useIsFocused();
  const known = useRef(text);
  useEffect(() => {
    if (!isFront || text === known.current) return;
    const timer = setTimeout(() => {
      known.current = text;
      if (text && text !== lastSaid) announce(text);
      lastSaid = text;
    }, SETTLED_MS);
    return () => clearTimeout(timer);
  }, [isFront, text]);
}
