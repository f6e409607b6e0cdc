import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { COUNTRY_ID } from '#/K3VBaseModule/Config/CountryConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryForTabNavigation } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import type { RootInputs } from './RouteDefinition';

export function useRootInputs(isFromDeepLinking: boolean): RootInputs {
  const modes = useScreenModes();
  const list = useSelector((state: RootState) => state.takeawayListReducer);
  return {
    isFromDeepLinking,
    isWide: isLandscapeMode(modes),
    isMobileBrowser: isMobileBrowser(modes),
    isAppOpen: useSelector((state: RootState) => Boolean(state.yumviaHomeState.isAppOpen)),
    isLandingHome: useSelector((state: RootState) =>
      isLandingHome(state.appState.initialConfigWeb),
    ),
    initialLocationFetched: Boolean(list.initialLocationFetch),
    searchedAddress: list.searchedAddressData,
    skipLocation: useSelector((state: RootState) =>
      Boolean(state.appConfiguratorState.skip_location_for_takeaway_listing),
    ),
    isSignedIn: useSelector(selectHasUserLoggedIn),
    isGuest: Boolean(useSelector(selectIsGuestUser)),
    // A new visitor's first page is drawn before the country is known, mostly it is this one.
    countryId: useSelector(selectCountryForTabNavigation) ?? COUNTRY_ID.UK,
    isDineInQuickOrder: Boolean(useSelector(selectDineInQuickOrder)),
    paymentMessage: useTexts().PROCESSING_PAYMENT,
  };
}
