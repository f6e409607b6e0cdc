import { useEffect, useEffectEvent, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { selectIsSiteKnown } from '#/AppModules/StartupModule/StartupSelectors';
import { deepLinkToPage, setDeeplinkedUrl } from '#/K3VBaseModule/AppState/StartupActions';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { watchFirstScreen } from '#/K3VBaseModule/Navigation/firstScreen';
import { urlWithoutSecrets } from '#/K3VBaseModule/Network/redact';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isGuestUserUrl } from '#/K3VBaseModule/Utils/WebPage';
import { links } from '#/platform/device/links';
import { attribution } from '#/platform/services/attribution';

const selectIsReady = (state: RootState) =>
  Boolean(state.appState.s3ConfigResponse && state.appState.countryBaseFeatureGateResponse) &&
  selectIsSiteKnown(state);

/**
 * Hands every link that opens the app to the dispatcher, each once, as soon as the configuration of
 * the country and of the site is there. Tells whether a link has opened the app.
 */
export function useIncomingLinks(isWide: boolean): boolean {
  const dispatch = useAppDispatch();
  const isReady = useAppSelector(selectIsReady);
  const [isFromDeepLinking, setIsFromDeepLinking] = useState(false);
  const [waiting, setWaiting] = useState<{ address: string; isFirst: boolean } | null>(null);

  const receive = useEffectEvent((address: string | null, isFirst: boolean) => {
    dispatch(setDeeplinkedUrl(address));
    if (!address) return;
    setIsFromDeepLinking(true);
    if (isFirst && !isWeb()) attribution.trackierParseDeepLink(urlWithoutSecrets(address));
    // A guest's tracking page finds its order by itself.
    if (!isFirst || !isGuestUserUrl(address)) setWaiting({ address, isFirst });
  });

  useEffect(watchFirstScreen, []);
  useEffect(() => {
    links.first().then(
      (address) => receive(address, true),
      (failure) => {
        showErrorMessage(failure);
        receive(null, true);
      },
    );
    return links.follow((address) => receive(address, false));
  }, []);

  useEffect(() => {
    if (!waiting || !isReady) return;
    setWaiting(null);
    dispatch(deepLinkToPage(waiting.address, isWide, waiting.isFirst));
  }, [waiting, isReady, isWide, dispatch]);

  return isFromDeepLinking;
}
