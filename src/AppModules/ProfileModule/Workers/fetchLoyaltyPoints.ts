import { all, call } from 'typed-redux-saga';
import { loyaltyMigrationLoaderAction } from '#/AppModules/BasketModule/BasketResultActions';
import { makeLookupLoyaltyPointsCall } from '#/AppModules/BasketModule/Workers/makeLookupLoyaltyPointsCall';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { put } from '#/K3VBaseModule/Store/effects';
import { makeLookupLoyaltyTransactionsCall } from './makeLookupLoyaltyTransactionsCall';

/** Fetches all that the loyalty page shows. */
export function* fetchLoyaltyPoints() {
  yield* put(loyaltyMigrationLoaderAction({ state: true, loadingText: '' }));
  try {
    yield* all([
      call(makeLookupLoyaltyTransactionsCall, { refresh: true }),
      call(makeLookupLoyaltyPointsCall),
    ]);
  } catch (failure) {
    showFailedPress(failure);
  } finally {
    yield* put(loyaltyMigrationLoaderAction(false));
  }
}
