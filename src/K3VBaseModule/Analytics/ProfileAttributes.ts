/*
 * Tells the marketing service who the user is, and the attribution service too in the Yumvia app.
 * A sign-in sets the id and then sends its events; the profile setters send names, contact details
 * and subscriptions, with `setPerson` doing the part that guests and signed-in users share. The
 * exported setters run inside `guarded`, so a failure is noted and doesn't reach the caller, but
 * the steps after it in the same run are skipped.
 */
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { attribution } from '#/platform/services/attribution';
import { isYumviaApp } from '../Utils/Flavour';
import { isNonEmptyString, isValidElement, safeStringValue } from '../Utils/Guards';
import { getPhoneNumberNormalized, getPhoneNumberWithCode } from '../Utils/PhoneNumbers';
import { getUserName } from '../Utils/ProfileFields';
import { guarded } from './AnalyticsHub';
import { TPAAnalytics } from './MarketingLayer';
import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from './SegmentEvents';
import { trackEvent } from './trackEvent';
import {
  convertToMoeDate,
  setUserEmailSubscription,
  setUserPushSubscription,
  setUserSMSSubscription,
} from './UserAttributes';

// Who the user is. This module brings the numbering plans of all countries: import it only where
// they are needed anyway, or late.

interface Person {
  readonly first_name?: Text;
  readonly last_name?: Text;
  readonly email?: Text;
  readonly phone?: Text;
}

/**
 * Events take the number from `phone` alone, while `setUserProfileInfo` hands over the whole
 * profile, with `phone_number` and `phone_code`, to build the contact number.
 */
export interface AnalyticsProfile extends Person {
  readonly id?: string | number | null;
  readonly phone_number?: Text;
  readonly phone_code?: string | number | null;
  readonly is_subscribed_email?: unknown;
  readonly is_subscribed_notification?: unknown;
  readonly is_subscribed_sms?: unknown;
  readonly created_at?: unknown;
}

/** The profile as events carry it: a new record each time. */
export const convertProfileResponseToAnalytics = (
  profile: AnalyticsProfile | null | undefined,
  countryIso: Text,
) =>
  profile
    ? {
        email: profile.email,
        first_name: profile.first_name,
        last_name: profile.last_name,
        phone: getPhoneNumberNormalized(profile.phone, countryIso),
        user_id: profile.id,
        country_code: countryIso,
      }
    : {};

/** Reports a sign-in, or a sign-up, which is a sign-in too. */
export const logLoginAnalytics = (
  profile: AnalyticsProfile,
  countryIso: Text,
  eventName: string,
  extra: object = {},
): void =>
  guarded('logLoginAnalytics', () => {
    const id = safeStringValue(profile.id);
    // The id goes first, so that the events below are sent when the user is already known.
    TPAAnalytics.setUniqueId(id);
    if (isYumviaApp()) attribution.setUserId(id);
    // A new record, so whatever tracking adds to it doesn't end up in the profile or in `extra`.
    // Fields of `extra` win: a `country_code` in it replaces the one from `countryIso`.
    const details = { ...convertProfileResponseToAnalytics(profile, countryIso), ...extra };
    trackEvent(eventName, details);
    // A sign-up sends two events. Both get the same record, so anything added during the first
    // call is seen by the second.
    if (eventName === SEGMENT_EVENTS.SIGN_UP_SUCCESS)
      trackEvent(SEGMENT_EVENTS.LOGIN_SUCCESS, details);
  });

/**
 * The placeholder name counts as no name, so it is sent as an empty text.
 */
const nameOf = (name: Text): string =>
  isNonEmptyString(name) && name !== ProfileConstants.NONAME ? name : '';

/**
 * Missing names and email are sent as empty texts rather than skipped. The caller works out the
 * contact number, because guests and profiles hold it differently.
 */
function setPerson(person: Person, contactNumber: string): void {
  const email = isNonEmptyString(person.email) ? person.email : '';
  TPAAnalytics.setFirstName(nameOf(person.first_name));
  TPAAnalytics.setLastName(nameOf(person.last_name));
  TPAAnalytics.setEmail(email);
  TPAAnalytics.setContactNumber(contactNumber);
  if (!isYumviaApp()) return;
  attribution.setUserName(getUserName(person));
  attribution.setUserPhone(contactNumber);
  attribution.setUserEmail(email);
}

export const setUserProfileInfo = (
  profile: AnalyticsProfile | null | undefined,
  countryIso: Text,
): void =>
  guarded('setUserProfileInfo', () => {
    if (!profile) return;
    setPerson(profile, getPhoneNumberWithCode({ ...profile, countryIso }));
    setUserEmailSubscription(profile.is_subscribed_email);
    setUserPushSubscription(profile.is_subscribed_notification);
    setUserSMSSubscription(profile.is_subscribed_sms);
    // Without a usable date the attribute is left out; the rest of the profile has been sent by
    // then.
    const created = convertToMoeDate(profile.created_at);
    if (created) TPAAnalytics.setDateAttribute(SEGMENT_CONSTANTS.CREATED_TIME, created);
  });

/**
 * A guest has no id, subscriptions or creation date here, and the number comes from `phone` and
 * the country only.
 */
export const setGuestUserProfileInfo = (guest: Person | null | undefined, countryIso: Text): void =>
  guarded('setGuestUserProfileInfo', () => {
    if (guest) setPerson(guest, getPhoneNumberNormalized(guest.phone, countryIso));
  });

/** Ties what the marketing service knows of this device to the signed-in user. */
export const setUserId = (profile: AnalyticsProfile | null | undefined, countryIso: Text): void =>
  guarded('setUserId', () => {
    // Without this check a missing profile or id would still go on to set an alias.
    if (!isValidElement(profile?.id)) return;
    TPAAnalytics.setAlias(safeStringValue(profile.id));
    // This has a guard of its own, so a failure in it is noted as 'setUserProfileInfo', and the
    // alias stays set.
    setUserProfileInfo(profile, countryIso);
  });
