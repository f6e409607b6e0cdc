import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { navigationRef, rootRoutes } from './NavigationService';
import { isOverlay } from './RouteTable';

const watchRoutes = (listener: () => void) => navigationRef.addListener('state', listener);
const isDialogOpen = () => isOverlay(rootRoutes().at(-1)?.name ?? '');

/** Whether another page has taken this one's place; behind a dialog it is still seen. */
export function useIsOutOfSight(): boolean {
  const isBehindDialog = useSyncExternalStore(watchRoutes, isDialogOpen);
  return !useIsFocused() && !isBehindDialog;
}
