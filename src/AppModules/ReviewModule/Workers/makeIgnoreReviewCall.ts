import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { ignoreReviewAction } from '../ReviewActions';
import { ReviewsNetwork } from '../ReviewsNetwork';

/** The customer doesn't want to review that order; nobody waits for the answer. */
export function* makeIgnoreReviewCall({ data }: ReturnType<typeof ignoreReviewAction>) {
  try {
    yield* apiCall(ReviewsNetwork.makeIgnoreReviewCall, data);
  } catch (failure) {
    reportUnexpected(failure);
  }
}
