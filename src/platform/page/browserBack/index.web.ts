import { useEffect, useEffectEvent } from 'react';

/** Of the dialogs that are open, the one in front last. */
const dialogs: (() => void)[] = [];

function onStep(event: NavigateEvent) {
  const { currentEntry } = window.navigation;
  const close = dialogs.at(-1);
  const isBack = event.navigationType === 'traverse' && event.userInitiated;
  if (!close || !isBack || !event.cancelable) return;
  if (!currentEntry || event.destination.index >= currentEntry.index) return;
  event.preventDefault();
  // Until the browser has dropped its step, one of the page's own would count from there.
  setTimeout(close);
}

/**
 * "Back" closes a dialog that is a part of its page, and has no address of its own, as the button of a
 * phone does. Not every browser lets a page know in time; there it leaves the page.
 */
export function useBrowserBack(isOpen: boolean, close: () => void) {
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    const { navigation } = window as Partial<Window>;
    const dialog = () => leave();
    if (dialogs.push(dialog) === 1) navigation?.addEventListener('navigate', onStep);
    return () => {
      dialogs.splice(dialogs.indexOf(dialog), 1);
      if (dialogs.length === 0) navigation?.removeEventListener('navigate', onStep);
    };
  }, [isOpen]);
}
