/*
 * Draws one text field of the guest's profile and checks it with the given validator on every
 * change. The typed text lives in local state, while only valid or empty text goes on to the
 * profile, so the two can differ.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { ProfileDetails } from '#/AppModules/ProfileModule/Components/ProfileDetails';
import { updateDineInUserProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CHECKOUT_SCREEN } from '../Blocks/CheckoutCard';

export interface FieldHandle {
  /** Marks it as empty. */
  setIsInvalid(): void;
}

interface InputFieldProps extends Pick<TextInputProps, 'autoComplete' | 'textContentType'> {
  readonly ref?: Ref<FieldHandle>;
  readonly profileKey: 'first_name' | 'last_name' | 'email';
  readonly labelId: string;
  readonly errorText: string;
  readonly invalidErrorText: string;
  readonly viewId: string;
  readonly validator: (text: string) => boolean;
}

/** A text that goes into the guest's profile with every key that leaves it valid. */
export function InputField({ ref, profileKey, validator, ...field }: InputFieldProps) {
  const { dispatch } = useAppStore();
  const stored = useAppSelector(({ profileState }) => profileState.guestUserProfile?.[profileKey]);
  // The stored value only fills the field at the start; later changes to the profile don't
  // overwrite what is typed.
  const [value, setValue] = useState(stored ?? '');
  const [showEmptyError, setShowEmptyError] = useState(false);
  const [inValidError, setInValidError] = useState(false);
  useImperativeHandle(ref, () => ({ setIsInvalid: () => setShowEmptyError(true) }), []);

  function change(text: string) {
    const isValid = validator(text);
    setValue(text);
    setShowEmptyError(text === '');
    // An empty text sets only the empty error and leaves this one as it was.
    if (text !== '') setInValidError(!isValid);
    // Clearing the field stores null. If the validator takes "Ann" but not "Ann1", the field shows
    // "Ann1" and the profile keeps "Ann".
    if (text === '' || isValid)
      dispatch(updateDineInUserProfileAction({ [profileKey]: text || null }));
  }
  return (
    <ProfileDetails
      {...field}
      screenName={CHECKOUT_SCREEN}
      value={value}
      showEmptyError={showEmptyError}
      inValidError={inValidError}
      handleOnChangeText={(_, text) => change(text)}
    />
  );
}
