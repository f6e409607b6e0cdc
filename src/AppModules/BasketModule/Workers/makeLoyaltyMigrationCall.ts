import { getLoyaltyTransactionsSuccessAction } from '#/AppModules/ProfileModule/ProfileActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { BasketNetwork } from '../BasketNetwork';
import { loyaltyMigrationLoaderAction } from '../BasketResultActions';

/** Moves a customer's points to the newer scheme. The loyalty screen switches the loader off. */
export function* makeLoyaltyMigrationCall(
  customerId: LooseNumber,
  storeId: LooseNumber,
  entityName: string | undefined,
  forceMigrateProfile: boolean,
) {
  const loadingText = LOCALIZATION_STRINGS.MIGRATION_LOADER_TEXT;
  yield* put(loyaltyMigrationLoaderAction({ state: true, loadingText }));
  try {
    const environment = yield* select(getConfiguration);
    const move = { customerId, storeId, entityName, forceMigrateProfile, environment };
    const answer = yield* apiCall(BasketNetwork.makeLoyaltyMigration, move);
    if (answer?.data && answer.outcome === Constants.SUCCESS)
      yield* put(getLoyaltyTransactionsSuccessAction(answer.data));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
