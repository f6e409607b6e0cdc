import { basketLoaderAction, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  makeChangeAction,
  setOrderTypeLoader,
} from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { beside, besideLate, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  resetUserSearchedAddress,
  setIsNewUserLOcation,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { setOrderTypeChoiceAction, updateSelectedOrderType } from '../AddressActions';
import { DELIVERY_FOR, NO_DELIVERY_ANSWER } from '../AddressConstants';
import type { AddressRecord, DeliveryLookupAnswer, DeliveryLookupRequest } from '../AddressModels';
import {
  deliveryForAction,
  deliveryLookupFailureAction,
  deliveryLookupSuccessAction,
  resetMinimumOrderValue,
  updateDeliveryAddressErrorAction,
  updateInvalidAddressIdAction,
} from '../AddressResultActions';
import { isBasketOrderTypeChanged } from '../Utils/isBasketOrder';
import { isRefusal } from './askForDelivery';
import { checkMinimumOrderCriteria } from './checkMinimumOrderCriteria';

export interface Lookup {
  readonly addressObj: DeliveryLookupRequest | Missing;
  readonly deliveryFor: string;
  readonly addressId?: AddressRecord['id'];
  /** A good answer makes delivery the order type. */
  readonly updateOrderType?: boolean;
  /** With either of these two it becomes the basket's as well. */
  readonly callOrderChangeApi?: boolean;
  readonly isFromQC?: boolean;
  readonly isFromQCscreen?: boolean;
  readonly isFromOrderTypePopup?: boolean;
}

type Asked = Lookup & { readonly addressObj: DeliveryLookupRequest };

function* hasBasketLines() {
  return Boolean((yield* select(selectCartItems))?.length);
}

export function* switchLoadersOff() {
  yield* put(setOrderTypeLoader(false));
  yield* put(basketLoaderAction(false));
}

/** Switches to delivery to the address that was asked about. */
export function* updateOrderType({
  deliveryFor,
  addressObj,
  addressId,
  callOrderChangeApi,
}: Asked) {
  if (!deliveryFor) return;
  yield* put(
    setOrderTypeChoiceAction({
      selectedOrderType: ORDER_TYPE.DELIVERY,
      selectedPostcode: addressObj.postcode ?? null,
      selectedAddressId: addressId,
      isBasketChanged: isBasketOrderTypeChanged(),
    }),
  );
  yield* put(deliveryForAction(''));
  yield* put(resetUserSearchedAddress());
  if (callOrderChangeApi && (yield* hasBasketLines())) {
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  }
  yield* besideLate(() => import('#/AppModules/MenuModule/Workers/filterMenu'), 'filterMenu');
}

function* keepOrderTypeFor({ addressObj, addressId }: Asked, orderType: string | null) {
  yield* put(setIsNewUserLOcation(false));
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  yield* put(
    updateSelectedOrderType({
      selectedOrderType: orderType,
      selectedPostcode: addressObj.postcode,
      selectedAddressId: typeof addressObj.id === 'number' ? addressObj.id : addressId,
      resetDeliveryLookUp: true,
    }),
  );
}

/** Either way the basket's worker switches the basket's loader off. */
function* bringBasketUpToDate(lookup: Lookup, orderType: string | null) {
  const mayChange = lookup.updateOrderType && (lookup.callOrderChangeApi || lookup.isFromQC);
  if (mayChange && orderType !== ORDER_TYPE.DELIVERY && (yield* hasBasketLines())) {
    yield* put(makeChangeAction(ORDER_TYPE.DELIVERY, true, yield* select(selectBasketID)));
    return;
  }
  yield* beside(makeUpdateBasketCall, { updateType: BASKET_UPDATE_TYPE.VIEW, allergyInfo: '' });
  yield* put(setOrderTypeLoader(false));
}

/** The lookup's flags say together what a good answer changes. */
export function* takeDeliveryAnswer(
  lookup: Asked,
  answer: DeliveryLookupAnswer,
  orderType: string | null,
) {
  if (lookup.isFromOrderTypePopup) yield* keepOrderTypeFor(lookup, orderType);
  if (!lookup.isFromQCscreen && lookup.deliveryFor === DELIVERY_FOR.ADDRESS) {
    const { DELIVERY, ORDER_TYPE_SELECTED } = LOCALIZATION_STRINGS;
    showInfoMessage(DELIVERY + ORDER_TYPE_SELECTED.toLowerCase());
  }
  yield* put(updateDeliveryAddressErrorAction(null));
  yield* put(deliveryLookupSuccessAction(answer));
  const response = answer.data?.[0];
  if (lookup.isFromQCscreen && response) {
    const address = { ...lookup.addressObj, id: lookup.addressId };
    yield* guarded(checkMinimumOrderCriteria, { response, address, fromCheckout: true });
  }
  if (lookup.updateOrderType) yield* guarded(updateOrderType, lookup);
  yield* bringBasketUpToDate(lookup, orderType);
}

export function* hanldeDeliveryLokupFailure(failure: unknown, { deliveryFor, addressId }: Lookup) {
  yield* put(deliveryLookupFailureAction(failure));
  if (isRefusal(failure)) {
    yield* put(deliveryForAction(deliveryFor));
    yield* put(updateInvalidAddressIdAction(addressId));
  } else {
    yield* put(updateDeliveryAddressErrorAction(NO_DELIVERY_ANSWER));
  }
  yield* switchLoadersOff();
  yield* put(resetMinimumOrderValue());
}
