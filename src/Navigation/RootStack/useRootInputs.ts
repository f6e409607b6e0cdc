/*
 * Gathers from the store, the screen modes and the texts what the root stack's rows are chosen by.
 * Each selector returns one small value, mostly turned into a boolean, so that a change elsewhere
 * in the store doesn't draw the navigator again. The flag for deep links is the caller's and
 * passes through as it is.
 */
import { COUNTRY_ID } from '#/K3VBaseModule/Config/CountryConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryForTabNavigation } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHasUserLoggedIn, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import type { RootInputs } from './RouteDefinition';

export function useRootInputs(isFromDeepLinking: boolean): RootInputs {
  const modes = useScreenModes();
  // The hooks run in the order of these properties, so none may be put behind a condition. For the
  // country, `??` acts after its hook has run and replaces only null or undefined.
  return {
    isFromDeepLinking,
    isWide: isLandscapeMode(modes),
    isMobileBrowser: isMobileBrowser(modes),
    isAppOpen: useAppSelector((state) => Boolean(state.yumviaHomeState.isAppOpen)),
    isLandingHome: useAppSelector((state) => isLandingHome(state.appState.initialConfigWeb)),
    initialLocationFetched: useAppSelector((state) =>
      Boolean(state.takeawayListReducer.initialLocationFetch),
    ),
    searchedAddress: useAppSelector((state) => state.takeawayListReducer.searchedAddressData),
    skipLocation: useAppSelector((state) =>
      Boolean(state.appConfiguratorState.skip_location_for_takeaway_listing),
    ),
    isSignedIn: useAppSelector(selectHasUserLoggedIn),
    isGuest: Boolean(useAppSelector(selectIsGuestUser)),
    // A new visitor's first page is drawn before the country is known, mostly it is this one.
    countryId: useAppSelector(selectCountryForTabNavigation) ?? COUNTRY_ID.UK,
    isDineInQuickOrder: Boolean(useAppSelector(selectDineInQuickOrder)),
    paymentMessage: useTexts().PROCESSING_PAYMENT,
  };
}
