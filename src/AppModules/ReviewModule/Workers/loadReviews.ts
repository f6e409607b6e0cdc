/*
 * Loads a takeaway's reviews page by page, and the count of reviews for each star rating. Both
 * sagas turn an empty answer into an error, so it ends in the same message as a failed request.
 */
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { put } from '#/K3VBaseModule/Store/effects';
import { isFranchiseApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  getReviewFailAction,
  getReviewRatingSuccessAction,
  type getReviewRatingsAction,
  type getReviewsAction,
  getReviewsSuccessAction,
} from '../ReviewActions';
import { ReviewsNetwork } from '../ReviewsNetwork';

/** One page of a takeaway's reviews. */
export function* makeGetReviewsCall(action: ReturnType<typeof getReviewsAction>) {
  const { page, storeId, rating } = action;
  const build = isFranchiseApp()
    ? ReviewsNetwork.makeGetFranchiseReviewsCall
    : ReviewsNetwork.makeGetReviewsCall;
  try {
    const payload = yield* askForAnyone(build, action);
    if (!payload) throw unreadableAnswer();
    yield* put(getReviewsSuccessAction({ payload, rating, storeId, page }));
  } catch (failure) {
    // The failure is stored with its page, so the reducer can tell which request ended; the
    // ratings below only show a message.
    yield* put(getReviewFailAction(page));
    showErrorMessage(failure);
  }
}

/** How many reviews gave how many stars. */
export function* makeGetReviewRatingCall(action: ReturnType<typeof getReviewRatingsAction>) {
  try {
    const answer = yield* askForAnyone(ReviewsNetwork.makeGetReviewRatings, action);
    if (!answer) throw unreadableAnswer();
    // Copied first because `sort` works in place. Ratings 3, 5, 1 come out as 5, 3, 1, and an
    // answer without data gives an empty list.
    const ratings = [...(answer.data ?? [])].sort((one, other) => other.rating - one.rating);
    yield* put(getReviewRatingSuccessAction(ratings, action.storeId));
  } catch (failure) {
    showErrorMessage(failure);
  }
}
