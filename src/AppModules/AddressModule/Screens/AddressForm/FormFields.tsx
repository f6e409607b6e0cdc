/*
 * Chooses which of the form's fields to draw and hands each its own text and error flag.
 * Instructions are always drawn when listed, while address fields must pass isShown. When fieldsOf
 * yields no list, nothing is rendered.
 */
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddressFieldSpec } from '../../AddressConfigModels';
import { HOUSE_DOOR_NO } from '../../AddressConstants';
import { type Form, fieldsOf, isEditing } from './addressForm';
import { AddressField, InstructionsField } from './FormField';
import { editedKeyOf, INSTRUCTIONS, isMissing, keysOf, textOf } from './fields';
import type { ChangeForm } from './useAddressForm';
import type { Inputs } from './useInputs';

interface FormFieldsProps {
  readonly form: Form;
  readonly change: ChangeForm;
  readonly inputs: Inputs;
}

/**
 * Ids are compared as lower-case strings, so a difference in case alone doesn't separate two
 * places.
 */
const idOf = (placeId: unknown) => safeStringValue(placeId).toLowerCase();

/** The fields that the place doesn't answer. Each gets plain values, so a key draws only its own. */
export function FormFields({ form, change, inputs }: FormFieldsProps) {
  const { values, errors, given } = form;
  const currentPlaceId = useAppSelector(
    (state) => state.takeawayListReducer.addressCurrentLocation?.place_id,
  );
  // A position seldom tells one door from the next.
  const isAtCurrentPlace = idOf(values.place_id) === idOf(currentPlaceId);

  // A field that has been edited stays on screen, whatever isMissing says about the text typed so
  // far.
  const isOpen = (field: AddressFieldSpec) => field.onEdit || editedKeyOf(field) in form.edited;
  const isShown = (field: AddressFieldSpec) =>
    isOpen(field) ||
    isMissing(field, values, given) ||
    (field.label === HOUSE_DOOR_NO && isAtCurrentPlace);
  // Optional fields never show an error. A required one that isn't open waits for the first save
  // attempt, and one failing key is enough to mark it.
  const isInError = (field: AddressFieldSpec) =>
    Boolean(field.required && (isOpen(field) || form.isSaveAttempted)) &&
    keysOf(field).some((key) => errors[key]);

  return fieldsOf(form)?.map((field, index) => {
    const shared = { field, value: textOf(field, values), change, inputs };
    // The index counts hidden fields too, so autofocus goes to the first listed field or to none,
    // and only when adding.
    const key = editedKeyOf(field);
    if (field.type === INSTRUCTIONS) return <InstructionsField key={key} {...shared} />;
    return (
      isShown(field) && (
        <AddressField
          key={key}
          {...shared}
          hasError={isInError(field)}
          autoFocus={index === 0 && !isEditing(given.params)}
        />
      )
    );
  });
}
