/*
 * Gathers what the account menu depends on from the store, the platform and the window width, and
 * hands it as plain values to the builders of optionLists, which make the entries. The result has
 * three cards, of which support is null on the web, while the last one has a builder of its own
 * there. The store links serve to tell whether rating can be offered, and are exported for the
 * code that opens them.
 */
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectFranchiseLoyaltyPointsEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectIsLoginWithEmailEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectIsGiftCardAvailable } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import {
  selectAdvanceLoyaltySchemeStatus,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectIsGuestUser,
  selectLanguage,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getSelectedLanguage } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { isAndroid, isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { selectIsBrandedTAAvailable } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { isLoyalPointsVisible } from '../Utils/accountRules';
import { isValidProfileDetails } from '../Utils/isValidProfileDetails';
import { getMore, getMoreWeb, getPromotion, getSupport } from './optionLists';

/** The app's pages in the stores, where people rate it. */
export function useStoreLinks() {
  const takeaway = useAppSelector(selectStoreConfigResponse);
  // Until the country's response is there, the chain ends in undefined, and so do both links.
  const links = useAppSelector(selectS3Response)?.config?.links?.app_store;
  // The customer app takes the links from the takeaway's own configuration, the other app from the
  // country's.
  return isCustomerApp()
    ? { ios: takeaway?.ios_link, android: takeaway?.android_link }
    : { ios: links?.ios, android: links?.android };
}

function useCanRate(): boolean {
  const { ios, android } = useStoreLinks();
  // Only the other app has built-in addresses to fall back on; a customer app without a link of
  // its own offers no rating.
  const fallback = isCustomerApp()
    ? {}
    : { ios: AppConfig.IOS_APP_STORE_URL, android: AppConfig.ANDROID_PLAY_STORE_URL };
  // With "||" an empty link counts as a missing one, so the fallback is tried for it too. On the
  // web neither platform check holds, and the answer is false.
  if (isAndroid()) return Boolean(android || fallback.android);
  return isIOS() && Boolean(ios || fallback.ios);
}

function usePromotion(selectedScreen: string | undefined) {
  const texts = useTexts();
  const profile = useAppSelector(selectUserResponse);
  const takeaway = useAppSelector(selectStoreConfigResponse);
  // Several hooks are called inside this object. They run in the same order at each render, so
  // none of them may be moved behind a condition or an early return.
  const inputs = {
    selectedScreen,
    isNativeApp: !isWeb(),
    isLandscape: useIsWide(),
    isSignedIn: useAppSelector(selectHasUserLoggedIn),
    hasLoyaltyPoints: isLoyalPointsVisible(
      profile,
      takeaway?.loyalty_status,
      takeaway?.loyalty_status_message,
    ),
    hasTableBooking: isTableReservationEnabled(takeaway?.booking_page),
    isEventOrder: Boolean(useAppSelector(selectSelectedEventOrderFlow)),
    hasPassword: isValidProfileDetails(profile) && boolValue(profile?.has_password),
    isLoginByLink: Boolean(useAppSelector(selectIsLoginWithEmailEnabled)),
    hasGiftCards: Boolean(useAppSelector(selectIsGiftCardAvailable)),
    guestProfile: useAppSelector(selectGuestUserProfile),
    hasFranchiseLoyalty: Boolean(useAppSelector(selectFranchiseLoyaltyPointsEnabled)),
    hasBrands: useAppSelector(selectIsBrandedTAAvailable),
    loyaltyScheme: useAppSelector(selectAdvanceLoyaltySchemeStatus),
  };
  return getPromotion(inputs, texts);
}

/** What each card of the account menu offers to this user, in the language of the moment. */
export function useOptionLists(selectedScreen: string | undefined, isMoreCollapsed: boolean) {
  const texts = useTexts();
  const country = useAppSelector(selectS3Response);
  // The whole slice is selected, so a change to any switch in it renders the menu anew.
  const switches = useAppSelector((state) => state.appConfiguratorState);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const isGuest = useAppSelector(selectIsGuestUser);
  const hasSupport = Boolean(switches.show_support_option);
  // Asked for on the web too, where it isn't used: a hook can't be skipped by platform.
  const canRate = useCanRate();
  // Serves both builders of the last card. A guest counts as someone who can sign out, since
  // signing out is also how his details are forgotten.
  const more = {
    selectedScreen,
    hasSupport,
    isCollapsed: isMoreCollapsed,
    language: getSelectedLanguage(useAppSelector(selectLanguage), country?.language?.default),
    country: country?.country,
    hasAllergyInformation: Boolean(switches.show_allergy_information),
    canSignOut: isSignedIn || Boolean(isGuest),
    isNewDineInFlow: useAppSelector(selectIsNewDineInFlow),
  };
  // usePromotion is a hook and so stands outside the choices by platform, which pick between plain
  // functions.
  return {
    promotion: usePromotion(selectedScreen),
    support: isWeb() ? null : getSupport({ selectedScreen, hasSupport, canRate }, texts),
    more: isWeb() ? getMoreWeb(more, texts) : getMore(more, texts),
  };
}
