import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { isInOtherDialog } from './isInOtherDialog';
import { canHoldFocus, controlAfter, keepFocus } from './keepFocus';

/** The focus enters a screen that comes to the front, and returns to where it was when that one goes. */
export function usePageFocus(ref: RefObject<HTMLElement | null>, isMain: boolean) {
  const last = useRef<Element | null>(null);
  const place = useRef<Range | null>(null);

  // Ends before the next screen can take the focus.
  useLayoutEffect(() => {
    const area = ref.current;
    if (!isMain || !area) return;
    const remember = () => {
      if (!isInOtherDialog(document.activeElement, area)) last.current = document.activeElement;
    };
    document.addEventListener('focusin', remember);
    place.current ??= document.createRange();
    const stop = keepFocus(area, place.current);
    return () => {
      document.removeEventListener('focusin', remember);
      stop();
    };
  }, [isMain, ref]);

  useEffect(() => {
    const area = ref.current;
    // A page that has just loaded is read from its top, and takes no focus from a page around it.
    if (!isMain || !area || navigator.userActivation?.hasBeenActive === false) return;
    const now = document.activeElement;
    if (area.contains(now) || isInOtherDialog(now, area)) return;
    // With the focus still at hand, as on the tab bar, nobody is coming back.
    const isReturn = !canHoldFocus(now) || now === last.current;
    const range = place.current;
    // What opened the screen in front can have gone.
    const next = range && area.contains(range.startContainer) && controlAfter(range, area);
    const heir = canHoldFocus(last.current) ? last.current : next;
    const target = (isReturn && heir) || area;
    target.focus({ preventScroll: true });
  }, [isMain, ref]);
}
