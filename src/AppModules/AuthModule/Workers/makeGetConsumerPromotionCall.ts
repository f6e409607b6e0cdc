/*
 * Asks which promotions the user already receives and stores the answer twice: as a whole, and
 * policy by policy in the profile's consents. A failed request and an unusable answer both end in
 * an error message before anything is stored.
 */
import { updateConsentProfileResponseAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { consumerPromotionSuccessAction } from '../AuthActions';
import { AuthNetwork } from '../AuthNetwork';

const { EMAIL_POLICY_KEY, SMS_POLICY_KEY } = ProfileConstants;

/** Which offers the user gets already, for a card that would offer them. */
export function* makeGetConsumerPromotionCall() {
  try {
    const answer = usableRecord(yield* apiCall(AuthNetwork.makeGetConsumerPromotionCall));
    if (!answer) throw unreadableAnswer();
    yield* put(consumerPromotionSuccessAction({ ...answer }));
    for (const key of [SMS_POLICY_KEY, EMAIL_POLICY_KEY]) {
      // A value that is missing, empty or no string is passed over, and the profile keeps what it
      // had: an answer with just the SMS value changes nothing for email.
      const value = answer.data?.[key];
      if (isNonEmptyString(value)) yield* put(updateConsentProfileResponseAction({ key, value }));
    }
  } catch (failure) {
    showErrorMessage(failure);
  }
}
