import type { RootState } from '#/App/rootReducer';
import type { FeatureGate } from '../AppState/AppModels';
import {
  MAGIC_LINK_EXPIRY_DURATION,
  MAGIC_LINK_EXPIRY_TIME,
  MAGIC_LINK_POLLING_GAP,
  MAGIC_LINK_RESEND_COUNT,
  MAGIC_LINK_RESEND_GAP,
} from '../Constants/AppConstants';
import type { LooseNumber } from '../Network/ServerModels';
import { boolValue, isValidObject } from '../Utils/Guards';
import { selectIsStoreAccessible } from './StoreConfigSelectors';

export const selectCountryBaseFeatureGateSelector = (state: RootState) =>
  state.appState.countryBaseFeatureGateResponse;
export const selectCountryBaseFeatureGateResponse = selectCountryBaseFeatureGateSelector;

const gate = (state: RootState, name: string): FeatureGate | undefined =>
  selectCountryBaseFeatureGateSelector(state)?.[name];

const isOn = (name: string) => (state: RootState) => gate(state, name)?.enable || false;

const onUnlessOff = (name: string) => (state: RootState) => gate(state, name)?.enable ?? true;

/** A falsy value, 0 too, gives the default. */
const amountOr = (value: unknown, fallback: number): LooseNumber =>
  value && (typeof value === 'number' || typeof value === 'string') ? value : fallback;

export const featureGateCSSEnabled = onUnlessOff('css_toggle');
export const selectTakeawayStatusCheckOnViewBasket = onUnlessOff(
  'takeaway_status_check_on_view_basket',
);
export const featureGateMicrosoftEnabled = isOn('microsoft_login');
export const selectCartItemValidatorToggle = isOn('cart_item_validator');
export const selectReviewManagement = isOn('review_management');
export const selectHideZedaraOptions = isOn('hide_zedara_options');

/** Milliseconds between two checks of the basket's items. */
export const selectCartItemValidatorFrequency = (state: RootState): LooseNumber =>
  amountOr(gate(state, 'cart_item_validator')?.frequency, 30_000);

/** Days for which a review can be changed. */
export const selectReviewEditDay = (state: RootState): LooseNumber =>
  amountOr(gate(state, 'review_management')?.noOfDays, 14);

export const selectIsAppleSiginEnableWeb = (state: RootState): boolean =>
  gate(state, 'apple_siginin_web')?.enable !== false;

export const selectTAListMilesRestrictionConfig = (state: RootState) =>
  gate(state, 'TA_list_miles_restriction') ?? null;

export const cookiesConsentEnabled = (state: RootState) => gate(state, 'site_cookies')?.enable;

function linkSetting(name: string, fallback: number) {
  return (state: RootState): LooseNumber => {
    const configs = gate(state, 'magic_link')?.magic_link_configs;
    const value = isValidObject(configs)
      ? Object.entries(configs).find(([key]) => key === name)
      : [];
    return amountOr(value?.[1], fallback);
  };
}

export const SELECT_MAGIC_LINK_RESEND_GAP = linkSetting(
  'magic_link_resend_gap',
  MAGIC_LINK_RESEND_GAP,
);
export const SELECT_MAGIC_LINK_EXPIRY_TIME = linkSetting(
  'magic_link_expiry_time',
  MAGIC_LINK_EXPIRY_TIME,
);
export const SELECT_MAGIC_LINK_RESEND_COUNT = linkSetting(
  'magic_link_resend_count',
  MAGIC_LINK_RESEND_COUNT,
);
export const SELECT_MAGIC_LINK_EXPIRY_DURATION = linkSetting(
  'magic_link_expiry_duration',
  MAGIC_LINK_EXPIRY_DURATION,
);
export const SELECT_MAGIC_LINK_POLLING_GAP = linkSetting(
  'magic_link_polling_gap',
  MAGIC_LINK_POLLING_GAP,
);

export const selectIsLoginWithEmailEnabled = (state: RootState) =>
  gate(state, 'magic_link')?.enable || (state.appConfiguratorState.show_magic_link ?? false);

/** Needs the country's gate, the app's switch and a takeaway that can be ordered from. */
export const selectGroupOrderConfig = (state: RootState) =>
  boolValue(gate(state, 'group_ordering')?.enable) &&
  state.appConfiguratorState.show_group_order &&
  selectIsStoreAccessible(state);
