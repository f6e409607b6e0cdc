/*
 * Posts one feedback action, and on failure puts takeFeedbackBack before it shows the failure, so
 * the error ends here.
 */
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { type sendAppFeedback, takeFeedbackBack } from '../AppFeedbackActions';
import { AppFeedbackNetwork } from '../AppFeedbackNetwork';
import { getFeedbackData } from '../Utils/getFeedbackData';

/** Posts what a visitor of the site has to say. */
export function* AppFeedbackCall(action: ReturnType<typeof sendAppFeedback>) {
  try {
    // The action is spread last, so its fields win over equally named ones of getFeedbackData.
    yield* apiCall(AppFeedbackNetwork.postFeedback, { ...getFeedbackData(), ...action });
  } catch (failure) {
    yield* put(takeFeedbackBack());
    showFailedPress(failure);
  }
}
