import { useState } from 'react';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { googleBotUserAgent } from '#/K3VBaseModule/Constants/Constants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getCookies } from '#/K3VBaseModule/Utils/cookies';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import { setCookieTimeout } from '#/K3VBaseModule/Utils/WebPage';
import { browserPage } from '#/platform/page/browserPage';
import { AppInstallPopupWrapperWeb } from './AppInstallPopupWrapperWeb';

function isOffered(takeaway: StoreConfiguration | null | undefined): boolean {
  const { android_link, ios_link, HIDE_APP_INSTALL_POPUP } = takeaway ?? {};
  return (
    Boolean(android_link || ios_link) &&
    HIDE_APP_INSTALL_POPUP?.toUpperCase() !== 'ENABLED' &&
    !googleBotUserAgent.test(browserPage.userAgent()) &&
    // Who orders at the table came by a code, not to stay.
    !browserPage.address().includes(SCREEN_OPTIONS.DINE_IN.route_name)
  );
}

/** Tells the visitors of a takeaway's site on a phone that there is an app. */
export function AppInstallPopup() {
  const takeaway = useAppSelector(({ appState }) => appState.storeConfigResponse);
  const [isIgnored, setIsIgnored] = useState(() => Boolean(getCookies('APP_BANNER_IGNORED')));
  // Nothing takes the eye or the room of somebody who orders, or follows an order.
  const isOrdering = useAppSelector(
    ({ basketState, orderManagementState }) =>
      basketState.localCartItemQuantityAndPrice !== null ||
      orderManagementState.orderDetailsResponse !== null ||
      orderManagementState.viewOrderResponse !== null,
  );
  const isForPhones = isWeb() && isCustomerApp() && !isLandscapeDevice;
  if (!isForPhones || isIgnored || isOrdering || !isOffered(takeaway)) return null;

  const handleAppPopUP = () => {
    setIsIgnored(true);
    setCookieTimeout();
  };
  return (
    <AppInstallPopupWrapperWeb
      storeConfigResponse={takeaway}
      android_link={takeaway?.android_link}
      ios_link={takeaway?.ios_link}
      handleAppPopUP={handleAppPopUP}
    />
  );
}
