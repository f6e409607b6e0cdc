import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { handleReload, removeHandleReload } from '#/K3VBaseModule/Navigation/WebPageFunctions';

/** For a screen that is of no use after the page was loaded again: it is left before. */
export function NavigationHandleReload({ navigation }: { readonly navigation: ScreenHandle }) {
  useFocusEffect(
    useCallback(() => {
      handleReload(handleSafeGoBack, navigation);
      return removeHandleReload;
    }, [navigation]),
  );
  return null;
}
