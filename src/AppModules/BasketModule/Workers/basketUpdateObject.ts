import type { RootState } from '#/App/rootReducer';
import type { DeliveryLookupRequest } from '#/AppModules/AddressModule/AddressModels';
import { selectAddressForDelivery } from '#/AppModules/AddressModule/AddressSelectors';
import { getAddressObj } from '#/AppModules/AddressModule/Utils/deliveryLookupRequest';
import { EVENT_TIME_CONSTANT } from '#/AppModules/EventOrderModule/EventOrderConstants';
import {
  selectSelectedTableId,
  selectselectedTimeInterval,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  isDineInOrderType,
  selectIsAtTable,
  selectTypeOfBasket,
} from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectPushNotificationToken } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectGuestUserProfile,
  selectIsGuestUser,
  selectSearchedPostcode,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { addMinutesToTime } from '#/K3VBaseModule/Utils/Dates';
import { isEmptyObject, isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import { selectedDriverTipsItem } from '../BasketCheckoutActions';
import { selectGlobalTipsStatusDisabled, selectStoreOfBasket } from '../BasketPaymentSelectors';
import { selectDriverTipValue } from '../BasketPriceSelectors';
import { selectBasketState } from '../BasketSelectors';
import type { BasketUpdateRequest } from '../BasketUpdateModels';
import { kindOfTip } from '../Utils/chosenTip';
import { formAPIData, tellsWholeOrder } from '../Utils/formAPIData';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { hasDeals } from '../Utils/hasDeals';
import { selectSlotOfBasket } from '../Utils/selectSlotOfBasket';
import { orderQueue } from './orderQueue';

/** The chosen address, else where takeaways were last searched for. */
function selectWhereTo(state: RootState): DeliveryLookupRequest {
  const chosen = selectAddressForDelivery(state);
  if (chosen) {
    const host = selectStoreOfBasket(state)?.host;
    return getAddressObj(selectS3Response(state), host, chosen);
  }
  const found = state.takeawayListReducer.listDetails?.location;
  return found?.postcode
    ? { postcode: found.postcode, latitude: found.lat, longitude: found.long }
    : { postcode: selectSearchedPostcode(state) ?? undefined };
}

/** The user's profile, or the details that a guest has given. */
export function selectWhoOrders(state: RootState) {
  const guest = selectGuestUserProfile(state);
  const isGuestOrder = selectIsGuestUser(state) || selectIsAtTable(state);
  return isGuestOrder && !isEmptyObject(guest) ? guest : selectUserResponse(state);
}

function selectEventOrder(state: RootState) {
  if (!selectSelectedEventOrderFlow(state)) return undefined;
  const interval = selectselectedTimeInterval(state);
  return {
    table_id: selectSelectedTableId(state) ?? '',
    wait: interval ? addMinutesToTime(EVENT_TIME_CONSTANT.defaultTIme, interval) : '',
  };
}

/** The tip that the basket holds: an update without it would take it off. */
function* tipFor(orderType: string, { isFromReOrder }: BasketUpdateRequest) {
  if (isFromReOrder) return 0;
  const { selectedDriverTips, payment_mode } = yield* select(selectBasketState);
  const tip = yield* select(selectDriverTipValue);
  const isOtherChip = selectedDriverTips && kindOfTip(selectedDriverTips) !== 'percentage';
  if ((tip || isOtherChip) && (yield* select(selectGlobalTipsStatusDisabled, orderType))) {
    yield* put(selectedDriverTipsItem(null));
    return 0;
  }
  if (!payment_mode) return undefined;
  if (payment_mode === PAYMENT_TYPE.CASH) return 0;
  if (isGreaterThanFloatZero(tip?.percent)) return `${tip?.percent}%`;
  return isGreaterThanFloatZero(tip?.value) ? tip?.value : '0.0';
}

/** A cart that was never read may hold notes: an order that is placed again brings its own along. */
function selectNotesToTell({ basketState }: RootState, { allergyInfo }: BasketUpdateRequest) {
  const { orderInstructions, areInstructionsNew, viewBasketResponse } = basketState;
  const notes = allergyInfo || orderInstructions;
  return notes || areInstructionsNew || viewBasketResponse ? notes : undefined;
}

/** All that the service has to know of the order beside its lines. */
export function* basketUpdateObject(action: BasketUpdateRequest) {
  // The held basket shows a new tip only once the service has answered; another may come meanwhile.
  do yield* orderQueue.ended();
  while (tellsWholeOrder(action) && orderQueue.isBusy());
  const orderTypeNow = yield* select(selectTypeOfBasket);
  // Whoever sits at a table gets an earlier order there too, however that one was had.
  const keepsType = action.isFromReOrder && !isDineInOrderType(orderTypeNow);
  const orderType = (keepsType && action.sending) || orderTypeNow;
  const driver_tip = action.isPblOrder ? undefined : yield* tipFor(orderType, action);
  const state = yield* select();
  const basket = state.basketState;
  return formAPIData({
    action,
    getBasket: getParamsForFetchBasket(state),
    isPblOrder: action.isPblOrder,
    eventOrderData: selectEventOrder(state),
    groupParticipant: basket.groupParticipant,
    groupOrderData: basket.groupOrderData,
    object: {
      userID: selectUserResponse(state)?.id,
      orderType,
      preOrderDate: selectSlotOfBasket(state),
      deliveryAddress: selectWhereTo(state),
      contactFreeDelivery: basket.contactFreeDelivery,
      profileResponse: selectWhoOrders(state),
      pushNotificationToken: selectPushNotificationToken(state),
      orderComments: selectNotesToTell(state, action),
      paymentMode: basket.payment_mode,
      driver_tip,
      dineInDetails: state.dineInState.selectedDineInTableDetails,
      customFieldsPayload: basket.customFieldsPayload,
      isDealEnabled: hasDeals(basket.viewBasketResponse),
    },
  });
}
