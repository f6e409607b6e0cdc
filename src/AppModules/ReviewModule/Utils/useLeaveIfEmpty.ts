import { useEffect } from 'react';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';

/** No address carries an order: a screen that was opened without one gives way. */
export function useLeaveIfEmpty(isEmpty: boolean, navigation: ScreenHandle) {
  useEffect(() => {
    if (isEmpty) handleSafeGoBack(navigation);
  }, [isEmpty, navigation]);
}
