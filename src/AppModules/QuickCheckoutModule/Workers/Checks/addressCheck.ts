import type { RootState } from '#/App/rootReducer';
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { resetMinimumOrderValue } from '#/AppModules/AddressModule/AddressResultActions';
import {
  selectedAddressState,
  selectSavedAddress,
} from '#/AppModules/AddressModule/AddressSelectors';
import { completePlace } from '#/AppModules/AddressModule/Utils/completePlace';
import { checkDeliveryAddressAvailability } from '#/AppModules/AddressModule/Workers/checkDeliveryAddressAvailability';
import type { PaymentAction, PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectBasketViewResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { isDelivery } from '#/AppModules/BasketModule/Utils/isDelivery';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isArrayNonEmpty, isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** The basket has grown above what the address asks for. */
function selectIsMinimumReached(state: RootState): boolean {
  const { deliveryAddress, minOrderErrorId } = state.addressState;
  const errors = selectBasketViewResponse(state)?.errors ?? [];
  return (
    isSameId(minOrderErrorId, deliveryAddress?.id) &&
    !errors.some((text) => text.includes(LOCALIZATION_STRINGS.MIN_ORDER_API_ERROR))
  );
}

/** The place that the payer has read gives way to the one that he is asked for. */
const withoutPlace = ({ order, ...payment }: PressedPayment): PressedPayment => ({
  ...payment,
  order: { ...order, shown: order.shown && { ...order.shown, place: '' } },
});

/** The payment goes on once the address has been added. */
function* askForAddress(paymentAction: PaymentAction) {
  if (isArrayNonEmpty((yield* select(selectSavedAddress))?.data)) {
    handleNavigation('basket_location_request_modal');
    return;
  }
  const place = yield* select(selectedAddressState);
  if (place?.latitude && place.longitude && place.place_id) completePlace(place, { paymentAction });
  else handleNavigation('location_search_modal', { viewType: ADDRESS_FORM_TYPE.QC, paymentAction });
}

/** Whether an order that is delivered has somewhere to go; if not, the payer is asked. */
export function* hasAddress(payment: PressedPayment) {
  if (yield* select(selectIsMinimumReached)) yield* put(resetMinimumOrderValue());
  if (!isDelivery(yield* select(selectTypeOfBasket))) return true;
  const { deliveryAddress } = yield* select((state) => state.addressState);
  yield* checkDeliveryAddressAvailability({ deliveryAddress, fromCheckout: true });
  const { deliveryAddress: checked, selectedInvalidAddressId } = yield* select(
    (state) => state.addressState,
  );
  if (isValidElement(checked?.id) && !selectedInvalidAddressId) return true;
  yield* askForAddress(withoutPlace(payment));
  return false;
}
