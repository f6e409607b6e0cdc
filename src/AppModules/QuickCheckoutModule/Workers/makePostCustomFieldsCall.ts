import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { OrderName } from '../QuickCheckoutModels';

/** The takeaway gets the customer's answers with the basket too, so a failure does no harm. */
export function* makePostCustomFieldsCall(
  customerResponse: unknown,
  { id: orderId, storeId }: OrderName,
) {
  try {
    yield* apiCall(BasketNetwork.makePostCustomFieldsCall, {
      storeId,
      orderId,
      customerResponse,
      environment: yield* select(selectEnvConfig),
    });
  } catch (failure) {
    reportUnexpected(failure);
  }
}
