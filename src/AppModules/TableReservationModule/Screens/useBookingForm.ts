/*
 * Holds the entries of the booking form and the handlers that change them. The handlers merge
 * partial updates into the held form through change, so entries they don't name stay as they are.
 * Each time the screen gains focus, the contact fields are filled from the store. Choosing a day
 * also asks the store for that day's slots, which are not kept here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { afterPress } from '#/AppModules/AuthModule/Components/afterPress';
import type { PhoneInputHandle } from '#/AppModules/ProfileModule/Components/Phone/PhoneNumberWithCountryInput';
import { nationalDigits } from '#/AppModules/ProfileModule/Utils/profileForm';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useForm } from '#/K3VBaseModule/UI/Form/Form';
import { trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { getTableReservationSlotsAction } from '../TableReservationActions';
import { selectBookingContext } from '../TableReservationSelectors';
import {
  type BookingForm,
  EMPTY_FORM,
  type TextField,
  typeText,
  validateTextField,
} from '../Utils/bookingForm';
import { leavePhone, storedPhone, typePhone } from '../Utils/bookingPhone';
import { logPicker } from '../Utils/logPicker';

/**
 * The function form gets the entries as they are when the update is applied. It is needed where
 * new values depend on held ones.
 */
type Change = Partial<BookingForm> | ((held: BookingForm) => Partial<BookingForm>);

/**
 * The entries of the form. Its handlers stay the same from one drawing to the next, so that a key
 * draws only its own field again.
 */
export function useBookingForm() {
  const { dispatch, getState } = useAppStore();
  const context = useAppSelector(selectBookingContext);
  const limit = useAppSelector(({ tableReservationState }) => tableReservationState.no_of_people);
  const phoneField = useRef<PhoneInputHandle>(null);
  const [form, setForm] = useState(EMPTY_FORM);
  const fields = useForm();

  const change = useCallback(
    (update: Change) =>
      setForm((held) => ({ ...held, ...(typeof update === 'function' ? update(held) : update) })),
    [],
  );

  /** The contact fields begin anew, whatever was typed. */
  const prefill = useCallback(() => {
    // Read at the moment of the call, not taken from context above. As a dependency, context would
    // give prefill a new identity when it changes, and the focus effect would run again and
    // overwrite what was typed.
    const current = selectBookingContext(getState());
    const { first_name, last_name, email } = current.profileResponse ?? {};
    const details = {
      firstName: first_name ?? '',
      lastName: last_name ?? '',
      emailId: trimBlankSpacesInText(email),
    };
    // Later spreads win, so the stored phone has the last word. Without a profile the second
    // spread adds nothing, and the names' error flags stay as they were.
    change({
      ...details,
      ...(current.profileResponse && {
        ...validateTextField({ ...details, date: 'today' }),
        mobileNoError: false,
      }),
      ...storedPhone(current),
    });
    // The field for all countries keeps its own text.
    const field = phoneField.current;
    if (field?.getNonFormattedNumber()) field.clear();
  }, [getState, change]);
  useFocusEffect(prefill);

  const type = useCallback(
    (field: TextField, text: string) => change((held) => typeText(held, field, text, limit)),
    [change, limit],
  );

  // The chosen time is dropped, because it came from another day's slots.
  const chooseDate = useCallback(
    (date: string) => {
      logPicker('date_selected');
      change({ date, selectedTime: null, selectDateError: false });
      dispatch(getTableReservationSlotsAction(date));
    },
    [change, dispatch],
  );

  const chooseTime = useCallback(
    (selectedTime: string) => {
      logPicker('time_selected');
      change({ selectedTime, selectTimeError: false });
    },
    [change],
  );

  const typeInPhone = useCallback(
    (text: string) => change((held) => typePhone(held, text, context)),
    [change, context],
  );
  const takePhone = useCallback(
    (mobileNo: string) => change({ mobileNo, mobileNoError: false, isInValidNumber: false }),
    [change],
  );
  const enterPhone = useCallback(
    () =>
      change(({ mobileNo }) => ({
        mobileNo: nationalDigits(mobileNo, context.countryIso),
      })),
    [change, context],
  );
  const leavePhoneField = useCallback(
    (shown: string) => {
      // Read before the wait, as the field may be gone or cleared afterwards. If "0612" was left
      // and the form has since begun anew with an empty number, the two differ and the update
      // changes nothing.
      const number = phoneField.current?.getNonFormattedNumber() ?? shown;
      // By then a sent form may have begun anew.
      afterPress(() =>
        change((held) => (held.mobileNo === shown ? leavePhone(number, shown, context) : {})),
      );
    },
    [change, context],
  );
  // Clears one flag only: isInValidNumber when wasInvalid is true, otherwise foreignNumber, also
  // when no argument is given.
  const replacePhone = useCallback(
    (wasInvalid?: boolean) =>
      change({
        mobileNo: '',
        ...(wasInvalid ? { isInValidNumber: false } : { foreignNumber: false }),
      }),
    [change],
  );

  return {
    form,
    fields,
    context,
    limit,
    phoneField,
    change,
    prefill,
    type,
    chooseDate,
    chooseTime,
    typeInPhone,
    takePhone,
    enterPhone,
    leavePhoneField,
    replacePhone,
  };
}

/**
 * Taken from the hook's result, so a handler added there reaches the screen's types by itself.
 */
export type BookingFormHandle = ReturnType<typeof useBookingForm>;
