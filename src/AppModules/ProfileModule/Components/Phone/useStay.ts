import { useState } from 'react';

/**
 * On a first visit the switches come late, and put another field in the place of the phone's: who is
 * typing there goes on in the new one.
 */
export function useStay() {
  const [isThere, setIsThere] = useState(false);
  const going = (isIn: boolean) => (then?: () => void) => () => {
    setIsThere(isIn);
    then?.();
  };
  return { isThere, entering: going(true), leaving: going(false) };
}
