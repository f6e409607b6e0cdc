let front = { key: '', title: '' };
const listeners = new Set<() => void>();

/** The title that a page has from texts of its own, for whoever writes the document's. */
export const pageTitles = {
  of: (key: string): string => (front.key === key ? front.title : ''),
  set(key: string, title: string) {
    if (front.key === key && front.title === title) return;
    front = { key, title };
    for (const listener of listeners) listener();
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
