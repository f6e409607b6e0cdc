import { inFront } from './drawInApp';

/** The handle of a screen that can lie below another one; `move` tells whether it is in front. */
export function movable(isInFront = true) {
  let isFocused = isInFront;
  const listeners = new Set<() => void>();
  const navigation = {
    ...inFront,
    isFocused: () => isFocused,
    addListener(_: string, listen: () => void) {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
  };
  return {
    navigation,
    move(isNowInFront: boolean) {
      isFocused = isNowInFront;
      for (const listen of listeners) listen();
    },
  };
}
