import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { selectCountryId, selectPostcodeRegex } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { reversedMappingRulesSelector } from '../../AddressConfigSelectors';
import { type Form, type FormParams, follow, type Given, openForm } from './addressForm';
import { selectFieldMap } from './fields';

export type ChangeForm = (change: (form: Form) => Form) => void;

/** The form, kept in step with its route and the store. */
export function useAddressForm(params: FormParams): readonly [Form, ChangeForm] {
  const given: Given = {
    params,
    addressFromLocation: useAppSelector((state) => state.addressState.addressFromLocation),
    fieldMap: useAppSelector(selectFieldMap),
    buildingRules: useAppSelector(reversedMappingRulesSelector),
    isUK: isUKApp(useAppSelector(selectCountryId)),
    postcodePattern: useAppSelector(selectPostcodeRegex),
  };
  const [form, setForm] = useState(() => openForm(given));
  if (!shallowEqual(given, form.given)) setForm(follow(form, given));
  return [form, setForm];
}
