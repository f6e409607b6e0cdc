import { useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type { IsBehindDialog, UseDialogFocus } from './types';

const CAN_FOCUS =
  'a[href], button, input, select, textarea, iframe, [tabindex]:not([tabindex="-1"]):not([role="none"])';

const targetsIn = (box: HTMLElement) =>
  [...box.querySelectorAll<HTMLElement>(CAN_FOCUS)].filter(
    (element) => element.offsetParent !== null && !element.matches(':disabled, [tabindex="-1"]'),
  );

/** The one in the control's place: itself, unless it is disabled. */
const targetFrom = (control: Element, box: HTMLElement) =>
  targetsIn(box).find(
    (target) =>
      target === control ||
      control.compareDocumentPosition(target) & Node.DOCUMENT_POSITION_FOLLOWING,
  );

const dialogInFront = () =>
  [...document.querySelectorAll('[aria-modal="true"]')].findLast((box) => !box.closest('[inert]'));

export const isBehindDialog: IsBehindDialog = (control) => {
  const dialog = dialogInFront();
  return dialog !== undefined && !(control instanceof Node && dialog.contains(control));
};

/** A dialog drawn as a part of the page: the browser itself doesn't know that it covers the rest. */
export const useDialogFocus: UseDialogFocus = (isDialog, onLeave) => {
  const box = useRef<ViewInstance>(null);
  const leave = useEffectEvent(onLeave);

  useEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    if (!isDialog || !element) return;
    const before = document.activeElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    // A whole screen as a dialog has only its heading for a name.
    if (!element.ariaLabel)
      element.ariaLabel = element.querySelector('h1, h2')?.textContent ?? null;
    if (!element.contains(before)) element.focus({ preventScroll: true });

    /** The box has the focus in its place. */
    let disabled: Element | null = null;
    function onKeyDown(event: KeyboardEvent) {
      if (!element || event.defaultPrevented) return;
      if (event.key === 'Escape') {
        event.preventDefault();
        leave();
      } else if (event.key === 'Tab') {
        const isInPlace = document.activeElement === element && !event.shiftKey;
        const next = isInPlace && disabled?.isConnected && targetFrom(disabled, element);
        if (next) {
          event.preventDefault();
          next.focus();
          return;
        }
        const targets = targetsIn(element);
        const [end, start] = event.shiftKey
          ? [targets[0], targets.at(-1)]
          : [targets.at(-1), targets[0]];
        const isAtEnd = document.activeElement === end || document.activeElement === element;
        if (!start || (isAtEnd && (event.shiftKey || document.activeElement === end))) {
          event.preventDefault();
          start?.focus();
        }
      }
    }
    /** A pressed button that is disabled or gone by now has lost the focus, and with it the keys. */
    const keepFocus = (pressed: Element | null) => {
      const { activeElement } = document;
      const isOutside = dialogInFront() === element && !element.contains(activeElement);
      const isLost = isOutside || activeElement?.matches(':disabled');
      disabled = isLost ? pressed : null;
      if (isLost) element.focus({ preventScroll: true });
    };
    function onClick({ target }: MouseEvent) {
      const pressed = target instanceof Element ? target.closest('button') : null;
      // What stands in the place of one that is gone gets it first.
      setTimeout(() => setTimeout(keepFocus, 0, pressed));
    }
    /** Until then its keys go to the page. */
    function onStrayKey(event: KeyboardEvent) {
      if (event.target === document.body && dialogInFront() === element) onKeyDown(event);
    }
    element.addEventListener('keydown', onKeyDown);
    element.addEventListener('click', onClick);
    document.addEventListener('keydown', onStrayKey);
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      element.removeEventListener('click', onClick);
      document.removeEventListener('keydown', onStrayKey);
      if (before instanceof HTMLElement && before.isConnected) before.focus();
    };
  }, [isDialog]);
  return box;
};
