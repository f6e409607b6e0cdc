/*
 * Changes or deletes a review that was already given. Both sagas describe their change as one
 * record, and a shared saga carries it out: it updates the order list, sends the request, and puts
 * the former review back on failure. Either way the order list is then fetched again.
 */
import { fork } from 'typed-redux-saga';
import { makeGetOrderListCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { UserGoneError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import type { editDeleteAction, editReviewAction } from '../ReviewActions';
import type { ReviewRecord } from '../ReviewModels';
import { ReviewsNetwork } from '../ReviewsNetwork';
import { listedReviewOf, listReview } from './listedReview';

interface Change {
  readonly orderId: LooseNumber;
  /** What the order list shows from now on. */
  readonly shown: ReviewRecord;
  readonly request: ApiRequest<Outcome>;
  readonly done: string;
  readonly failed: string;
}

/** The order list shows the change at once; it goes back to the review as it was if that fails. */
function* changeReview({ orderId, shown, request, done, failed }: Change) {
  // Must be read before the list is overwritten, or a failure would restore the changed review
  // instead of the former one.
  const before = yield* listedReviewOf(orderId);
  yield* listReview(orderId, shown);
  try {
    const answer = yield* apiCall(() => request);
    // Thrown inside the `try`, so an answer that reports no success takes the same way back as a
    // failed request.
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
    showInfoMessage(done);
  } catch (failure) {
    reportUnexpected(failure);
    yield* listReview(orderId, before);
    showFailedPress(failure instanceof UserGoneError ? failure : failed);
  }
  // Forked after success and failure alike, so the list is brought in line with the service
  // whichever way the change went.
  yield* fork(makeGetOrderListCall);
}

/**
 * The payload is laid over the listed review, so fields the edit doesn't carry, such as an earlier
 * answer, stay visible.
 */
export function* makeEditReviewCall({ payload, storeID }: ReturnType<typeof editReviewAction>) {
  const { REVIEW_EDITED_SUCCESS_MSG, REVIEW_EDITED_FAILED_MSG } = LOCALIZATION_STRINGS;
  const { orderId, id } = payload;
  yield* changeReview({
    orderId,
    shown: { ...(yield* listedReviewOf(orderId)), ...payload },
    request: ReviewsNetwork.makeEditReviewApiCall(payload, storeID ?? null, id),
    done: REVIEW_EDITED_SUCCESS_MSG,
    failed: REVIEW_EDITED_FAILED_MSG,
  });
}

export function* makeDeleteReviewCall(action: ReturnType<typeof editDeleteAction>) {
  const { REVIEW_DELETED_SUCCESS_MSG, REVIEW_DELETED_FAILED_MSG } = LOCALIZATION_STRINGS;
  yield* changeReview({
    orderId: action.orderId,
    // The order may be reviewed anew.
    shown: { is_ignored: 'YES' },
    request: ReviewsNetwork.makeDeleteReviewApiCall(action),
    done: REVIEW_DELETED_SUCCESS_MSG,
    failed: REVIEW_DELETED_FAILED_MSG,
  });
}
