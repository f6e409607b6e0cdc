import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { checkRegexPatternTest, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { asUKPostcode } from '#/K3VBaseModule/Utils/Postcodes';
import type { AddressConfig, AddressFieldSpec } from '../../AddressConfigModels';
import { ADDRESS_FIELDS, ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import { getKeyFromResponseType } from '../../Utils/extractAddress';
import { extractLocation, getCoordinates } from '../../Utils/placeLocation';
import {
  editedKeyOf,
  type FieldMap,
  type Fields,
  INSTRUCTIONS,
  isPartial,
  isValidPostcode,
  keysOf,
  type PostcodeRules,
  withEach,
} from './fields';

export type FormParams = ParamsOf<'add_address_form_modal'>;

/** What the route and the store tell the form; any of it may change while it is open. */
export interface Given extends PostcodeRules {
  readonly params: FormParams;
  readonly addressFromLocation: AddressRecord | null;
  readonly fieldMap: FieldMap;
  readonly buildingRules?: AddressConfig['reversed_mapping_rules'];
}

export interface Form {
  readonly given: Given;
  readonly values: AddressRecord;
  readonly buildingType?: string;
  readonly errors: Readonly<Record<string, boolean | undefined>>;
  readonly isSaveAttempted: boolean;
  /** The last text of each field that was typed in; such a field stays in sight. */
  readonly edited: ServerRecord;
  /** What a place that comes late must leave alone. */
  readonly typedKeys: readonly string[];
  /** The place that the values were last taken from. */
  readonly filledFrom?: AddressRecord;
  /** The address that the form began with lacked a required field. */
  readonly isInitiallyPartial?: boolean;
  /** `data` as the form opened: the pin screen hands back the form's own values under that name. */
  readonly original?: AddressRecord | null;
}

const WHERE_IT_IS = ['latitude', 'longitude', 'radius', 'place_id'];

export const isEditing = ({ viewType }: FormParams) => viewType === ADDRESS_FORM_TYPE.EDIT;

export const fieldsOf = ({ given, buildingType }: Form): Fields | undefined =>
  buildingType === undefined ? undefined : given.fieldMap[buildingType];

/** The place that fills the fields. */
export function placeOf({ params, addressFromLocation }: Given): AddressRecord | undefined {
  const { isManual, data } = params;
  const isOldAddress = isEditing(params) && !data?.building_type && !data?.isEditedAddress;
  return isManual || isOldAddress ? undefined : (addressFromLocation ?? undefined);
}

/** Where the address lies, if that is known: the country's centre is only for the map. */
export function positionOf({ given, values }: Form) {
  const { geoLocation, viewType, data } = given.params;
  const known = getCoordinates(geoLocation, placeOf(given), viewType, data, null, undefined);
  return extractLocation(known) ?? extractLocation(values);
}

/** Gives every field a text. A place that replaces another brings all of them anew. */
function prefill(form: Form, replaces: boolean): Form {
  const fields = fieldsOf(form);
  if (!fields) return form;
  const source = placeOf(form.given) ?? form.given.params.data ?? {};
  const texts = fields
    .flatMap(keysOf)
    .filter((key) => replaces || !isValidElement(form.values[key]))
    .map((key) => [key, source[key] || '']);
  const values = { ...form.values, ...Object.fromEntries(texts), building_type: form.buildingType };
  const isInitiallyPartial = form.isInitiallyPartial ?? isPartial(fields, values, form.given);
  return { ...form, values, isInitiallyPartial };
}

export const chooseBuilding = (form: Form, buildingType: string): Form =>
  prefill(
    { ...form, buildingType, errors: {}, isSaveAttempted: false },
    Boolean(form.given.params.isEditFormattedAddress) && buildingType !== form.buildingType,
  );

/** Unless one is chosen: the only one, the address's own, or the one that the place implies. */
function withKnownBuilding(form: Form): Form {
  if (fieldsOf(form)) return form;
  const { fieldMap, params, addressFromLocation, buildingRules } = form.given;
  const offered = Object.keys(fieldMap);
  const told =
    params.data?.building_type || getKeyFromResponseType(addressFromLocation?.types, buildingRules);
  const buildingType = offered.length === 1 ? offered[0] : offered.find((one) => one === told);
  return { ...form, buildingType };
}

function withPin(form: Form): Form {
  const { geoLocation, location_accuracy = ADDRESS_FIELDS.APPROXIMATE } = form.given.params;
  return { ...form, values: { ...form.values, ...geoLocation, location_accuracy } };
}

export function openForm(given: Given): Form {
  const { data, isReversLookup } = given.params;
  const place = placeOf(given);
  const form: Form = {
    given,
    values: { ...(place ?? data), ...(isReversLookup && data) },
    errors: {},
    isSaveAttempted: false,
    edited: {},
    typedKeys: [],
    filledFrom: place,
    original: data,
  };
  return prefill(withPin(withKnownBuilding(form)), Boolean(given.params.isEditFormattedAddress));
}

/** Another place was chosen through the edit link: nothing of the former one stays. */
function replacePlace(form: Form): Form {
  const place = placeOf(form.given);
  const values = { ...form.values, ...withEach(WHERE_IT_IS, undefined), ...place };
  const afresh = { errors: {}, typedKeys: [], isInitiallyPartial: undefined, filledFrom: place };
  return prefill({ ...form, ...afresh, values }, true);
}

function takeLatePlace(form: Form, place: AddressRecord): Form {
  const { values, typedKeys, errors, filledFrom = {} } = form;
  const isTyped = ([key]: [string, unknown]) => typedKeys.includes(key);
  const fields = fieldsOf(form);
  return {
    ...form,
    values: {
      ...values,
      ...withEach(Object.keys(filledFrom), undefined),
      ...place,
      ...Object.fromEntries(Object.entries(values).filter(isTyped)),
    },
    errors: Object.fromEntries(Object.entries(errors).filter(isTyped)),
    filledFrom: place,
    isInitiallyPartial: fields && isPartial(fields, place, form.given),
  };
}

/** A saved address is no business of the places that are found while it is edited. */
const awaitsPlace = ({ data, isEditFormattedAddress }: FormParams) =>
  !isValidElement(data?.id) || Boolean(isEditFormattedAddress);

/** The form after the search or the pin screen has returned to it, or its place has come. */
export function follow(before: Form, given: Given): Form {
  const { params } = given;
  const place = placeOf(given);
  const hasNewData = params.data !== before.given.params.data;
  let form = { ...before, given };
  if (hasNewData && params.isEditFormattedAddress) form = replacePlace(form);
  else if (place && place !== placeOf(before.given) && place !== before.filledFrom) {
    if (awaitsPlace(params)) form = takeLatePlace(form, place);
  }
  if (hasNewData && params.isReversLookup)
    form = { ...form, values: { ...form.values, ...params.data } };
  return prefill(withPin(withKnownBuilding(form)), false);
}

function errorAfterTyping(field: AddressFieldSpec, typed: string, rules: PostcodeRules) {
  const text = typed.trim();
  if (field.onChangeCheck) return !isValidPostcode(text, rules);
  if (typeof field.type !== 'string') return Boolean(field.required) && text === '';
  if (typed === '') return Boolean(field.required);
  return Boolean(field.reg_ex) && text !== '' && !checkRegexPatternTest(field.reg_ex, text);
}

const withText = (form: Form, keys: readonly string[], text: string): Form => ({
  ...form,
  values: { ...form.values, ...withEach(keys, text) },
  typedKeys: [...new Set([...form.typedKeys, ...keys])],
});

export function changeField(form: Form, field: AddressFieldSpec, typed: string): Form {
  const text = typed.trimStart();
  const keys = keysOf(field);
  return {
    ...withText(form, keys, field.onChangeCheck && form.given.isUK ? asUKPostcode(text) : text),
    edited: { ...form.edited, [editedKeyOf(field)]: text },
    errors: { ...form.errors, ...withEach(keys, errorAfterTyping(field, typed, form.given)) },
  };
}

export const changeInstructions = (form: Form, typed: string): Form =>
  withText(form, [INSTRUCTIONS], typed);

/** An empty text is no change from none, and the accuracy is the form's own doing. */
export function isUnchanged({ values, original }: Form): boolean {
  if (!original || original.isEditedAddress) return false;
  return Object.keys(values).every(
    (key) => key === 'location_accuracy' || (values[key] ?? '') === (original[key] ?? ''),
  );
}
