export interface Delivered {
  readonly id: number;
  readonly title: string;
  readonly message: string;
  readonly onPress: () => void;
}

const listeners = new Set<() => void>();
let newest: Delivered | null = null;
let lastId = 0;

function change(next: Delivered | null) {
  newest = next;
  for (const listener of listeners) listener();
}

/** The notification that lies over the page; a newer one takes its place. */
export const delivered = {
  add: (notification: Omit<Delivered, 'id'>) => change({ ...notification, id: ++lastId }),
  clear: () => change(null),
  newest: () => newest,
  follow(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
