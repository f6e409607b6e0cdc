import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';

/** The takeaway gets the customer's answers with the basket too, so a failure does no harm. */
export function* makePostCustomFieldsCall(customerResponse: unknown, orderId: LooseNumber | null) {
  try {
    yield* apiCall(BasketNetwork.makePostCustomFieldsCall, {
      storeId: yield* select(selectStoreId),
      orderId,
      customerResponse,
      environment: yield* select(selectEnvConfig),
    });
  } catch (failure) {
    reportUnexpected(failure);
  }
}
