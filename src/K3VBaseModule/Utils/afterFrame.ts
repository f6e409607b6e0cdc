import { useEffect, useState } from 'react';
import { isInBackground, onAppStateChange } from '#/platform/device/appState';

/** Runs once what is being drawn can be seen: what a press has opened needn't wait for it. */
export function afterFrame(work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(work);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/**
 * The same for what must not get lost. It runs sooner when the app leaves the front, where nothing
 * is drawn, and when what this gives back is called: an effect does so as it ends.
 */
export function surelyAfterFrame(work: () => void): () => void {
  let isDue = true;
  function run() {
    if (!isDue) return;
    isDue = false;
    drop();
    stopListening();
    work();
  }
  const drop = afterFrame(run);
  const stopListening = onAppStateChange(run);
  if (isInBackground()) run();
  return run;
}

/** False in a component's first frame. */
export function useIsPainted(): boolean {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterFrame(() => setPainted(true)), []);
  return isPainted;
}
