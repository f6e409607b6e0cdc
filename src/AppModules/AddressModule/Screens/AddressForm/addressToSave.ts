/*
 * Decides whether a form can be saved and builds the address that is sent. Both work on the form
 * as `asKept` returns it, with the fields of the chosen building type telling which values count.
 * The address joins those values with a flat line, a position and a record of how the entry came
 * about, and then drops the gaps.
 */
import { isUnsendable } from '#/AppModules/BasketModule/Utils/instructions';
import { isValidElement, isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { ADDRESS_FIELDS } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import {
  checkFieldValues,
  cleanUpFaltFiledsValue,
  getFieldsBasedBuildingType,
} from '../../Utils/formFields';
import type { AddressFormMeta } from '../../Utils/getExtraMetaData';
import { extractLocation } from '../../Utils/placeLocation';
import { type Form, fieldsOf, positionOf } from './addressForm';
import { type Fields, INSTRUCTIONS, isMissing, keysOf, withoutGaps } from './fields';

interface Saving {
  /** The address on one line. */
  readonly line: string;
  /**
   * Keys that stay out of the flat line. One of them takes its whole field with it.
   */
  readonly flatExclude: readonly string[];
  /** What the lookup made of it, when the user goes on in spite of that. */
  readonly suggested?: AddressRecord | null;
}

/** Unless the note stood there before. */
const isHeldBack = (key: string, { values, typedKeys, original }: Form) =>
  key === INSTRUCTIONS &&
  typedKeys.includes(key) &&
  values[key] !== original?.[key] &&
  isUnsendable(safeStringValue(values[key]));

/** What keeps the address from being saved, in the order of the form. A pattern doesn't. */
export function errorsAtSave(form: Form): Form['errors'] {
  // With no building type chosen there are no fields, and the result is empty.
  const { values, given } = form;
  return Object.fromEntries(
    (fieldsOf(form) ?? []).flatMap((field) =>
      keysOf(field).map((key) => {
        // A postcode is judged by the country's rule. In other fields each key is checked by
        // itself, so one field can have a good and a bad key.
        const isBad = field.onChangeCheck
          ? isMissing(field, values, given)
          : checkFieldValues(key, values);
        // An optional field may be empty, but a note that can't be sent blocks the save whether or
        // not it is required.
        return [key, (Boolean(field.required) && isBad) || isHeldBack(key, form)];
      }),
    ),
  );
}

/** All that tells the door apart within the building, as older systems read it. */
function flatOf(fields: Fields, values: AddressRecord, flatExclude: readonly string[]) {
  const excluded = fields
    .map(keysOf)
    .filter((keys) => keys.some((key) => flatExclude.includes(key)));
  const leftOut = new Set([...flatExclude, ...excluded.flat()]);
  // Parts follow the order of the fields, and empty ones go before the join so that no stray comma
  // is left: "Oak Court" and "Block #2" give "Oak Court, Block 2".
  return getFieldsBasedBuildingType(fields)
    .filter((key) => !leftOut.has(key))
    .map((key) => cleanUpFaltFiledsValue(safeStringValue(values[key])))
    .filter(isValidString)
    .join(', ');
}

function metaOf(
  { given, edited, isInitiallyPartial }: Form,
  { suggested }: Saving,
): AddressFormMeta {
  const { data, isManual = false, geoLocation, location_accuracy } = given.params;
  // False for an address without an id, and spreading false adds nothing.
  const saved = isValidElement(data?.id) && { ...data, ...data.initalCoordinates };
  return {
    initialAddress: {
      isInitalAddressIsPartial: isInitiallyPartial,
      ...(given.addressFromLocation ?? saved),
    },
    isAddressmanual: isManual,
    userChangedAddressFields: edited,
    ...(location_accuracy === ADDRESS_FIELDS.PRECISE && { geoPinMoved: geoLocation }),
    ...(suggested && {
      procced_address_invalid_Address_popup: true,
      reversLookupData: { ...extractLocation(suggested) },
    }),
  };
}

export function addressToSave(form: Form, saving: Saving): AddressRecord {
  const { line, flatExclude, suggested } = saving;
  const { values, given } = form;
  const fields = fieldsOf(form) ?? [];
  const place = given.params.isManual ? null : given.addressFromLocation;
  // Order matters, as later entries win: the position is first emptied, then set from the form if
  // it has one, and last from the suggestion.
  return withoutGaps({
    ...Object.fromEntries(getFieldsBasedBuildingType(fields).map((key) => [key, values[key]])),
    flat: flatOf(fields, values, flatExclude),
    place_id: place?.place_id ?? values.place_id,
    formatted_address: line,
    instructions: line,
    // An empty text must not pass for a position.
    latitude: undefined,
    longitude: undefined,
    ...positionOf(form),
    ...(suggested
      ? { ...extractLocation(suggested), place_id: suggested.place_id }
      : form.isInitiallyPartial && { isInitialAddressPartial: true, formed_address: line }),
    extra_meta: metaOf(form, saving),
    filteredLabel: fields,
  });
}
