import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { canHoldFocus } from '../mainArea/keepFocus';
import type { UsePaneFocus } from './types';

/** The pane only says where the keys go on, so it needs no ring. */
function makeFocusable(element: HTMLElement) {
  element.tabIndex = -1;
  element.style.outline = 'none';
}

/** With the pressed control gone, the keys go on in the pane, and the page around it doesn't scroll. */
export const usePaneFocus: UsePaneFocus = (opened) => {
  const pane = useRef<ViewInstance>(null);
  const opener = useRef<Element>(null);
  useEffect(() => {
    const element = pane.current as unknown as HTMLElement | null;
    if (!element) return;
    makeFocusable(element);
    const keepFocus = () => {
      if (document.activeElement === document.body) element.focus({ preventScroll: true });
    };
    const onClick = () => void setTimeout(keepFocus);
    element.addEventListener('click', onClick);
    return () => element.removeEventListener('click', onClick);
  }, []);
  useEffect(() => {
    const element = pane.current as unknown as HTMLElement | null;
    if (!opened || !element) return;
    // What is opened can change within the pane, too.
    if (!element.contains(document.activeElement)) opener.current = document.activeElement;
    const goBack = () =>
      (canHoldFocus(opener.current) ? opener.current : element).focus({ preventScroll: true });
    function onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      event.preventDefault();
      goBack();
    }
    // The pane may have come later than the page around it.
    makeFocusable(element);
    element.focus({ preventScroll: true });
    element.addEventListener('keydown', onKeyDown);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      // A press elsewhere, as on another order, keeps it there.
      if (document.activeElement === document.body) goBack();
    };
  }, [opened]);
  return pane;
};
