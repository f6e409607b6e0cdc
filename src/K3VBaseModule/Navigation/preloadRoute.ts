type Preload = () => Promise<void>;

let preloads: ReadonlyMap<string, Preload> = new Map();

/** Called by the root stack, which knows the screen behind each route. */
export function setPreloads(next: ReadonlyMap<string, Preload>) {
  preloads = next;
}

/** Fetches a screen's code when a press begins, so that it is there when the press ends. */
export function preloadRoute(routeName: string) {
  // If it fails, the screen itself says so and offers another try.
  preloads
    .get(routeName)?.()
    .catch(() => {});
}
