/** Long enough for the screen to be drawn. */
const REST_MS = 400;

let isWatched = false;
let isShown = false;
const waiting: (() => void)[] = [];

/** Runs what no visitor waits for once a screen is there: its code would delay that of the screen. */
export function afterFirstScreen(work: () => void): void {
  if (isShown) work();
  else waiting.push(work);
}

export const untilFirstScreen = () => new Promise<void>(afterFirstScreen);

/** The first screen is there. */
export function tellFirstScreen(): void {
  if (isWatched) return;
  isWatched = true;
  setTimeout(() => {
    isShown = true;
    for (const work of waiting.splice(0)) work();
  }, REST_MS);
}
