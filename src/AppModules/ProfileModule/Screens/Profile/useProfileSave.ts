/*
 * Takes the details out of the form and sends them along one of two paths. A press reads the phone
 * number, has the form check itself and shows what was found; a wrong field ends it there. A
 * signed-in user's details are written to the local state and then sent, after which the form
 * drops its edits. A guest's details go to the ban check instead, with the number both whole and
 * split, and his form isn't reset here.
 */
import { Keyboard } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getPhoneFromCountryNumber, normalizePhoneNo } from '#/K3VBaseModule/Utils/PhoneNumbers';
import {
  checkUserBannedAction,
  type ProfileParams,
  updateProfileAction,
  updateProfileLocally,
} from '../../ProfileActions';
import { extractPhoneNumber } from '../../Utils/extractPhoneNumber';
import {
  getCountryISO,
  getGoogleNormalizedNumber,
  getPhoneAndCountryCodeForFullNumber,
} from '../../Utils/phoneNumbers';
import { nationalDigits, validateProfileFields } from '../../Utils/profileForm';
import type { ProfileFormHandle } from './useProfileForm';

/**
 * The form handle has to come from the current render, since save() works with the values and
 * flags it closed over.
 */
interface SaveOptions {
  readonly form: ProfileFormHandle;
  readonly params: ProfileParams;
  readonly isGuestLogin: boolean;
}

/** Saves a user's details, or lets a guest go on with his. */
export function useProfileSave({ form, params, isGuestLogin }: SaveOptions) {
  const dispatch = useAppDispatch();
  const isLandscapeView = useIsWide();
  const { context, values, profile, foreignNumber } = form;
  const { countryIso, phoneNumberV2, s3ConfigResponse } = context;
  const { isUpdateProfile, isFromPayByLink, isFromReOrder } = params;

  /** In the form in which numbers are kept. */
  function phoneToSend(number: string): string {
    // The field for all countries already gives the calling code, so the number is only normalized
    // and no country is added to it.
    if (phoneNumberV2) return getGoogleNormalizedNumber(number);
    // foreignNumber is true only while the number is unedited, so the stored one goes back as it
    // was. The steps below would rebuild it with this country's id.
    if (foreignNumber && profile?.phone) return profile.phone;
    // A calling code may have been typed with it.
    const national = nationalDigits(number, countryIso);
    return getPhoneFromCountryNumber(national, s3ConfigResponse?.country?.id, countryIso);
  }

  function saveProfile(number: string) {
    // With the field for all countries the number decides the country, and the app's own is handed
    // over as the second argument. Without that field it is simply the app's own.
    const countryCode = phoneNumberV2 ? getCountryISO(number, countryIso) : countryIso;
    const phone = normalizePhoneNo(phoneToSend(number));
    const email = values.emailId;
    const first_name = values.firstName.trim();
    const last_name = values.lastName.trim();
    const record = { first_name, last_name, phone, email, country_code: countryCode };
    // Has to come before form.reset() below: once the edits are gone, the fields show the stored
    // profile, which must hold the new details by then.
    dispatch(
      updateProfileLocally({
        ...record,
        ...extractPhoneNumber(record),
        isUpdateProfile,
        isFromReOrder,
      }),
    );
    Keyboard.dismiss();
    logAction(ANALYTICS_SCREENS.PROFILE, ANALYTICS_EVENTS.UPDATE_PROFILE);
    trackEvent(SEGMENT_EVENTS.UPDATED_PROFILE_DETAILS, {
      phone: values.phone,
      isUpdateProfile,
      isFromPayByLink,
      emailId: email,
    });
    dispatch(
      updateProfileAction(
        email,
        phone,
        first_name,
        last_name,
        isUpdateProfile,
        isFromPayByLink ?? undefined,
        isFromReOrder,
        params,
        countryCode,
      ),
    );
    // From here on the state holds what was typed, also when it can't be saved.
    form.reset();
  }

  function askAsGuest(number: string) {
    Keyboard.dismiss();
    const phone = phoneToSend(number);
    // Split from the number as it will be sent, not as it was typed, so that the parts and the
    // whole in the request belong together.
    const split = getPhoneAndCountryCodeForFullNumber(phone, countryIso);
    dispatch(
      checkUserBannedAction({
        email: values.emailId,
        phone,
        firstName: values.firstName,
        lastName: values.lastName,
        isLandscapeView,
        isGuestLogin,
        phone_number: split.phone,
        country_code: split.countryCode,
        countryISO: split.countryISO,
      }),
    );
  }

  /** False when a field is wrong. */
  return function save(): boolean {
    const number = form.phoneNow();
    // Tracked ahead of the check, so presses that are then refused are counted too.
    trackEvent(SEGMENT_EVENTS.GUEST_SIGN_IN_BUTTON_PRESSED, {
      firstName: values.firstName,
      lastName: values.lastName,
      phone: values.phone,
      email: values.emailId,
    });
    const flags = form.check();
    form.showFlags(flags);
    // The flags just found are passed in directly. showFlags only schedules a state update, so
    // form.flags still has those of the last render at this point.
    if (!validateProfileFields({ ...values, ...flags }, context, true)) {
      form.fields.refuse();
      return false;
    }
    // From here on the result is true, which means that a request was started, not that it
    // succeeded.
    if (form.isSignedIn) saveProfile(number);
    else askAsGuest(number);
    return true;
  };
}
