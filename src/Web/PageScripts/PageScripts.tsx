import { useEffect, useState } from 'react';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { gatesAnswered } from '#/K3VBaseModule/Config/FeatureGates/gatesAnswered';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { browserPage } from '#/platform/page/browserPage';
import { watchPages } from '../pageChanges';
import { onceWithoutKey } from './onceWithoutKey';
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
  const [isConsentKnown, setIsConsentKnown] = useState(false);
  const showNewChatbot = useAppSelector((state) => state.appConfiguratorState.show_new_chatbot);
  const { gtm, webmasterTools, facebookPixel } = getThirdPartyData(site, store);
  const path = usePath();

  useEffect(() => {
    gatesAnswered().then(() => setIsConsentKnown(true));
  }, []);
  useEffect(() => {
    if (!isConsentKnown || !path) return;
    onceWithoutKey(() => handleSeo(gtm, webmasterTools, facebookPixel, showNewChatbot));
    handleQueryParamParser();
  }, [isConsentKnown, path, gtm, webmasterTools, facebookPixel, showNewChatbot]);
  return null;
}
