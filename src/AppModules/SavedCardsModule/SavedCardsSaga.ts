/*
 * Ties two card actions to their workers, which are imported on demand; the names given must be
 * exports of `SavedCardsWorkers`.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { SAVED_CARDS_TYPE as TYPE } from './SavedCardsActions';

export const savedCardsWorkers = late(() => import('./SavedCardsWorkers'));

export function* SavedCardsSaga() {
  yield* latest(TYPE.DELETE_ALL_SAVED_CARDS, savedCardsWorkers('makeDeleteAllSavedCardsCall'));
  yield* latest(TYPE.ADD_NEW_CARD, savedCardsWorkers('makeAddCardCall'));
}
