/*
 * Fetches a takeaway's advance discounts and stores them, with an empty list when the answer has
 * none or the request fails.
 */
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { getAdvanceDiscountFilteredSuccessAction } from '../MenuActions';
import { MenuNetwork } from '../MenuNetwork';

/**
 * Shared by all runs: a newer call makes the earlier ones outdated, and their answers and errors
 * are then dropped.
 */
const beginTurn = createTurns();

/** The offers of the takeaway that was opened last. */
export function* getAdvanceDiscount({ storeId }: { readonly storeId: LooseNumber }) {
  const isNewest = beginTurn();
  try {
    const answer = yield* apiCall(MenuNetwork.makeGetAdvanceDiscountCall, { storeId });
    if (isNewest())
      yield* put(getAdvanceDiscountFilteredSuccessAction(answer?.advanced_discounts ?? []));
  } catch (failure) {
    if (!isNewest()) return;
    showErrorMessage(failure);
    // Clears the list, so that offers of the takeaway opened before don't stand under this one.
    yield* put(getAdvanceDiscountFilteredSuccessAction([]));
  }
}
