import { useState } from 'react';

/**
 * On a first visit the switches come late, and put another field in the place of the phone's: who is
 * typing there goes on in the new one. `takesFocus` says whether the first one begins with the focus.
 */
export function useStay(takesFocus = false) {
  const [isThere, setIsThere] = useState(takesFocus);
  const going = (isIn: boolean) => (then?: () => void) => () => {
    setIsThere(isIn);
    then?.();
  };
  return { isThere, entering: going(true), leaving: going(false) };
}
