import type { PointerEvent as ReactPointerEvent } from 'react';
import type { MouseDrag } from './types';

/** A hand that only presses isn't quite still. */
const LEAST_MOVE = 6;

/** What was pressed has the focus, and a browser snaps a strip back to the slide that has it. */
function leaveFocus(strip: Element) {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && strip.contains(activeElement)) activeElement.blur();
}

/** A drag that ends on a button is no press. */
function dropNextClick() {
  const drop = (click: MouseEvent) => {
    click.preventDefault();
    click.stopPropagation();
  };
  window.addEventListener('click', drop, { capture: true, once: true });
  // The click, if there is one, follows at once.
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}

export const mouseDrag: MouseDrag = ({ onStart, onMove, onEnd }) => ({
  onPointerDown({ pointerType, button, clientX: from, currentTarget }: ReactPointerEvent) {
    if (pointerType !== 'mouse' || button !== 0) return;
    let isDragging = false;
    const listening = new AbortController();
    const { signal } = listening;

    function follow({ clientX }: PointerEvent) {
      if (!isDragging && Math.abs(clientX - from) < LEAST_MOVE) return;
      if (!isDragging) {
        leaveFocus(currentTarget);
        onStart();
      }
      isDragging = true;
      window.getSelection()?.removeAllRanges();
      onMove(clientX - from);
    }
    function end({ clientX, type }: PointerEvent) {
      listening.abort();
      if (!isDragging) return;
      if (type === 'pointerup') dropNextClick();
      onEnd(clientX - from);
    }
    window.addEventListener('pointermove', follow, { signal });
    window.addEventListener('pointerup', end, { signal });
    window.addEventListener('pointercancel', end, { signal });
  },
});
