const drawn: (() => void)[] = [];

/** Notes how to take away what is drawn beside the rest, as in a second tab. */
export const drawBeside = (takeDown: () => void) => void drawn.push(takeDown);

/** Takes away what is drawn, and notes how to do so with what is drawn next. */
export function replaceDrawn(next?: () => void) {
  for (const takeDown of drawn.splice(0)) takeDown();
  if (next) drawBeside(next);
}

// Of its own file, which `startApp` imports: what is drawn has to go before its app stops.
afterEach(() => replaceDrawn());
