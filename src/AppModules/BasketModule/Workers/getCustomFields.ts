import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectFranchiseId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { BasketNetwork } from '../BasketNetwork';
import { getCustomFieldsSuccessAction } from '../BasketResultActions';
import { isSameStore } from '../Utils/basketStore';

/** Fetches the questions of the basket's takeaway. */
export function* getCustomFields() {
  try {
    const storeId = yield* select(selectBasketStoreID);
    const answer = yield* apiCall(BasketNetwork.makeGetCustomFields, {
      storeId,
      franchiseId: yield* select(selectFranchiseId),
      environment: yield* select(getConfiguration),
    });
    // Another takeaway's basket may have taken its place meanwhile.
    if (!isSameStore(yield* select(selectBasketStoreID), storeId)) return;
    // A takeaway that asks nothing may answer nothing.
    const { custom_fields = null, template_fields = null } = answer ?? {};
    yield* put(getCustomFieldsSuccessAction({ custom_fields, template_fields }));
  } catch (failure) {
    showFailedPress(failure);
  }
}
