import type { RootState } from '#/App/rootReducer';
import { selectBasketErrors } from '#/AppModules/BasketModule/BasketErrorSelectors';
import { selectStoreOfBasket } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { skipStoreOpenStatus } from '#/AppModules/BasketModule/Utils/storeStatus';
import { isOrderTypeAvailable } from '#/AppModules/MenuModule/Utils/isOrderTypeAvailable';
import { selectTakesForLater } from '#/AppModules/PreorderModule/PreorderSelectors';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { selectIsAddressRefused } from '../CheckoutSelectors';
import type { OrderName } from '../QuickCheckoutModels';
import { reportPaymentErrorWithToast } from './reportPaymentError';

/** The takeaway takes such an order neither for now nor for later. */
function isClosed(state: RootState): boolean {
  const store = selectStoreOfBasket(state);
  const orderType = selectTypeOfBasket(state);
  if (!isValidElement(store?.id) || selectTakesForLater(state, orderType)) return false;
  if (skipStoreOpenStatus(selectCountryBaseFeatureGateResponse(state))) return false;
  return !isOrderTypeAvailable(
    store.show_delivery,
    selectDeliveryStatus(state),
    store.show_collection,
    selectCollectionStatus(state),
    orderType,
  );
}

function selectObstacle(state: RootState): string | undefined {
  const texts = LOCALIZATION_STRINGS;
  if (isClosed(state)) return texts.TAKEAWAY_CLOSED_NOW;
  const errors = selectBasketErrors(state);
  if (errors) return errors;
  const { deliveryAddress, minOrderErrorId } = state.addressState;
  if (deliveryAddress && !selectIsAddressRefused(state)) return undefined;
  return isSameId(deliveryAddress?.id, minOrderErrorId)
    ? texts.MIN_ORDER_ERROR_MSG2
    : texts.SELECT_VALID_DELIVERY_ADDRESS;
}

/** Says what keeps the order from being paid. */
export function* showPaymentErrorToast(order: OrderName) {
  const obstacle = yield* select(selectObstacle);
  if (obstacle) yield* reportPaymentErrorWithToast(obstacle, order);
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  makeHapticFeedback(gates, HapticFrom.TEXT_INPUT_ERROR);
}
