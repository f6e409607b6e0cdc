import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { canHoldFocus } from '../mainArea/keepFocus';
import type { UsePaneFocus } from './types';

/** With the pressed control gone, the keys go on in the pane, and the page around it doesn't scroll. */
export const usePaneFocus: UsePaneFocus = (isReplaced) => {
  const pane = useRef<ViewInstance>(null);
  useEffect(() => {
    const element = pane.current as unknown as HTMLElement | null;
    if (!element) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    const keepFocus = () => {
      if (document.activeElement === document.body) element.focus({ preventScroll: true });
    };
    const onClick = () => void setTimeout(keepFocus);
    element.addEventListener('click', onClick);
    return () => element.removeEventListener('click', onClick);
  }, []);
  useEffect(() => {
    const element = pane.current as unknown as HTMLElement | null;
    if (!isReplaced || !element) return;
    const before = document.activeElement;
    element.focus({ preventScroll: true });
    return () => {
      // A press elsewhere, as on another order, keeps it there.
      if (document.activeElement !== document.body) return;
      (canHoldFocus(before) ? before : element).focus({ preventScroll: true });
    };
  }, [isReplaced]);
  return pane;
};
