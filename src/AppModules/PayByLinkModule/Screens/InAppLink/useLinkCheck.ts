import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  getProviderForNativePayment,
  pblPaymentLoadingAction,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { PBL_VIEW_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { parseLink } from '#/AppModules/RouterModule/Links/parseLink';
import { payViaPBLFlow, redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

type Route = ScreenProps<'pbl_page_payment'>['route'];

/** "loading" until the check has said whether the app can take the payment. */
type LinkView = 'loading' | 'native' | 'web' | 'signedOut';

function selectView({ basketState }: RootState): LinkView {
  const { isPblPaymentLoading, showWebViewForPBL } = basketState;
  if (isPblPaymentLoading || !showWebViewForPBL) return 'loading';
  return showWebViewForPBL === PBL_VIEW_TYPE.WEB ? 'web' : 'native';
}

/** Has the link's order looked at, and tells where it is paid; gives what looks at it once more. */
export function useLinkCheck({ name, params }: Route) {
  const { dispatch, getState } = useAppStore();
  const checked = useAppSelector(selectView);
  // A site has no other page of the link to show to a stranger than this one.
  const mustSignIn = !useAppSelector(selectHasUserLoggedIn) && isWeb();

  function look() {
    const { host, orderId, appLink, url } = params ?? {};
    const link = appLink ?? url ?? undefined;
    // A page that was loaded again has only the link.
    const store = params?.store ?? parseLink(link ?? '')?.query.get('storeId') ?? '';
    dispatch(payViaPBLFlow(host ?? '', String(orderId ?? ''), store, link));
    dispatch(getProviderForNativePayment(store));
  }
  const check = useEffectEvent(() => {
    if (mustSignIn) {
      dispatch(redirectRouteAction(name, { ...params }));
      handleNavigation('social_login_modal', { hideGuest: true });
      return;
    }
    if (params?.isFromInitial || !getState().basketState.showWebViewForPBL) look();
  });
  useEffect(() => check(), [mustSignIn]);
  const view: LinkView = mustSignIn ? 'signedOut' : checked;
  return {
    view,
    lookAgain() {
      dispatch(pblPaymentLoadingAction(true, PBL_VIEW_TYPE.NATIVE));
      look();
    },
  };
}
