import type {
  ProfileDetails,
  UnsavedProfile,
  UserProfile,
} from '#/AppModules/ProfileModule/ProfileModels';

/** The parts of the old number, which the service told beside it. */
const NO_PARTS = { phone_number: null, phone_code: null } as const;

/** The service may keep a number in another form than the app sends it. */
export const isSameNumber = (typed: ProfileDetails, saved: UserProfile | null): boolean =>
  typed.phone === saved?.phone ||
  (Boolean(typed.phoneCountryCode) &&
    typed.phoneCountryCode === saved?.phoneCountryCode &&
    typed.formattedPhoneNumber === saved?.formattedPhoneNumber);

/** The saved profile with what was typed on top. */
export function withTyped(
  saved: UserProfile | null,
  unsaved: UnsavedProfile | null | undefined,
): UserProfile | null {
  if (!saved || !unsaved || !('details' in unsaved)) return saved;
  const { details } = unsaved;
  return { ...saved, ...(!isSameNumber(details, saved) && NO_PARTS), ...details };
}
