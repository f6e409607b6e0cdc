import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

interface NavigationUseFocusProps {
  readonly onFocus?: () => void;
  readonly onBlur?: () => void;
}

/** Tells a screen written as a class when it comes to the front and when it leaves. */
export function NavigationUseFocus(props: NavigationUseFocusProps) {
  // The first handlers hold: a new function at each draw must not count as a new focus.
  const [{ onFocus, onBlur }] = useState(props);
  useFocusEffect(
    useCallback(() => {
      onFocus?.();
      return onBlur;
    }, [onFocus, onBlur]),
  );
  return null;
}
