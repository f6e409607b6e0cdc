import type { RootState } from '#/App/rootReducer';
import { selectAddressForDelivery } from '#/AppModules/AddressModule/AddressSelectors';
import { selectGroupOrderStoreId } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** What a customer has chosen, in words that can be compared. */
export interface Choices {
  readonly takeaway: string;
  readonly dishes: string;
  readonly orderType: string;
  readonly table: string;
  readonly time: string;
  readonly address: string;
  readonly notes: string;
  readonly coupon: string;
  readonly tip: string;
  readonly giftCard: string;
  readonly points: string;
}

const text = (value: unknown) => (value === null || value === undefined ? '' : String(value));

/** The lines of a basket in one text: "1 Cola, 2 Fries". */
export const asDishes = (
  lines: readonly { readonly quantity?: unknown; readonly name?: unknown }[],
) =>
  lines
    .map(({ quantity, name }) => `${quantity} ${name}`)
    .toSorted()
    .join(', ');

/** "22 Piccadilly YO1 9NX" */
export const asPlace = (
  to: { readonly [part in 'house_number' | 'address_line1' | 'postcode']?: unknown } | null,
) => [to?.house_number, to?.address_line1, to?.postcode].filter(Boolean).join(' ');

/** As the app's own pages read them. */
export function choicesOf(state: RootState): Choices {
  const { basketState, dineInState, giftCardstate } = state;
  const basket = basketState.viewBasketResponse;
  const orderType = selectTypeOfBasket(state);
  // Without an address of its own, an order goes where takeaways were searched.
  const to = orderType === 'delivery' ? selectAddressForDelivery(state) : null;
  const hasAddress = isValidElement(to?.id);
  return {
    takeaway: text(basketState.storeID ?? selectGroupOrderStoreId(state)),
    dishes: asDishes(basket?.item ?? []),
    orderType: orderType,
    table:
      orderType === 'restaurant' ? text(dineInState.selectedDineInTableDetails?.table_name) : '',
    // A group's is its creator's: whoever has joined has a time for the menu alone.
    time: basketState.groupParticipant ? '' : text(selectSlotOfBasket(state)),
    address: hasAddress ? asPlace(to) : '',
    notes: text(basketState.orderInstructions),
    coupon: text(basketState.couponApplied),
    // A part of the total goes with that.
    tip: text(basketState.selectedDriverTips?.item),
    giftCard: text(giftCardstate.giftCardCode),
    points: text(basketState.isRedeemApplied),
  };
}
