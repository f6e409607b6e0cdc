import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type {
  AddressRecord,
  DeliveryLookupAnswer,
  DeliveryLookupStatus,
  DeliveryRecord,
} from '../AddressModels';
import { selectAddressState } from '../AddressSelectors';
import { askForDelivery, isRefusal, lookupRequestOf } from './askForDelivery';

/** What an answer holds for, besides the address. */
type Order = Pick<DeliveryLookupStatus, 'cartId' | 'storeId'>;

export interface Served {
  readonly is: 'served';
  readonly order: Order;
  readonly response: DeliveryRecord;
  /** Missing where the last check holds still. */
  readonly answer?: DeliveryLookupAnswer;
}

type Terms =
  | Served
  | { readonly is: 'refused' }
  /** Nobody knows: the back end was away, or made no sense. */
  | { readonly is: 'unanswered' };

function* currentOrder() {
  const storeId = (yield* select(selectStoreConfigResponse))?.id;
  return { cartId: yield* select(selectBasketID), storeId };
}

function* termsKnownFor(address: AddressRecord, order: Order) {
  const { deliveryAddress, deliveryLookupStatus: last } = yield* select(selectAddressState);
  const holds =
    deliveryAddress &&
    last?.status === Constants.SUCCESS &&
    last.cartId === order.cartId &&
    last.storeId === order.storeId &&
    isDeepEqual(last.address, address);
  return holds ? last.deliveryLookupObject : undefined;
}

/** On what terms the takeaway in view delivers to an address. It only asks: nothing changes. */
export function* termsOfDelivery(address: AddressRecord | Missing): Generator<unknown, Terms> {
  if (!address) return { is: 'refused' };
  try {
    const order = yield* currentOrder();
    const known = yield* termsKnownFor(address, order);
    if (known) return { is: 'served', order, response: known };
    const answer = yield* askForDelivery(yield* lookupRequestOf(address));
    if (!('data' in answer || answer.outcome || answer.error)) throw unreadableAnswer();
    // Where it doesn't deliver, the list is empty, null or left out.
    const [response] = safeArray(answer.data);
    return response ? { is: 'served', order, response, answer } : { is: 'refused' };
  } catch (failure) {
    reportUnexpected(failure);
    return { is: isRefusal(failure) ? 'refused' : 'unanswered' };
  }
}
