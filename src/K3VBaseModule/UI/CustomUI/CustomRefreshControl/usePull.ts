import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

/** How far a page is pulled down beyond its start, as `CustomRefreshControl` shows it. */
export function usePull() {
  const [top, setTop] = useState(0);
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    if (isIOS() && y < 0) setTop(y);
  }
  return { top, onScroll };
}
