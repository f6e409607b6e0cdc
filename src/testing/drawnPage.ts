let takeDown: (() => void) | undefined;

/** Takes away what is drawn, and notes how to do so with what is drawn next. */
export function replaceDrawn(next?: () => void) {
  takeDown?.();
  takeDown = next;
}

// Of its own file, which `startApp` imports: what is drawn has to go before its app stops.
afterEach(() => replaceDrawn());
