/*
 * Passes the user's tickets to the help desk, either to list them or to file a new one. Both calls
 * send the same customer fields from `customerOf`; listing adds the phone number, filing adds a
 * subject and the description.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  getAPIAccessToken,
  getEmail,
  getPhoneNumber,
  getUserName,
} from '#/K3VBaseModule/Utils/ProfileFields';
import { helpDesk } from '#/platform/services/helpDesk';
import { UNAVAILABLE } from '#/platform/services/recorder';

const customerOf = (profile: UserProfile | Missing) => ({
  email: getEmail(profile),
  userName: getUserName(profile),
  apiToken: getAPIAccessToken(profile),
  departmentID: AppConfig.zohoSupport.departmentID,
});

/** The help desk lists them on a screen of its own. */
export function showMyTickets(profile: UserProfile | Missing) {
  const contactNumber = getPhoneNumber(profile);
  // An unavailable help desk is reported to the user here, whereas `submitNewTicket` leaves that
  // to its caller.
  if (helpDesk.showMyTicket({ ...customerOf(profile), contactNumber }) === UNAVAILABLE)
    showFailedPress();
}

/** Answers whether the help desk has taken it; fails when nobody knows. */
export async function submitNewTicket(profile: UserProfile | Missing, description: string) {
  const subject = `${LOCALIZATION_STRINGS.TICKET_FROM} ${getUserName(profile)}`;
  // A rejected call is not caught, so the caller must handle a thrown error as well as `false`.
  const answer = await helpDesk.submitNewTicket({ ...customerOf(profile), subject, description });
  // `UNAVAILABLE` is the one answer that counts as not taken.
  return answer !== UNAVAILABLE;
}
