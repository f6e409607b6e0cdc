import { select } from '#/K3VBaseModule/Store/effects';
import type { IsNewest } from '#/K3VBaseModule/Store/turns';
import { selectIsSearching } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import type { RepeatableSearch } from '#/YumviaApp/TakeawayListModule/TakeawaySearchModels';
import { endWithoutTakeaways } from '#/YumviaApp/TakeawayListModule/Workers/endSearch';

/**
 * For a lookup that began a search's turn and leads to none. A list that waits, for this search or
 * for the one that it replaced, would wait for ever; one that shows takeaways keeps them.
 */
export function* abandonSearch(isNewest: IsNewest, retry: RepeatableSearch) {
  if ((yield* select(selectIsSearching)) && isNewest())
    yield* endWithoutTakeaways({ progress: 'failed', retry });
}
