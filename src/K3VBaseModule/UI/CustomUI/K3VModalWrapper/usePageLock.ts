import { useEffect } from 'react';
import { bodyScroll } from '#/K3VBaseModule/UI/Theme/WebTokens';

let locks = 0;

/** Holds the page still while it is covered; the last one to leave lets it scroll again. */
export function usePageLock(isCovered: boolean) {
  useEffect(() => {
    if (!isCovered) return;
    locks += 1;
    if (locks === 1) bodyScroll('hidden');
    return () => {
      locks -= 1;
      if (locks === 0) bodyScroll('unset');
    };
  }, [isCovered]);
}
