import { mmkvStorage } from '#/platform/storage/mmkvStorage';
import type { EarlyScreen } from './types';

// `src/Web/EarlyScreen/` writes it into the page, where a script of its own reads what is kept here.

/** The app's own element in place of one of the early screen's. */
const successorOf = ({ dataset }: HTMLElement) =>
  document.querySelector<HTMLElement>(`#root [data-testid="${dataset.testid}"]`);

/** As if it were typed there, up to the cursor's place: React hears of a change only by the event. */
function type(field: HTMLInputElement, { value, selectionStart, selectionEnd }: HTMLInputElement) {
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')?.set?.call(field, value);
  field.setSelectionRange(selectionStart, selectionEnd);
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

export const earlyScreen: EarlyScreen = {
  handOver() {
    const screen = document.getElementById('early-screen');
    if (!screen) return;
    const field = screen.querySelector('input');
    // A finger that is still on a button would find it gone.
    const pressed =
      screen.querySelector<HTMLElement>('button:active') ??
      screen.querySelector<HTMLElement>('[aria-busy=true]');
    const heading = screen.querySelector('h1');
    // This address opens another screen.
    if (heading && !successorOf(heading)) earlyScreen.keep('null');
    const { activeElement } = document;
    const hadFocus = activeElement instanceof HTMLElement && screen.contains(activeElement);
    const nextField = field && successorOf(field);
    document.getElementById('root')?.removeAttribute('inert');
    // Before it is gone, or a phone's keyboard would go with it.
    if (hadFocus) successorOf(activeElement)?.focus({ preventScroll: true });
    screen.remove();

    // Once the app has drawn its screen, and before that is seen.
    queueMicrotask(() => {
      if (nextField instanceof HTMLInputElement && field?.value) type(nextField, field);
      if (pressed) successorOf(pressed)?.click();
    });
  },
  keep: (words) => mmkvStorage.setString('earlyScreen', words),
};
