/*
 * Takes over once a menu answer is in the store. A menu with categories goes to
 * `showFilteredMenu`, whose outcome is handed back to the caller; otherwise an empty result is
 * stored and the empty state shown. Failures end here.
 */
import type { SagaGenerator } from 'typed-redux-saga';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getCurrentBusinessDay } from '#/K3VBaseModule/Utils/Dates';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import { getFilteredMenuSuccessAction } from '../MenuActions';
import { selectMenuResponse } from '../MenuSelectors';
import { showEmptyMenu } from './basketAgainstMenu';
import { getDynamicCurrentTimeInMoment, type MenuTime, preorderDataOf } from './menuMoment';
import { type FilterOutcome, showFilteredMenu } from './showFilteredMenu';

interface Options extends MenuTime {
  readonly store_id: LooseNumber;
  readonly timezone: string;
}

/**
 * Overwrites what an earlier menu left on display with nulls, yet still records the business day
 * and order type, worked out for the same moment that a real menu would have used.
 */
function* storeNoMenu({ timezone, preorderSlot, fallbackCurrentDay }: Options) {
  const moment = yield* getDynamicCurrentTimeInMoment({
    storeConfigResponse: yield* select(selectStoreConfigResponse),
    preorderData: preorderDataOf(preorderSlot),
    fallbackCurrentDay,
  });
  yield* put(
    getFilteredMenuSuccessAction({
      uiFilteredMenu: null,
      currentBusinessDay: getCurrentBusinessDay(timezone, moment),
      currentOrderType: yield* select(selectOrderType),
      menuItemsObject: null,
      menuAvailableObject: { delivery: false, collection: false },
      hasImageForAllCategories: null,
      filterredFreeItems: null,
      dealItemsObject: null,
    }),
  );
}

/** Shows the menu that has just been stored, or that the takeaway has none. */
export function* processMenuResponse(options: Options): SagaGenerator<FilterOutcome> {
  // The filter knows the takeaway as `storeID`, so the id is taken out and passed under that name.
  const { store_id, ...rest } = options;
  try {
    if (isArrayNonEmpty(yield* select(selectMenuResponse)))
      return yield* showFilteredMenu({ ...rest, storeID: store_id });
    // The old display is cleared before the empty state is shown.
    yield* storeNoMenu(options);
    yield* showEmptyMenu(store_id);
  } catch (failure) {
    // Asking for the menu again would not help.
    console.warn('processMenuResponse_failed');
    // The caller gets undefined, just as after success.
    reportFailure(failure);
  }
}
