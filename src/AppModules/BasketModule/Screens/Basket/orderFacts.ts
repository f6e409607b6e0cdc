import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { describeSlot } from '#/AppModules/PreorderModule/Workers/tellOfNewTime';
import { selectIsFree } from '#/AppModules/QuickCheckoutModule/CheckoutSelectors';
import {
  selectAddressText,
  selectTableName,
} from '#/AppModules/QuickCheckoutModule/Components/Address/addressFacts';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { now, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import {
  selectInstantCheckoutOptionEnabled,
  selectStoreOfBasket,
} from '../../BasketPaymentSelectors';
import { selectDeliveryAddress } from '../../BasketSelectors';
import { selectSlotOfBasket } from '../../Utils/selectSlotOfBasket';

const MINUTE = 60_000;

/** "Delivering to", and the address; "Collect from", and the takeaway; "Table", and its number. */
function selectPlace(state: RootState, texts: Texts) {
  switch (selectTypeOfBasket(state)) {
    case ORDER_TYPE.RESTAURANT:
      return { way: texts.TABLE, place: selectTableName(state) };
    case ORDER_TYPE.COLLECTION:
      return { way: texts.PICKUP_AT, place: selectStoreOfBasket(state)?.name };
    default: {
      const isWhole = isValidElement(selectDeliveryAddress(state)?.id);
      return { way: texts.DELIVERY_TO, place: isWhole ? selectAddressText(state) : undefined };
    }
  }
}

/** The device's wallet pays from here, past the checkout. An order that is free needs none. */
export const selectOffersWallet = (state: RootState): boolean =>
  selectInstantCheckoutOptionEnabled(state) && !selectIsFree(state);

/**
 * What the basket says of an order beside its dishes, total and notes. Without it the page doesn't
 * say all that its customer agrees to, so nothing may be paid there: day, sitting and seat of an event
 * stand in the checkout.
 */
export function selectOrderFacts(state: RootState, texts: Texts, current?: TimeValue) {
  if (selectIsEventOrder(state)) return null;
  const { way, place } = selectPlace(state, texts);
  const time = describeSlot(state, selectSlotOfBasket(state), current);
  return place && time ? { way, place, time } : null;
}

/** These facts, also when "tomorrow" has become "today" while the basket lay open. */
export function useOrderFacts() {
  const texts = useTexts();
  const zone = useAppSelector(selectTimeZone);
  const [current, setCurrent] = useState(() => now(zone));
  useInterval(true, MINUTE, () => setCurrent(now(zone)));
  return useAppSelector((state) => selectOrderFacts(state, texts, current), shallowEqual);
}
