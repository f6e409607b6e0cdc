/*
 * Sends a review to the service, as a new one or in place of an existing one, and settles what the
 * app shows afterwards. Success brings a message and may close the review screen; failure restores
 * the former review in the order list. Both ways end by marking the post as ended and fetching the
 * order list again. Automatic updates take the same path but show the user no messages from here.
 */
import { fork } from 'typed-redux-saga';
import { makeGetOrderListCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderListCall';
import { selectUserProfile } from '#/AppModules/ProfileModule/ProfileSelectors';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  getCurrentPageFromNavigation,
  handleGoBack,
  keyInFront,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isApiError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getCurrentDateTime } from '#/K3VBaseModule/Utils/Dates';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import { getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { type postReviewAction, postReviewEndedAction } from '../ReviewActions';
import { REVIEW_DUPLICATE } from '../ReviewConstants';
import type { ReviewPost } from '../ReviewModels';
import { ReviewsNetwork } from '../ReviewsNetwork';
import { listedReviewOf, listReview } from './listedReview';

type Post = ReturnType<typeof postReviewAction>;

/**
 * Success may close only these screens; on another page the user stays where he is.
 */
const REVIEW_SCREENS: readonly string[] = [
  SCREEN_OPTIONS.POST_REVIEW.route_name,
  SCREEN_OPTIONS.ORDER_REVIEWS.route_name,
];

function* send({ payload, storeID, reviewId }: Post) {
  // The payload comes last, so a name, host, device or date it already carries wins over the one
  // filled in here.
  const fields: ReviewPost = {
    name: getUserName(yield* select(selectUserProfile)),
    host: (yield* select(selectStoreConfigResponse))?.host ?? false,
    device: JSON.stringify(getDeviceInfo()),
    date: getCurrentDateTime(),
    ...payload,
  };
  const answer = yield* apiCall(() =>
    reviewId
      ? ReviewsNetwork.makeEditReviewApiCall(fields, storeID, reviewId)
      : ReviewsNetwork.makePostReviewCall(fields, storeID),
  );
  // An answer without success is thrown, so the caller handles it like a failed request.
  if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
}

function tellOfSuccess(postedFrom: string | undefined) {
  showInfoMessage(LOCALIZATION_STRINGS.POST_REVIEW_SUCCESS_MSG);
  // The user may have gone elsewhere meanwhile, even to rate another order.
  if (keyInFront() === postedFrom && REVIEW_SCREENS.includes(getCurrentPageFromNavigation()))
    handleGoBack();
}

/**
 * The service's refusal of a second review is recognised by its message, and gets a text of its
 * own.
 */
const isDuplicate = (failure: unknown) =>
  isApiError(failure) && failure.message === REVIEW_DUPLICATE;

/** Posts a review, or replaces the one with that id. */
export function* makePostReviewCall(action: Post) {
  const { payload, isAutoUpdate } = action;
  // Noted before the request, so that `tellOfSuccess` can compare it with the screen in front once
  // the answer is in.
  const postedFrom = keyInFront();
  // Whoever posts shows the new rating in the order list right after this.
  const before = yield* listedReviewOf(payload.order_info_id);
  try {
    yield* send(action);
    if (!isAutoUpdate) tellOfSuccess(postedFrom);
    yield* put(showQuickReviewFeedbackAction(false));
  } catch (failure) {
    // Undoes the rating shown early in the list, whether or not the user is told of the failure.
    yield* listReview(payload.order_info_id, before);
    if (isAutoUpdate) reportUnexpected(failure);
    else
      showFailedPress(isDuplicate(failure) ? LOCALIZATION_STRINGS.REVIEW_ALREADY_GIVEN : failure);
  }
  // Stands after the `try`, so the post is marked as ended after a failure too.
  yield* put(postReviewEndedAction(payload.order_info_id));
  yield* fork(makeGetOrderListCall);
}
