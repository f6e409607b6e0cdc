import { useEffect } from 'react';
import {
  getCurrentPageFromNavigation,
  navigationRef,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { onNotAgreedGDPRAction } from '../../AuthActions';
import { POLICY_PAGES } from '../../Components/PolicyLine';

/** Who reads a policy may still agree. */
const STILL_HERE: readonly string[] = [
  SCREEN_OPTIONS.AGREEMENT.route_name,
  ...Object.values(POLICY_PAGES),
];

/** Who leaves without agreeing goes on as nobody: the sign-in has left a session behind. */
export function useTurnAway() {
  const store = useAppStore();
  useEffect(() => {
    function check() {
      const page = getCurrentPageFromNavigation();
      const isHere = !page || STILL_HERE.includes(page) || isOverlay(page);
      if (isHere || selectHasUserLoggedIn(store.getState())) return;
      store.dispatch(onNotAgreedGDPRAction());
    }
    const stop = navigationRef.addListener('state', check);
    return () => {
      stop();
      // The page that follows is known once this one is gone.
      setTimeout(check);
    };
  }, [store]);
}
