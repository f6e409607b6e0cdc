import { useEffect, useState } from 'react';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { browserPage } from '#/platform/page/browserPage';
import { watchPages } from '../pageChanges';
import { handleQueryParamParser, handleSeo } from './pageScripts';
import { getThirdPartyData } from './thirdPartyData';

/** The path in front: some pages need a script that others don't. */
function usePath() {
  const [path, setPath] = useState(browserPage.path);
  useEffect(() => watchPages(() => setPath(browserPage.path())), []);
  return path;
}

/** Runs the scripts of outside services, once it is known whether visitors are asked before. */
export function PageScripts() {
  const site = useAppSelector(getInitialConfigWeb);
  const store = useAppSelector(selectStoreConfigResponse);
  const hasGates = Boolean(useAppSelector(selectCountryBaseFeatureGateResponse));
  const showNewChatbot = useAppSelector((state) => state.appConfiguratorState.show_new_chatbot);
  const { gtm, webmasterTools, facebookPixel } = getThirdPartyData(site, store);
  const path = usePath();

  useEffect(() => {
    if (!hasGates || !path) return;
    handleSeo(gtm, webmasterTools, facebookPixel, showNewChatbot);
    handleQueryParamParser();
  }, [hasGates, path, gtm, webmasterTools, facebookPixel, showNewChatbot]);
  return null;
}
