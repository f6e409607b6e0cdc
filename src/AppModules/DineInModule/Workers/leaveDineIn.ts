import { getOrderTypeForBasket } from '#/AppModules/AddressModule/Utils/orderTypes';
import { getOrderTypeToggleDefaultValue } from '#/AppModules/AddressModule/Utils/orderTypeToggle';
import { selectBasketState } from '#/AppModules/BasketModule/BasketSelectors';
import { typeOfGroup } from '#/AppModules/BasketModule/Utils/isDelivery';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { isDineInOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { dropDineInOrderType, setDineInASOrderType } from '../DineInActions';
import { IsDineInEnabled } from '../DineInSelectors';

/** Without a table, one that expired or was never chosen, nothing is ordered to a table. */
export function* leaveDineIn() {
  const isChoosing = getCurrentPageFromNavigation() === 'dine-in';
  if (isChoosing || (yield* select(IsDineInEnabled))) return;
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  // A customer who only looked at the tables has his basket as before.
  const { groupOrderData, groupParticipant, orderType } = yield* select(selectBasketState);
  const held = groupParticipant && groupOrderData ? typeOfGroup(groupOrderData) : orderType;
  const ofBasket = isDineInOrderType(held) ? null : held;
  const usual = getOrderTypeToggleDefaultValue(gates);
  yield* put(dropDineInOrderType(getOrderTypeForBasket(ofBasket, usual)));
}

/** A sign-out resets the order types, but the guest still sits there. */
export function* stayAtTable() {
  if (yield* select(IsDineInEnabled)) yield* put(setDineInASOrderType(ORDER_TYPE.RESTAURANT));
}
