import type { DropStrayClicks } from './types';

export const dropStrayClicks: DropStrayClicks = (pageInFront) => {
  let clicked: unknown;
  function check(event: MouseEvent) {
    const inFront = pageInFront();
    // The browser counts clicks that follow each other quickly at one place.
    if (event.detail > 1 && inFront !== clicked) {
      event.preventDefault();
      event.stopPropagation();
    }
    clicked = inFront;
  }
  document.addEventListener('click', check, true);
  return () => document.removeEventListener('click', check, true);
};
