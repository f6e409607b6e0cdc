/*
 * Holds the rules for the form's fields: which ones a building type has, which address keys they
 * write, and when they count as missing. `selectFieldMap` builds the fields from the
 * configuration, and the helpers take one field at a time together with the values and the
 * country's postcode rules.
 */
import { createSelector } from 'reselect';
import { isValidElement, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddressFieldSpec } from '../../AddressConfigModels';
import {
  additionalCommonFieldsSelector,
  additionalInfoSelector,
  dynamicfieldsSelector,
} from '../../AddressConfigSelectors';
import { ADDRESS_FIELDS } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import {
  checkFieldValues,
  isValidPostCodeCheck,
  iterateMultipleValue,
} from '../../Utils/formFields';

export type Fields = readonly AddressFieldSpec[];
/**
 * A building type that isn't offered gives undefined, so a lookup needs a check.
 */
export type FieldMap = Readonly<Record<string, Fields | undefined>>;

export interface PostcodeRules {
  readonly isUK: boolean;
  readonly postcodePattern?: string | null;
}

/**
 * `changeInstructions` stores this text untrimmed, and `asKept` cleans it apart from the others.
 */
export const INSTRUCTIONS = 'delivery_instructions';

const WITH_ADDITIONAL_INFO: readonly string[] = [ADDRESS_FIELDS.House, ADDRESS_FIELDS.Office];

/** The whole form of each building type. */
export const selectFieldMap = createSelector(
  [dynamicfieldsSelector, additionalInfoSelector, additionalCommonFieldsSelector],
  (own, additional, common): FieldMap =>
    Object.fromEntries(
      Object.entries(own).map(([building, fields = []]) => [
        building,
        [...fields, ...(WITH_ADDITIONAL_INFO.includes(building) ? additional : []), ...common],
      ]),
    ),
);

/**
 * A field writes one key or several; "a" gives ["a"], and ["a", "b"] stays as it is.
 */
export const keysOf = ({ type }: AddressFieldSpec): readonly string[] => [type].flat();

/** Under which an address tells what was typed into the field. */
export const editedKeyOf = (field: AddressFieldSpec) => `uf-${keysOf(field).join(',')}`;

export const textOf = (field: AddressFieldSpec, values: AddressRecord): string =>
  safeStringValue(values[iterateMultipleValue(field, values) ?? '']);

export const isValidPostcode = (text: string, { postcodePattern, isUK }: PostcodeRules) =>
  isValidPostCodeCheck(text, postcodePattern, isUK);

/** The field is empty, or holds a postcode that is none. */
export const isMissing = (field: AddressFieldSpec, values: AddressRecord, rules: PostcodeRules) =>
  field.onChangeCheck
    ? !isValidPostcode(textOf(field, values), rules)
    : checkFieldValues(iterateMultipleValue(field, values) ?? '', values);

/**
 * Optional fields don't count, however empty they are.
 */
export const isPartial = (fields: Fields, values: AddressRecord, rules: PostcodeRules) =>
  fields.some((field) => field.required && isMissing(field, values, rules));

/**
 * With undefined as the value the keys still exist, so spreading the result blanks them.
 */
export const withEach = <Value>(keys: readonly string[], value: Value) =>
  Object.fromEntries(keys.map((key) => [key, value]));

/**
 * Empty texts stay in, so a field that was emptied is saved as empty.
 */
export const withoutGaps = (record: AddressRecord): AddressRecord =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => isValidElement(value)));
