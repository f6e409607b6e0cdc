/*
 * Answers a request to hide the rating by putting the closing success action straight away with
 * the same payload.
 */
import { put } from '#/K3VBaseModule/Store/effects';
import { closeRatingStatusSuccessAction, type hideRatingAction } from '../HomeActions';

export function* hideRating({ payload }: ReturnType<typeof hideRatingAction>) {
  yield* put(closeRatingStatusSuccessAction(payload));
}
