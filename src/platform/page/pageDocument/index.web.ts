/*
 * Reads and changes the browser's document by element id. Elements are looked up anew at each
 * call, so none is kept that the page has since replaced.
 */
import type { PageDocument } from './types';

export const pageDocument: PageDocument = {
  hasElement: (id) => document.getElementById(id) !== null,
  watchBody(listener) {
    const watch = new MutationObserver(listener);
    watch.observe(document.body, { childList: true });
    return () => watch.disconnect();
  },
  readElement(id) {
    const element = document.getElementById(id);
    // An input holds no text of its own, so its value is read instead.
    return element instanceof HTMLInputElement ? element.value : (element?.textContent ?? '');
  },
  writeScript(id, type, content) {
    const existing = document.getElementById(id);
    if (existing) {
      // Setting even the same text would replace the child nodes, which observers would see as a
      // change.
      if (existing.textContent !== content) existing.textContent = content;
      return;
    }
    const script = document.createElement('script');
    Object.assign(script, { id, type, textContent: content });
    document.head.append(script);
  },
  removeFromHead(id) {
    const element = document.getElementById(id);
    // An element with this id in the body is left alone.
    if (element && document.head.contains(element)) element.remove();
  },
  // The navigator finds its place in the history by the entry's state.
  replaceHistory: (state, title, address) =>
    history.replaceState(state ?? history.state, title, address),
};
