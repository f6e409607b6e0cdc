import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectFranchiseId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';

import { put, select } from '#/K3VBaseModule/Store/effects';
import { BasketNetwork } from '../BasketNetwork';
import { getCustomFieldsSuccessAction } from '../BasketResultActions';

/** Fetches the takeaway's own questions. */
export function* getCustomFields() {
  try {
    const answer = yield* apiCall(BasketNetwork.makeGetCustomFields, {
      storeId: yield* select(selectStoreId),
      franchiseId: yield* select(selectFranchiseId),
      environment: yield* select(getConfiguration),
    });
    if (!answer) return;
    const { custom_fields = null, template_fields = null } = answer;
    yield* put(getCustomFieldsSuccessAction({ custom_fields, template_fields }));
  } catch (failure) {
    showFailedPress(failure);
  }
}
