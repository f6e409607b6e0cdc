import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

// Android tells of its keyboard only once it has moved.
const [SHOWS, HIDES] = isIOS()
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Never in a browser, whose keyboard lies over the page. */
export function useIsKeyboardShown(): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const stops = [
      Keyboard.addListener(SHOWS, () => setIsShown(true)),
      Keyboard.addListener(HIDES, () => setIsShown(false)),
    ];
    return () => {
      for (const stop of stops) stop.remove();
    };
  }, []);
  return isShown;
}
