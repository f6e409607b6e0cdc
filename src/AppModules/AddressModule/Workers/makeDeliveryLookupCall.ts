import { basketLoaderAction, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  makeChangeAction,
  setOrderTypeLoader,
} from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectCartItems, selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID, selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectSearchedPostcode } from '#/K3VBaseModule/Selectors/UserSelectors';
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
import { askForDelivery, isRefusal, lookupRequestOf } from './askForDelivery';
import { checkMinimumOrderCriteria } from './checkMinimumOrderCriteria';

interface Lookup {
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

function* switchLoadersOff() {
  yield* put(setOrderTypeLoader(false));
  yield* put(basketLoaderAction(false));
}

/** The given address, else the delivery address, else the postcode of the last search. */
function* whatToAsk({ addressObj }: Lookup) {
  if (addressObj?.postcode) return addressObj;
  const deliveryAddress = yield* select(selectDeliveryAddress);
  if (deliveryAddress?.postcode) return yield* lookupRequestOf(deliveryAddress);
  const postcode = yield* select(selectSearchedPostcode);
  return postcode ? { postcode } : undefined;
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

function* takeAnswer(lookup: Asked, answer: DeliveryLookupAnswer, orderType: string | null) {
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

function* hanldeDeliveryLokupFailure(failure: unknown, { deliveryFor, addressId }: Lookup) {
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

/** Any answer counts as a yes here; the checkout asks again. */
export function* makeDeliveryLookupCall(lookup: Lookup) {
  yield* put(basketLoaderAction(true));
  yield* put(setOrderTypeLoader(true));
  const orderType = yield* select(selectedOrderType);
  const addressObj = yield* whatToAsk(lookup);
  if (!addressObj) {
    yield* switchLoadersOff();
    return;
  }
  try {
    yield* takeAnswer({ ...lookup, addressObj }, yield* askForDelivery(addressObj), orderType);
  } catch (failure) {
    reportUnexpected(failure);
    yield* hanldeDeliveryLokupFailure(failure, lookup);
  }
}
