import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { handleAddressValidationBeforeCheckout } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { PaymentAction } from '#/AppModules/BasketModule/BasketPaymentModels';
import { setUpdateBasketCallStatusAction } from '#/AppModules/BasketModule/BasketResultActions';
import { selectGiftCardBlock } from '#/AppModules/BasketModule/Utils/selectGiftCardBlock';
import { basketUpdateObject } from '#/AppModules/BasketModule/Workers/basketUpdateObject';
import { storeBasket } from '#/AppModules/BasketModule/Workers/storeBasket';
import { tellCart } from '#/AppModules/BasketModule/Workers/tellCart';
import { showHideOrderTypeAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setUserLocationUserAttributes } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID, selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside, guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  resetUserSearchedAddress,
  setIsSavedAddress,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import {
  type addAddressAction,
  resetManualAddress,
  updateSelectedOrderType,
} from '../AddressActions';
import { ADDRESS_FORM_TYPE, DELIVERY_FOR } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';
import { internalAddAddressAction } from '../AddressResultActions';
import { selectAddressState } from '../AddressSelectors';
import { resetAddressFromLocationAction } from '../PlaceActions';
import { createLocalAddressId, isPrimaryAddress } from '../Utils/addressList';
import { handlePostAddressNavigation, hasLeft } from '../Utils/addressNavigation';
import { forgetNewId } from '../Utils/newIds';
import { checkDeliveryAddressAvailability } from './checkDeliveryAddressAvailability';
import { makeDeliveryLookupCall } from './makeDeliveryLookupCall';
import { beginAddressBookTurn, makeGetAddressCall } from './makeGetAddressCall';
import { NotSaved, saveAddress } from './saveAddress';
import { saveInAccount } from './saveInAccount';
import { updateOrderType } from './takeDeliveryAnswer';

type Add = ReturnType<typeof addAddressAction>;

const { QC, ADD, ADD_SELECTED_ADDRESS, SEARCH_TAKEAWAY } = ADDRESS_FORM_TYPE;

/** The order goes to the new address, or it isn't paid. */
function* proceedToPaymentPostAddAddress(paymentAction: PaymentAction) {
  try {
    const cartID = yield* select(selectBasketID);
    if (!cartID) throw unreadableAnswer();
    const answer = yield* tellCart({
      cartID,
      basketStoreID: yield* select(selectStoreIdOfCart),
      data: yield* basketUpdateObject({ updateType: BASKET_UPDATE_TYPE.SWIPE_CHECKOUT }),
      gift_card: yield* select(selectGiftCardBlock),
    });
    // The checkout need not update the cart once more; it compares the new total with the old one.
    if (answer?.basket) {
      yield* storeBasket(answer.basket);
      yield* put(setUpdateBasketCallStatusAction(true));
    }
    yield* put(handleAddressValidationBeforeCheckout(paymentAction));
  } catch (failure) {
    yield* put(setUpdateBasketCallStatusAction(false));
    showFailedPress(failure);
  }
}

function* handleAddressAdditionForLoggedOutUser(record: AddressRecord, action: Add) {
  const { localGenerateLocationID, addressResponse } = yield* select(selectAddressState);
  const number = (localGenerateLocationID ?? addressResponse?.data?.length ?? 0) + 1;
  const address = { ...record, id: createLocalAddressId(number) };
  // After a sign-out, ids are given anew.
  forgetNewId(address.id);
  yield* put(internalAddAddressAction(address, number));
  if (action.viewType === QC) yield* checkDeliveryAddressAvailability({ deliveryAddress: address });
  handlePostAddressNavigation(action);
  showInfoMessage(LOCALIZATION_STRINGS.ADDRESS_ADDED_SUCCESS);
  if (action.paymentAction) yield* proceedToPaymentPostAddAddress(action.paymentAction);
}

function* giveToBasket({ id, postcode }: AddressRecord, orderType: string | null) {
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  yield* put(resetUserSearchedAddress());
  yield* put(
    updateSelectedOrderType({
      selectedOrderType: orderType,
      selectedPostcode: postcode,
      selectedAddressId: id,
      resetDeliveryLookUp: true,
    }),
  );
}

const lookupOf = ({ flat, ...address }: AddressRecord, { isFromQC }: Add) => ({
  addressObj: { ...address, ...(flat && { flat }) },
  deliveryFor: DELIVERY_FOR.ADDRESS,
  addressId: address.id,
  updateOrderType: true,
  isFromQC,
});

function* askAboutDelivery(address: AddressRecord, action: Add) {
  const { viewType } = action;
  if (viewType === QC) {
    yield* checkDeliveryAddressAvailability({ deliveryAddress: address });
  } else if (viewType !== SEARCH_TAKEAWAY && viewType !== ADD && (yield* select(selectStoreId))) {
    yield* makeDeliveryLookupCall(lookupOf(address, action));
  }
}

function* returnToOrderTypeChoice(address: AddressRecord, action: Add) {
  if (action.viewType !== QC) yield* updateOrderType(lookupOf(address, action));
  if (yield* select(selectBasketID)) yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  if (action.isFromOrderTypeModal) yield* put(showHideOrderTypeAction(true));
}

function* addToAccount(record: AddressRecord, action: Add, orderType: string | null) {
  const answer = yield* saveInAccount(record);
  if (answer?.outcome !== Constants.SUCCESS) throw new NotSaved({ error: answer });
  const { viewType, isQc, isFromQC, paymentAction } = action;
  const { resource_id, created_at, updated_at } = answer;
  const address = { ...record, id: resource_id };

  handlePostAddressNavigation(action);
  yield* put(resetManualAddress());
  yield* put(resetAddressFromLocationAction());
  if (isPrimaryAddress(record)) setUserLocationUserAttributes(record, false);
  yield* put(setIsSavedAddress(true));
  beginAddressBookTurn();
  yield* put(internalAddAddressAction({ ...address, created_at, updated_at, deleted_at: null }));

  if (isQc || viewType === QC || viewType === ADD_SELECTED_ADDRESS) {
    yield* giveToBasket(address, orderType);
  }
  if (isQc || isFromQC || viewType === QC || viewType === SEARCH_TAKEAWAY) {
    yield* put(setIsSavedAddress(true));
  }
  yield* askAboutDelivery(address, action);
  if (action.isFromOrderType) {
    yield* returnToOrderTypeChoice(address, action);
  } else {
    showInfoMessage(LOCALIZATION_STRINGS.ADDRESS_ADDED_SUCCESS);
  }
  // Also where the order type goes on: the add may have overtaken the first fetch of the list.
  yield* beside(makeGetAddressCall);
  if (paymentAction) yield* proceedToPaymentPostAddAddress(paymentAction);
}

export function* makePostAddAddressCall(action: Add) {
  // A save on the device is over at once: a second press comes from a form that is closing.
  if (hasLeft(action.navigation)) return;
  const orderType = yield* select(selectedOrderType);
  yield* saveAddress(action, {
    errorMessage: LOCALIZATION_STRINGS.ADD_ADDRESS_ERROR_MESSAGE,
    failureKey: 'error',
    trustsPin: false,
    *store(record) {
      trackEvent(SEGMENT_EVENTS.USER_CONFIRMED_ADDRESS_FROM_FORM_SCREEN, record);
      if (yield* select(selectHasUserLoggedIn)) yield* addToAccount(record, action, orderType);
      else yield* guarded(handleAddressAdditionForLoggedOutUser, record, action);
    },
  });
}
