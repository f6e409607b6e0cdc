import type { DropStrayClicks } from './types';

const dialogInFront = () => [...document.querySelectorAll('[aria-modal="true"]')].at(-1);

/** Buttons follow the last; what lies behind a dialog, the others. */
const EVENTS = ['mousedown', 'mouseup', 'click'] as const;

export const dropStrayClicks: DropStrayClicks = (pageInFront) => {
  let page: unknown;
  let dialog: Element | undefined;
  function check(event: MouseEvent) {
    // The browser counts clicks that follow each other quickly at one place.
    if (event.detail <= 1) {
      if (event.type !== 'mousedown') return;
      page = pageInFront();
      dialog = dialogInFront();
    } else if (pageInFront() !== page || dialogInFront() !== dialog) {
      event.preventDefault();
      event.stopPropagation();
    }
  }
  for (const name of EVENTS) document.addEventListener(name, check, true);
  return () => {
    for (const name of EVENTS) document.removeEventListener(name, check, true);
  };
};
