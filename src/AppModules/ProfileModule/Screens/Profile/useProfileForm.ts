import { useCallback, useMemo, useRef, useState } from 'react';
import { formatName, validName } from '#/AppModules/AuthModule/Utils/nameRules';
import { isGuestDetailsAutoFillEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import {
  selectGuestLoginData,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useForm } from '#/K3VBaseModule/UI/Form/Form';
import { firstCharacterUpperCased, trimBlankSpacesInText } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { removePhoneSpecialCharacters } from '#/K3VBaseModule/Utils/InputText';
import type { PhoneInputHandle } from '../../Components/Phone/PhoneNumberWithCountryInput';
import { selectIsProfileUnsaved } from '../../ProfileSelectors';
import { VIEW_ID } from '../../ProfileViewIds';
import { getOwnNumber } from '../../Utils/phoneNumbers';
import {
  isFieldValuesChanged,
  nationalDigits,
  type ProfileFormFlags,
  validateProfileStates,
} from '../../Utils/profileForm';
import {
  type Details,
  detailsOf,
  flagsOf,
  isNumberForeign,
  isNumberWrong,
  rememberedDetails,
} from '../../Utils/savedDetails';
import { typedPhone } from '../../Utils/typedPhone';
import { useProfileContext } from './useProfileContext';

type Flags = Partial<ProfileFormFlags>;

interface Typed {
  /** Only of the fields that were edited: the others follow the stored profile. */
  readonly edits: Partial<Details>;
  readonly flags: Flags;
}

const NOTHING: Typed = { edits: {}, flags: {} };
const EMPTY: Details = { firstName: '', lastName: '', phone: '', emailId: '' };

/** What a change of a name or the e-mail address makes of the form. */
function changeOf(viewId: string, text: string): Typed {
  if (viewId === VIEW_ID.EMAIL_ID_TEXT) {
    const emailId = trimBlankSpacesInText(text);
    return { edits: { emailId }, flags: { showValidEmailIdError: text === '' } };
  }
  const name = formatName(text);
  const isBlank = name !== '' && !isValidString(name);
  const shown = firstCharacterUpperCased(name);
  return viewId === VIEW_ID.FIRST_NAME_TEXT
    ? {
        edits: { firstName: shown },
        flags: { showEmptyFirstNameError: isBlank, inValidFirstName: !validName(name) },
      }
    : {
        edits: { lastName: shown },
        flags: { showEmptyLastNameError: isBlank, inValidLastName: !validName(name) },
      };
}

/** Whose details the form begins with. */
function useSavedDetails(isGuestLogin: boolean) {
  const context = useProfileContext();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const packed = useAppSelector(selectGuestLoginData);
  const fillsIn = useAppSelector(isGuestDetailsAutoFillEnable) && isGuestLogin;
  const profile = (isSignedIn ? context.profileResponse : context.guestUserProfile) ?? null;
  const [remembered] = useState(() =>
    fillsIn && !context.guestUserProfile ? rememberedDetails(packed, context) : null,
  );
  const details = useMemo(
    () => (profile ? detailsOf(profile, context) : (remembered ?? EMPTY)),
    [profile, context, remembered],
  );
  return { context, isSignedIn, profile, details, isFilledIn: !profile && remembered !== null };
}

/** The form with a person's details: what it shows, and what is wrong with it. */
export function useProfileForm(isGuestLogin: boolean) {
  const { context, isSignedIn, profile, details, isFilledIn } = useSavedDetails(isGuestLogin);
  const { countryIso, phoneNumberV2, phoneNumberValidation } = context;
  const isUnsaved = useAppSelector(selectIsProfileUnsaved);
  const phoneField = useRef<PhoneInputHandle>(null);
  const fields = useForm();
  const [typed, setTyped] = useState(NOTHING);

  // A guest's profile is what he has typed, or what another form has.
  const [guest, setGuest] = useState(context.guestUserProfile);
  if (guest !== context.guestUserProfile) {
    setGuest(context.guestUserProfile);
    if (!isSignedIn) setTyped(NOTHING);
  }

  const { edits } = typed;
  const isPhoneEdited = edits.phone !== undefined;
  const values = { ...details, ...edits };
  const stored = useMemo(
    () => (isSignedIn && profile ? flagsOf(profile, context) : {}),
    [isSignedIn, profile, context],
  );
  const flags: Flags = { ...stored, ...typed.flags };
  const foreignNumber = !isPhoneEdited && profile !== null && isNumberForeign(profile, context);
  const isInValidNumber = !isPhoneEdited && profile !== null && isNumberWrong(profile, context);

  // The field for all countries begins anew with another stored number, but never under the fingers.
  const [shownPhone, setShownPhone] = useState({ phone: details.phone, isFlipped: false });
  if (!isPhoneEdited && shownPhone.phone !== details.phone)
    setShownPhone({ phone: details.phone, isFlipped: !shownPhone.isFlipped });

  const take = useCallback(
    (change: Typed) =>
      setTyped((held) => ({
        edits: { ...held.edits, ...change.edits },
        flags: { ...held.flags, ...change.flags },
      })),
    [],
  );
  const changeField = useCallback(
    (viewId: string, text: string) => take(changeOf(viewId, text)),
    [take],
  );
  const changePhone = (phone: string, showValidPhoneError = false) =>
    take({ edits: { phone }, flags: { showValidPhoneError } });

  /** As it will be sent. The field for all countries gives it with "+" and the calling code. */
  function phoneNow(): string {
    const ofField = phoneNumberV2 ? phoneField.current?.getNonFormattedNumber() : undefined;
    if (ofField !== undefined) return ofField;
    // In its box there is no field: what begins like another country's may be one of the app's own.
    if (phoneNumberV2 && isInValidNumber) return getOwnNumber(profile?.phone, countryIso);
    return isPhoneEdited ? nationalDigits(values.phone, countryIso) : values.phone;
  }
  const check = (): Flags =>
    validateProfileStates({ ...values, phone: phoneNow(), foreignNumber }, context);

  function typePhone(text: string) {
    const phone = typedPhone(text, values.phone, context);
    if (phone !== undefined) changePhone(phone, removePhoneSpecialCharacters(text) === '');
  }

  function leavePhone() {
    const isChecked = phoneNumberV2 || phoneNumberValidation;
    const phone = phoneNow();
    // Where nothing is checked here, what the saving has found stays.
    const found = isChecked ? check() : flags;
    const showValidPhoneError = phone === '' || found.showValidPhoneError === true;
    take({
      edits: isPhoneEdited && !phoneNumberV2 ? { phone } : {},
      flags: { showValidPhoneError },
    });
  }

  return {
    fields,
    context,
    isSignedIn,
    profile,
    values,
    flags,
    isFilledIn,
    foreignNumber,
    isInValidNumber,
    isPhoneEdited,
    isChanged:
      isUnsaved ||
      isFieldValuesChanged(context, {
        ...values,
        // What is shown of an untouched number may be less than is stored.
        phone: phoneNumberV2 && !isPhoneEdited ? (profile?.phone ?? '') : values.phone,
        foreignNumber,
      }),
    changeField,
    phoneNow,
    check,
    showFlags: (found: Flags) => take({ edits: {}, flags: found }),
    /** The fields follow the stored profile again. */
    reset: () => setTyped(NOTHING),
    phone: {
      field: phoneField,
      text: values.phone,
      isFlipped: shownPhone.isFlipped,
      type: typePhone,
      change: changePhone,
      leave: leavePhone,
    },
  };
}

export type ProfileFormHandle = ReturnType<typeof useProfileForm>;
