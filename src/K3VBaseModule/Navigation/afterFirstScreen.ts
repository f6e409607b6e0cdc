import { isAwaitingAnswer } from '#/platform/network/http';
import { isPictureAwaited } from '#/platform/page/pagePictures';
import { whenAtRest } from './whenAtRest';

/** Long enough for the screen to be drawn. */
const REST_MS = 400;

let isWatched = false;
let isAtRest = false;
const waiting: (() => void)[] = [];

let tellShown = () => {};
/** For what a visitor should see with the first screen. */
export const firstScreen = new Promise<void>((resolve) => {
  tellShown = resolve;
});

/**
 * Runs what no visitor waits for, once a screen is there with its data and pictures: its code would
 * delay them.
 */
export function afterFirstScreen(work: () => void): void {
  if (isAtRest) work();
  else waiting.push(work);
}

export const untilFirstScreen = () => new Promise<void>(afterFirstScreen);

/** The first screen is there. */
export function tellFirstScreen(): void {
  if (isWatched) return;
  isWatched = true;
  tellShown();
  const isLoading = () => isAwaitingAnswer() || isPictureAwaited();
  whenAtRest(isLoading, REST_MS, () => {
    isAtRest = true;
    for (const work of waiting.splice(0)) work();
  });
}
