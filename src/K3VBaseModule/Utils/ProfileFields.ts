/*
 * Reads name, contact details and API token from a profile that may be missing, so callers get an
 * empty string or a smaller object and need no null checks. isValidString decides throughout
 * whether a field has a value.
 */
import { isValidString } from './Guards';

interface Profile {
  readonly first_name?: string | null;
  readonly last_name?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  readonly api_token?: string | null;
}

type MaybeProfile = Profile | null | undefined;

const textOf = (value: string | null | undefined): string => (isValidString(value) ? value : '');

/**
 * Filtering before joining leaves no stray space when one of the names is missing.
 */
export const getUserName = (profile: MaybeProfile): string =>
  [profile?.first_name, profile?.last_name].filter(isValidString).join(' ');

export const getEmail = (profile: MaybeProfile): string => textOf(profile?.email);

export const getPhoneNumber = (profile: MaybeProfile): string => textOf(profile?.phone);

export const getAPIAccessToken = (profile: MaybeProfile): string => textOf(profile?.api_token);

type Contact = Pick<Profile, 'first_name' | 'last_name' | 'phone' | 'email'>;

/** Who the user is and how to reach him, without the fields that have no value. */
export const getProfileResponse = (profile: MaybeProfile): Contact => {
  const { first_name, last_name, phone, email } = profile ?? {};
  // Naming the four fields here keeps api_token out of what is handed on.
  const fields = Object.entries({ first_name, last_name, phone, email });
  return Object.fromEntries(fields.filter(([, value]) => isValidString(value)));
};
