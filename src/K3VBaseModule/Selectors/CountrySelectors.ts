import type { RootState } from '#/App/rootReducer';
import { buildKeys } from '#/platform/build/buildKeys';
import { homeCountry } from '#/platform/build/homeCountry';
import type { WebConfiguration } from '../AppState/AppModels';
import { AppConfig } from '../Config/AppConfig';
import { K3VConfig } from '../Config/CountryConfig';
import { Constants } from '../Constants/Constants';
import type { LooseNumber } from '../Network/ServerModels';
import { getDeviceTimeZone } from '../Utils/Dates';
import { isCustomerApp, isYumviaApp } from '../Utils/Flavour';
import { isArrayNonEmpty, isValidString } from '../Utils/Guards';
import {
  getCurrencyFromBasketResponse,
  getCurrencyFromStore,
  getISOFromStore,
  getTakeawayCurrency,
} from '../Utils/Money';
import { isWeb } from '../Utils/Platform';
import { getPrerenderData } from '../Utils/WebPage';

export const selectS3Response = (state: RootState) => state.appState.s3ConfigResponse;
const selectStore = (state: RootState) => state.appState.storeConfigResponse;

export const selectCountryId = (state: RootState) => selectS3Response(state)?.country?.id || null;
export const selectCountryIso = (state: RootState) => selectS3Response(state)?.country?.iso;
export const selectCountryDateFormat = (state: RootState) => selectS3Response(state)?.date_format;
export const selectAppHost = (state: RootState) => selectS3Response(state)?.franchise?.id;
export const selectFranchiseId = (state: RootState) =>
  selectS3Response(state)?.config?.franchise?.id;

// A record that lacks the version has none; the build's stands in only for a missing record.
export function selectAPIVersion(state: RootState): string | undefined {
  const record = selectS3Response(state);
  return record ? record.api_version : AppConfig.API_VERSION;
}

export const selectWalletToCardFlag = (state: RootState): boolean =>
  isYumviaApp() &&
  selectS3Response(state)?.enable_paylorn_wallet_to_card?.status === Constants.ENABLED;

export const selectIsZedaraEnabled = (state: RootState): boolean =>
  isYumviaApp() && selectS3Response(state)?.zedara_integration_check?.status === Constants.ENABLED;

/** Grocery shops exist only in the marketplace; a list that has not arrived yet may still have some. */
export const selectHideGroceryRoute = (state: RootState): boolean =>
  !selectIsZedaraEnabled(state) || state.takeawayListReducer.groceryList?.length === 0;

// On a phone the build says where it is at home; a site waits for the country record.

const defaultRegion = () => (isWeb() ? undefined : buildKeys.DEFAULT_REGION);
const defaultCountry = () => (isWeb() ? undefined : homeCountry(buildKeys));
const defaultLocale = () => (isWeb() ? undefined : buildKeys.DEFAULT_LOCALE);

export function selectRegion(state: RootState): LooseNumber | undefined {
  const region = selectS3Response(state)?.region;
  return region ? region.id : defaultRegion();
}

export function selectCountry(state: RootState): LooseNumber | undefined {
  const country = selectS3Response(state)?.country;
  return country ? country.id : defaultCountry();
}

let ofPage: WebConfiguration['country'] | null;

/** The page keeps what was rendered into it, and selectors run too often to read it each time. */
function countryOfPage(): LooseNumber | undefined {
  if (ofPage === undefined) {
    try {
      ofPage = getPrerenderData({ skipHostValidation: true }).result?.country ?? null;
    } catch {
      ofPage = null;
    }
  }
  return ofPage?.code;
}

/** The page says it before the country record has come. */
export const selectCountryForTabNavigation = (state: RootState): LooseNumber | undefined =>
  countryOfPage() ?? selectCountry(state);

export function selectLocale(state: RootState): string | undefined {
  const name = selectS3Response(state)?.country?.name;
  return isValidString(name) ? name.toLocaleLowerCase() : defaultLocale();
}

export const selectSwitchCountryLocale = (state: RootState) => state.appState.manualSwitchedCountry;

export const selectSwitchLocale = (state: RootState): string | undefined =>
  selectSwitchCountryLocale(state) ?? defaultLocale();

// Currency

export function selectCurrencySymbol(state: RootState): string {
  if (isCustomerApp()) {
    return getCurrencyFromBasketResponse(getCurrencyFromStore(selectStore(state)));
  }
  const symbol = selectCurrencyFromS3Config(state);
  return isValidString(symbol) ? symbol : K3VConfig.default.currency;
}

export const selectCurrencyISO = (state: RootState): string =>
  isCustomerApp() ? getISOFromStore(selectStore(state)) : selectCurrencyISOForLog(state);

export function selectCurrencyISOForLog(state: RootState): string {
  const iso = selectS3Response(state)?.currency?.iso;
  return isValidString(iso) ? iso : K3VConfig.default.iso;
}

export const selectCurrencyFromS3Config = (state: RootState) =>
  selectS3Response(state)?.currency?.symbol;

export const selectCurrencyFromStore = (state: RootState): string =>
  getTakeawayCurrency(selectStore(state), selectS3Response(state)?.currency);

export function selectCurrencyFromBasket(state: RootState): string {
  const symbol = state.basketState.viewBasketResponse?.currency_symbol;
  return isValidString(symbol) ? String(symbol) : selectCurrencyFromStore(state);
}

// Rules of input fields

export function selectPhoneRegex(state: RootState): string {
  const pattern = selectS3Response(state)?.phone?.reg_ex;
  return isValidString(pattern) ? pattern : K3VConfig.default.phoneRegex.UK;
}

export function selectPhoneLength(state: RootState): LooseNumber | null | undefined {
  const phone = selectS3Response(state)?.phone;
  return phone ? phone.max_length : K3VConfig.default.phoneLength.UK;
}

export function selectPostcodeRegex(state: RootState): string | null | undefined {
  const record = selectS3Response(state);
  const rule = record?.post_code ?? record?.postcode;
  return rule ? rule.reg_ex : K3VConfig.default.postcodeRegex.UK;
}

export function selectPostcodeLength(state: RootState): LooseNumber | null | undefined {
  const postcode = selectS3Response(state)?.postcode;
  return postcode ? postcode.max_length : K3VConfig.default.postcodeLength.UK;
}

function passwordLimit(state: RootState | undefined, limit: 'min_length' | 'max_length') {
  const own = state && selectS3Response(state)?.password?.[limit];
  const known = [own, K3VConfig.password[limit]].find((value) => isValidString(value));
  return known ?? null;
}

export const getPasswordMaxLength = (state?: RootState): LooseNumber | null =>
  passwordLimit(state, 'max_length');
export const getPasswordMinLength = (state?: RootState): LooseNumber | null =>
  passwordLimit(state, 'min_length');

// Time zone

interface Located {
  readonly time_zone?: string;
  readonly region?: unknown;
}

function getTimeZoneFromConfig(record: Located | null | undefined): string | null {
  if (record?.time_zone) return record.time_zone;
  const regions = record?.region;
  if (!Array.isArray(regions) || !isArrayNonEmpty(regions)) return null;
  return regions[0]?.time_zone ?? null;
}

/** The zone in which a takeaway's times are shown. */
export const selectTimeZone = (state: RootState, record?: Located | null): string =>
  getTimeZoneFromConfig(record) ??
  getTimeZoneFromConfig(selectStore(state)) ??
  selectS3Response(state)?.region?.time_zone ??
  getDeviceTimeZone();
