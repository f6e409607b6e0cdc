/*
 * Saves the consents ticked on a form and, once they are recorded, lets the waiting account in.
 * The boxes become policy types, the types become ids through the policies that were read, and
 * saveConsents sends them as one record. The loading states start first and are ended by
 * enterAfterConsent, or by the catch when something fails. A failure is dealt with here and not
 * thrown on, so a caller carries on after it in either case.
 */
import { clearOrderIntervalAction } from '#/AppModules/OrderManagementModule/OrderResultActions';
import { getProfileSuccessAction } from '#/AppModules/ProfileModule/ProfileActions';
import { extractPhoneNumber } from '#/AppModules/ProfileModule/Utils/extractPhoneNumber';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import {
  selectSignIn,
  selectUserResponseWithoutConsent,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  resetLoginLoadingAction,
  startLoginLoadingAction,
  startSignUpLoadingAction,
  startSocialLoginLoadingAction,
} from '../AuthActions';
import type { ConsentBoxes, SignInResponse } from '../AuthModels';
import type { updateBulkConsentAction } from '../ConsentActions';
import { policyIdsOf } from '../Utils/policyIdsOf';
import { refusalOf } from '../Utils/refusalOf';
import { showTerms } from '../Utils/terms';
import { leaveOrderTracking, selectRedirection } from './AfterSignIn/redirection';
import { cancelOneTapPrompt } from './cancelOneTapPrompt';
import { saveConsents } from './makeBulkUpdateConsentApiCall';
import { enterAfterConsent } from './makeConsentLookupCall';
import { readPolicies } from './readPolicies';

/**
 * What the action carries without its type, so that another saga, such as the one for registering,
 * can call this one directly.
 */
type Consents = Omit<ReturnType<typeof updateBulkConsentAction>, 'type' | keyof ConsentBoxes> &
  ConsentBoxes;

const { terms_and_conditions, terms_of_use, privacy_policy, email, sms, pushNotification } =
  BASE_PRODUCT_CONFIG.policy_type_id;

/**
 * One box can stand for several policies: gdprChecked alone gives three types, together with
 * smsChecked four. With no box ticked the list is empty.
 */
const chosenTypes = (boxes: ConsentBoxes) => [
  ...(boxes.gdprChecked ? [terms_and_conditions, terms_of_use, privacy_policy] : []),
  ...(boxes.emailChecked ? [email] : []),
  ...(boxes.smsChecked ? [sms] : []),
  ...(boxes.notificationChecked ? [pushNotification] : []),
];

function* save({ profileID, storeId, ...boxes }: Consents) {
  const policies = yield* readPolicies();
  // Without a profile id there is nobody to record a consent for, so it stops before anything is
  // sent.
  if (!profileID) throw refusalOf(undefined);
  // The record as a whole is an opt-in: the policy of an unticked box is left out of policy_id,
  // not sent as an opt-out. For SMS and email the two click fields tell the choice as well, as YES
  // or NO.
  yield* saveConsents({
    customer_id: profileID,
    store_id: storeId,
    policy_id: policyIdsOf(policies, chosenTypes(boxes)),
    action: 'OPT-IN',
    user_click_sms: boxes.smsChecked ? 'YES' : 'NO',
    user_click_email: boxes.emailChecked ? 'YES' : 'NO',
  });
}

/** The sign-in's answer without its session, which has a slice of its own. */
function profileOf({
  token_type,
  access_token,
  access_expires_in,
  refresh_token,
  refresh_expires_in,
  account_verified,
  ...profile
}: SignInResponse) {
  // Spread last, the fields from extractPhoneNumber replace those of the same name in the profile.
  return { ...profile, ...extractPhoneNumber(profile) };
}

/** Records what was agreed to, and only then lets the user in. */
export function* makeBulkUpdateConsentCall(consents: Consents) {
  try {
    yield* put(startSocialLoginLoadingAction());
    yield* put(startLoginLoadingAction());
    yield* put(startSignUpLoadingAction());
    // Taken before the requests, so the profile stored below is that of the account which was
    // waiting when the user agreed.
    const account = yield* select(selectUserResponseWithoutConsent);
    leaveOrderTracking(yield* select(selectRedirection));
    yield* put(clearOrderIntervalAction(true));
    yield* save(consents);
    // Comes after the saving, so a refused consent leaves the profile as it was. With no account
    // waiting just this step is skipped.
    if (account) yield* put(getProfileSuccessAction(profileOf(account)));
    yield* enterAfterConsent(consents.isFromSignUp);
  } catch (failure) {
    yield* cancelOneTapPrompt();
    yield* put(resetLoginLoadingAction());
    yield* put(clearOrderIntervalAction(true));
    // Who has turned away meanwhile waits for nothing.
    if ((yield* select(selectSignIn)) === 'nobody') return;
    showFailedPress(failure);
    // An account that was just made exists all the same: its owner can agree here.
    showTerms({ isFromSignUp: consents.isFromSignUp });
  }
}
