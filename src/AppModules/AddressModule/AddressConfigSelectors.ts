/*
 * Reads a country's address settings from the server configuration in the state and falls back to
 * the built-in ones. The fallback works on whole keys and nothing is merged: a country that sends
 * `dynamic_fields` with House alone offers no other building type. Map centres and templates are
 * also looked up by country id, first in the country's record and then in the built-in table.
 */
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { DEFAULT_MAX_INSTRUCTIONS_LIMIT } from '#/AppModules/BasketModule/BasketConstants';
import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import {
  ADDITIONAL_INFO,
  ADDRESS_COMMON_FIELDS,
  address_2_0,
  REVERSE_LOOKUP_ADDRESS_FORM_MAPPING_KEYS,
} from './AddressConfigConstants';
import type { AddressCountryConfig } from './AddressConfigModels';
import { circleRadius } from './AddressConstants';

const ofCountry = (state: RootState) => state.appState.s3ConfigResponse?.address_2_0;

/**
 * A missing id, or 0, counts as the UK, so the place lookups below have a key even before the
 * configuration has arrived.
 */
const countryId = (state: RootState) =>
  state.appState.s3ConfigResponse?.country?.id || K3VConfig.country.UK;

const ownPlace = (state: RootState) =>
  ofCountry(state)?.address_country_configs?.[countryId(state)];

const builtInPlace = (state: RootState) => address_2_0.address_country_configs[countryId(state)];

/** In metres; a country's comes as a text. */
export const selectMapCircleRadius = (state: RootState) =>
  ofCountry(state)?.map_radius || circleRadius;

export const dynamicfieldsSelector = (state: RootState) =>
  ofCountry(state)?.dynamic_fields || address_2_0.dynamic_fields;

export const additionalInfoSelector = (state: RootState) =>
  ofCountry(state)?.additional_info || ADDITIONAL_INFO;

export const additionalCommonFieldsSelector = (state: RootState) =>
  ofCountry(state)?.additional_common_fields || ADDRESS_COMMON_FIELDS;

export const reversedMappingRulesSelector = (state: RootState) =>
  ofCountry(state)?.reversed_mapping_rules || address_2_0.reversed_mapping_rules;

/**
 * An empty list from the country is truthy and therefore kept; it excludes nothing.
 */
export const flatExcludeSelector = (state: RootState) =>
  ofCountry(state)?.flatExclude || address_2_0.flatExclude;

/** The one-line templates; some countries have none. */
export const addressFormaterSelector = (state: RootState) =>
  ownPlace(state)?.FULL_ADDRESS_MAPPING || builtInPlace(state)?.FULL_ADDRESS_MAPPING;

/**
 * Needs `??`, because a country's explicit false must survive; `||` would turn it into true.
 */
export const addressValidaationAndReverseMappingSelector = (state: RootState) =>
  ofCountry(state)?.address_validation_and_reverse_mapping ?? true;

export const reverseAddressFormObjKyesSelector = (state: RootState) =>
  ofCountry(state)?.reverse_address_form_obj_keys || REVERSE_LOOKUP_ADDRESS_FORM_MAPPING_KEYS;

/**
 * Memoised so that the same object comes back while both coordinates are unchanged; a new one on
 * each call would make subscribed components render again.
 */
const selectTakeawayCentre = createSelector(
  [
    (state: RootState) => state.appState.storeConfigResponse?.lat,
    (state: RootState) => state.appState.storeConfigResponse?.lng,
  ],
  (latitude, longitude) =>
    isValidNumber(latitude) && isValidNumber(longitude) ? { latitude, longitude } : undefined,
);

/** Where a map starts that has no position; some countries have no such place. It may be texts. */
export function defaultCoordinateSelector(
  state: RootState,
  preferTakeaway?: unknown,
): AddressCountryConfig | undefined {
  const takeaway = preferTakeaway ? selectTakeawayCentre(state) : undefined;
  if (takeaway) return takeaway;
  const own = ownPlace(state);
  // Both coordinates must be valid, so a country's latitude is never paired with the built-in
  // longitude.
  return isValidNumber(own?.latitude) && isValidNumber(own.longitude) ? own : builtInPlace(state);
}

/**
 * The setting may be a text: "250" gives 250, while a missing, non-numeric or zero value gives the
 * default.
 */
export const selectDeliveryInstructionsMaxLimits = (state: RootState) =>
  Number(state.appConfiguratorState.default_instructions_max_length) ||
  DEFAULT_MAX_INSTRUCTIONS_LIMIT;
