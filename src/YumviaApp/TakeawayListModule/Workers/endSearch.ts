import { setTop10ListAction } from '#/AppModules/Top10Module/Top10Actions';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { put } from '#/K3VBaseModule/Store/effects';
import { resetOtherListFiltersAction } from '../TakeawayFilterActions';
import { getTakeawayListFailureAction } from '../TakeawayListActions';
import { INVALID_POSTCODE_API_MESSAGE } from '../TakeawayListConstants';
import type { ListSearch } from '../TakeawayListModels';
import {
  filteredOfferTakeawaysAction,
  setBrandsFilteredTakeawayListAction,
} from '../TakeawaySearchActions';
import type { RepeatableSearch } from '../TakeawaySearchModels';

const REFUSED_PLACE: readonly unknown[] = [400, 404, 422];

const isUnknownPostcode = (failure: unknown) =>
  isApiError(failure) && failure.message === INVALID_POSTCODE_API_MESSAGE;

/** The service has answered that it knows no such place: another try would end the same. */
const isUnknownPlace = (failure: unknown) =>
  isApiError(failure) && REFUSED_PLACE.includes(failure.status);

/** Ends every wait, and leaves nothing of the last place in any list. */
export function* endWithoutTakeaways(search?: ListSearch) {
  yield* put(filteredOfferTakeawaysAction([]));
  yield* put(getTakeawayListFailureAction(search));
  yield* put(setTop10ListAction([]));
  yield* put(setBrandsFilteredTakeawayListAction({}));
  yield* put(resetOtherListFiltersAction());
}

/** An unknown place makes an empty list. Any other failure is said, and `retry` offered. */
export function* endFailedSearch(failure: unknown, retry: RepeatableSearch) {
  if (isUnknownPostcode(failure))
    return yield* endWithoutTakeaways({ progress: 'unknownPostcode' });
  if (isUnknownPlace(failure)) return yield* endWithoutTakeaways();
  showFailedPress(failure);
  yield* endWithoutTakeaways({ progress: 'failed', retry });
}
