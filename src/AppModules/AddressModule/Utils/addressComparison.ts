/*
 * Compares addresses that name the same part differently, such as `doorNo` in a form and
 * `house_number` in a saved record. There are two kinds of equality. Whether there is something to
 * save, and whether an address is saved already, rest on strict comparison; the review of a
 * geocoder's suggestion ignores case and whitespace, and both review functions go through
 * `agreeOn`, so they can't disagree about a key. The list helper at the end sorts a copy, so the
 * caller's array keeps its order.
 */
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { addressVisible } from '#/K3VBaseModule/Utils/CountryFields';
import {
  isValidElement,
  isValidNotEmptyString,
  safeStringValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { ReviewKeys } from '../AddressConfigModels';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';

/** A saved address's keys, by the keys of the form. */
const SAVED_KEYS = {
  doorNo: 'house_number',
  flat: 'flat',
  address_line1: 'address_line1',
  address_line2: 'address_line2',
  postCode: 'postcode',
  area: 'area',
};

/** Whether the form holds something to save. */
export function hasChanges(
  saved: AddressRecord | Missing,
  form: ServerRecord,
  viewType: string | Missing,
  country: CountryRecord | Missing,
): boolean {
  // In the edit view a saved address is compared strictly, so an empty `flat` in the form against
  // a missing one counts as a change. In another view, or without a saved address, one non-empty
  // text is enough.
  return Object.entries(SAVED_KEYS)
    .filter(([key]) => key !== 'area' || addressVisible(country, 'area'))
    .some(([key, savedKey]) =>
      saved && viewType === ADDRESS_FORM_TYPE.EDIT
        ? form[key] !== saved[savedKey]
        : isValidNotEmptyString(form[key]),
    );
}

/** The candidate is a form's address, or an order's. */
export function isAlreadySavedAddress(
  saved: AddressRecord | Missing,
  candidate: ServerRecord | Missing,
): boolean {
  if (!saved || !candidate) return false;
  // `includes` converts nothing: the number 12 doesn't match the text '12', nor 'HIGH ST' 'High
  // St'.
  const isOneOf = (value: unknown, ...offered: readonly unknown[]) =>
    isValidElement(value) && offered.includes(value);
  return (
    isOneOf(saved.address_line1, candidate.address_line1, candidate.address1) &&
    isOneOf(saved.address_line2, candidate.address_line2, candidate.address2) &&
    isOneOf(saved.house_number, candidate.doorNo || null, candidate.houseno) &&
    isOneOf(saved.postcode, candidate.postCode || null, candidate.postcode)
  );
}

const normalised = (value: unknown) => safeStringValue(value).toLowerCase().replace(/\s/g, '');

/**
 * A key that is missing on both sides agrees.
 */
const agreeOn = (key: string, first: ServerRecord | Missing, second: ServerRecord | Missing) =>
  normalised(first?.[key]) === normalised(second?.[key]);

/**
 * Without a list of keys the answer is false, even for identical addresses; an empty list gives
 * true.
 */
export const checkSameAddressObj = (
  first: ServerRecord | Missing,
  second: ServerRecord | Missing,
  keys: ReviewKeys | Missing,
): boolean => keys?.compare_address_keys?.every((key) => agreeOn(key, first, second)) ?? false;

/** The rows of the review: what the geocoder suggests, and where it contradicts the user. */
export const matchAddressForm = (
  original: ServerRecord | Missing,
  suggested: ServerRecord | Missing,
  keys: ReviewKeys | Missing,
) =>
  (keys?.form_address_keys ?? []).map((key) => ({
    value: safeStringValue(suggested?.[key]),
    mismatch: Boolean(
      keys?.compare_address_keys?.includes(key) && !agreeOn(key, original, suggested),
    ),
  }));

/** Phones read "2026-01-31 12:00:00" only with the "T". */
const updatedAt = ({ updated_at }: AddressRecord) =>
  Date.parse(safeStringValue(updated_at).replace(' ', 'T')) || 0;

/** The address that was changed last. */
export const getDeliveryAddressSortByLatestUpdate = (
  addresses: readonly AddressRecord[] | Missing,
): AddressRecord | null =>
  [...(addresses ?? [])].sort((first, second) => updatedAt(second) - updatedAt(first))[0] ?? null;
