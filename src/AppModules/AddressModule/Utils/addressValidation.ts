/*
 * Judges addresses under the country's rules, both while a form is being filled in and before an
 * order uses a saved one. validateStates turns a form into a record of flags in which true means
 * trouble, and validateFields reduces such a record to one verdict. validAddress puts a saved
 * address under a form's keys and sends it through those same two steps, so both kinds are held to
 * one set of rules. Apart from the checks, addressMissingFieldsPayload merges values supplied
 * later into an address.
 */
import type { CountryRecord, FieldType } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import {
  addressVisible,
  isAutoCompletePickerArea,
  isValidField,
} from '#/K3VBaseModule/Utils/CountryFields';
import { isValidElement, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';

export interface ValidationContext {
  readonly s3ConfigResponse?: CountryRecord | null;
  readonly fussySearchSuggestions?: readonly unknown[] | null;
}

/**
 * The text has to equal a suggestion exactly. Without a context or a list of suggestions the
 * answer is false.
 */
export const isValidAreaFromFuzzyResults = (
  context: ValidationContext | Missing,
  text: unknown,
): boolean => isValidElement(text) && Boolean(context?.fussySearchSuggestions?.includes(text));

/** What is wrong with a form, field by field. */
export function validateStates(form: ServerRecord, context: ValidationContext) {
  const country = context.s3ConfigResponse;
  const isBlank = (value: unknown) => !isValidNotEmptyString(value);
  // A blank value is empty but not wrong, so a blank doorNo sets showEmptyDoorNumberError and
  // leaves showInvalidDoorNumberError false.
  const isWrong = (value: unknown, field: FieldType) =>
    !isBlank(value) && !isValidField(country, field, value);
  // Where the country doesn't show an area, both area flags stay false whatever the form holds.
  const showsArea = addressVisible(country, 'area');
  return {
    showEmptyDoorNumberError: isBlank(form.doorNo),
    showInvalidDoorNumberError: isWrong(form.doorNo, 'house_number'),
    showEmptyPostcodeError: isBlank(form.postCode),
    showInvalidPostCodeError: isAutoCompletePickerArea(country)
      ? !isValidAreaFromFuzzyResults(context, form.postCode)
      : isWrong(form.postCode, 'post_code'),
    showEmptyAddressError: isBlank(form.address_line1),
    showInvalidAddressError: isWrong(form.address_line1, 'address_line1'),
    showEmptyCityError: isBlank(form.address_line2),
    showInvalidCityError: isWrong(form.address_line2, 'address_line2'),
    showEmptyAreaError: showsArea && isBlank(form.area),
    showInvalidAreaError: showsArea && isWrong(form.area, 'area'),
  };
}

/**
 * One true flag is enough to fail. Flags that are left out count as no error, so an empty record
 * passes.
 */
export const validateFields = (errors: Partial<ReturnType<typeof validateStates>>): boolean =>
  !Object.values(errors).some(Boolean);

/** Whether an order can be brought there. An area only has to be named. */
export function validAddress(
  address: AddressRecord | Missing,
  context: ValidationContext,
  needsCoordinates = true,
): boolean {
  if (!address) return false;
  // The renamed keys come after the spread, so house_number and postcode win over any doorNo and
  // postCode that the address already carries.
  const form = { ...address, doorNo: address.house_number, postCode: address.postcode };
  return (
    validateFields({ ...validateStates(form, context), showInvalidAreaError: false }) &&
    (!needsCoordinates || (isValidElement(address.latitude) && isValidElement(address.longitude)))
  );
}

interface MissingFields
  extends Pick<
    AddressRecord,
    'house_number' | 'postcode' | 'address_line1' | 'address_line2' | 'area'
  > {
  /**
   * The flags decide what is merged, not the values: a true flag replaces the address's own value
   * even if the new one is undefined, and a value without its flag is ignored.
   */
  readonly missingHouseNo?: boolean;
  readonly missingPostCode?: boolean;
  readonly missingAddressLine1?: boolean;
  readonly missingAddressLine2?: boolean;
  readonly missingArea?: boolean;
}

/** The address with the values that were asked for because it lacked them. */
export const addressMissingFieldsPayload = (
  address: AddressRecord,
  given: MissingFields,
): AddressRecord => ({
  ...address,
  ...(given.missingHouseNo && { house_number: given.house_number }),
  ...(given.missingPostCode && { postcode: given.postcode }),
  ...(given.missingAddressLine1 && { address_line1: given.address_line1 }),
  ...(given.missingAddressLine2 && { address_line2: given.address_line2 }),
  ...(given.missingArea && { area: given.area }),
});
