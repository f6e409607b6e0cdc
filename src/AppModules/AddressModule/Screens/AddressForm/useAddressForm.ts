/*
 * Keeps the typed form in state and gives out a second, tidied one for checking and saving.
 * Changes go to the typed form, so the tidying never alters a field under the user's hands.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectCountryId, selectPostcodeRegex } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { reversedMappingRulesSelector } from '../../AddressConfigSelectors';
import { type Form, type FormParams, follow, type Given, openForm } from './addressForm';
import { asKept } from './asKept';
import { selectFieldMap } from './fields';

export type ChangeForm = (change: (form: Form) => Form) => void;

/** The form, in step with its route and the store. Only its fields show it as it was typed. */
export function useAddressForm(params: FormParams) {
  const given: Given = {
    params,
    addressFromLocation: useAppSelector((state) => state.addressState.addressFromLocation),
    fieldMap: useAppSelector(selectFieldMap),
    buildingRules: useAppSelector(reversedMappingRulesSelector),
    isUK: isUKApp(useAppSelector(selectCountryId)),
    postcodePattern: useAppSelector(selectPostcodeRegex),
  };
  const [typed, setForm] = useState(() => openForm(given));
  // Setting state while rendering makes React render again before the children do. `follow` stores
  // the new `given` in the form, so the next comparison matches and the loop ends.
  if (!shallowEqual(given, typed.given)) setForm(follow(typed, given));
  const change: ChangeForm = setForm;
  return { typed, form: asKept(typed), change };
}
