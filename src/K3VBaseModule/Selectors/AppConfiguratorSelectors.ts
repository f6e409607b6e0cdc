import type { RootState } from '#/App/rootReducer';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import type { AppConfiguratorState } from '../AppState/AppConfiguratorReducer';
import { isYumviaApp } from '../Utils/Flavour';
import { boolValue, isValidString } from '../Utils/Guards';
import { isWeb } from '../Utils/Platform';
import { selectHasUserLoggedIn } from './UserSelectors';

type Key = keyof AppConfiguratorState;

const read =
  <Name extends Key>(key: Name) =>
  (state: RootState) =>
    state.appConfiguratorState[key];

const readOr =
  <Name extends Key, Fallback>(key: Name, fallback: Fallback) =>
  (state: RootState) =>
    state.appConfiguratorState[key] ?? fallback;

const NO_STORES: NonNullable<AppConfiguratorState['show_approval_list_for_stores']> = [];
const NO_BRANDS: Readonly<Record<string, string>> = {};

// Switches as they are stored

export const selectMapProvider = read('map_provider');
export const selectHomePageMapZoom = read('home_page_map_zoom');
export const advanceHomeScreen = read('show_advance_home_screen');
export const enableCollapsedTakeAway = read('menu_category_collapsed');
export const enableSubCatCollapsedTakeAway = read('menu_subcategory_collapsed');
export const enableLocateUsPage = read('enable_locate_us_page');
export const singleTakeawayRedirect = read('single_takeaway_redirect');
export const selectDeliveryChargeEnabled = read('show_delivery_charge');
export const selectDineInUserDetailConfig = read('dine_in_user_detail_config');

// Switches with a value for what the service left out or took back

export const selectAppOrderExperienceRedirectURL = readOr(
  'order_experience_redirect_url_app',
  null,
);
export const selectWebOrderExperienceRedirectURL = readOr(
  'order_experience_redirect_url_web',
  null,
);
export const selectRestrictedStoreIds = readOr('show_approval_list_for_stores', NO_STORES);
export const selectIsNewChatBot = readOr('show_new_chatbot', false);
export const selectHelpOption = readOr('show_help_option', true);
export const selectFranchiseLoyaltyPointsEnabled = readOr('franchise_loyalty_points', false);
export const selectHomeSchedulePopup = readOr('home_schedule_popup', false);
export const selectShowBasketPreorderText = readOr('show_basket_preorder_text', false);
export const selectShowAddtionalInfoIntoComments = readOr(
  'show_additionalInfo_into_comments',
  false,
);
export const selectFranchiseGuestLginEnabled = readOr('show_guest_login', false);
export const selectShowGroupOrderGuestOption = readOr('show_group_order_guest_option', false);
export const selectEnableFetchingFromMenuApi = readOr(
  'allow_menu_and_addon_api_fetch_always',
  false,
);
export const showCouponOnlyOnValidAddress = readOr('show_coupon_only_on_valid_address', false);
export const quickCartUpdateEnabled = readOr('quick_cart_update', false);
export const selectAllergyLinkBrandList = readOr('allergence_brandList', NO_BRANDS);
export const selectItemRatingThresoldValue = readOr('item_rating_threshold_value', 0);
export const selectShowItemRating = readOr('show_item_rating', true);
export const selectAllowVerifiedUser = readOr('enable_verified_user', false);
export const selectIsNewDineInFlowEnabled = readOr('is_new_dine_in_flow', false);
export const selectResetSlotOnTASwitch = readOr('reset_slot_on_TA_switch', false);
export const selectSetDefaultOrderType = readOr('set_default_order_type', false);
export const selectSetAsapOrderTypeFirst = readOr('set_asap_order_type_first', false);

export function selectGtmConversionKey(state: RootState): string | null {
  const key = state.appConfiguratorState.gtm_conversion_key;
  return isValidString(key) ? key : null;
}

// Switches that other things decide too

const onlyOnWeb = (key: 'skip_location_with_search' | 'skip_location_with_template') => {
  return (state: RootState) => state.appConfiguratorState[key] && isWeb();
};
export const selectSkipLocationWithSearch = onlyOnWeb('skip_location_with_search');
export const selectSkipLocationWithTemplate = onlyOnWeb('skip_location_with_template');

export const selectTwoColumnImageThreshold = (state: RootState): number =>
  isWeb() || isYumviaApp() ? state.appConfiguratorState.two_column_image_threshold || 60 : 100;

export const selectGlobalRecaptchaEnable = ({ appConfiguratorState }: RootState) =>
  isWeb()
    ? appConfiguratorState?.show_google_recaptcha_for_web
    : appConfiguratorState?.show_google_recaptcha_for_app;

export const isPasswordLoginEnabled = (state: RootState) =>
  selectGlobalRecaptchaEnable(state) && state.appConfiguratorState.disable_password_login !== true;

/** True: the check stays on for sign-in by an e-mailed link. */
export const disableRecapthaForMagicLink = (state: RootState): boolean =>
  state.appConfiguratorState.disable_recaptcha_magic_link !== true;

export const selectItemRatingIsMandotry = (state: RootState): boolean =>
  state.appConfiguratorState.is_item_rating_mandatory ? selectShowItemRating(state) : false;

export function selectShowQuickReviewPopup(state: RootState) {
  const { showQuickReviewFeedbackPopup } = state.appState;
  if (!state.dineInState.showDineIn) return showQuickReviewFeedbackPopup;
  return (
    state.appConfiguratorState.show_quick_review_popup_for_dineIn && showQuickReviewFeedbackPopup
  );
}

export const showWeatherAnimation = (state: RootState): boolean =>
  selectHasUserLoggedIn(state) &&
  boolValue(state.appConfiguratorState.show_weather_animation_in_order_tracking);

export const selectDineInQuickOrder = (state: RootState) =>
  selectIsAtTable(state) && state.appConfiguratorState.dinein_quick_order;

export function selectShowDineInUserDetails(state: RootState) {
  const asked = selectDineInUserDetailConfig(state);
  return asked ? asked.first_name || asked.last_name || asked.phone || asked.email : false;
}
