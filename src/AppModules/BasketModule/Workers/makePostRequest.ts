import { selectUpsellForItem } from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectBasketStoreConfig,
  selectStoreV3_5Status,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { NewLine } from '../BasketCartNetwork';
import { BasketNetwork } from '../BasketNetwork';
import {
  addLastAddOnAction,
  createBasketProgressAction,
  updateSequenceAction,
} from '../BasketResultActions';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';

/** What a new line is; the rest follows from the basket. */
export type NewLineRequest = Omit<
  NewLine,
  'cartID' | 'basketStoreID' | 'sequence' | 'getBasket' | 'service_type' | 'is_selections'
> & { readonly item?: { readonly id?: LooseNumber } };

/** Adds a line to the cart. Its failure is the caller's. */
export function* makePostRequest(
  request: NewLineRequest,
  cartID: LooseNumber,
  basketStoreID?: LooseNumber | null,
) {
  yield* put(createBasketProgressAction(true));
  const sequence = (yield* select((state) => state.basketState.sequence)) + 1;
  yield* put(updateSequenceAction(sequence));
  const { item, addOns } = request;
  if (item && addOns?.length) yield* put(addLastAddOnAction({ item, addOns }));
  const upsellFor = request.isFromUpsell ? yield* select(selectUpsellForItem) : undefined;
  const answer = yield* apiCall(BasketNetwork.makeAddOrRemoveItemToBasketCall, {
    ...request,
    upselling_reference_id: upsellFor ?? request.upselling_reference_id,
    cartID,
    sequence,
    getBasket: yield* select(getParamsForFetchBasket),
    service_type: yield* select(selectTypeOfBasket),
    basketStoreID,
    is_selections: yield* select((state) =>
      selectStoreV3_5Status(state, selectBasketStoreConfig(state)),
    ),
  });
  return { ...answer, isFailed: false as const };
}
