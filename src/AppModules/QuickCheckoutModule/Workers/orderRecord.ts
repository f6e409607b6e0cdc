/*
 * Describes an order for analytics: a record of the whole basket, one of each line in it, and a
 * text for how it is paid. Everything is read from the state that is passed in, so a record holds
 * what the basket was at that call. Optional fields such as the coupon are left out rather than
 * sent empty, by spreading an object that has either the one key or none.
 */
import type { RootState } from '#/App/rootReducer';
import {
  selectStoreOfBasket,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectBasketViewResponse } from '#/AppModules/BasketModule/BasketSelectors';
import { groupRecord } from '#/AppModules/BasketModule/Utils/groupRecord';
import { constructItemDataForLog } from '#/AppModules/BasketModule/Utils/itemTexts';
import { slotOfCart } from '#/AppModules/BasketModule/Utils/slotOfCart';
import { getViewOrderType } from '#/AppModules/OrderManagementModule/Utils/orderTypeWords';
import {
  selectCountryIso,
  selectCurrencyISOForLog,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectGuestUserProfile,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { convertFloat, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { PaidOrder } from '../QuickCheckoutModels';
import { addressStringFromAddressObj } from '../Utils/checkoutAddress';
import { selectHeldOrder, selectIsHeld } from './paidOrder';

/**
 * Compared with the word that `getViewOrderType` gives; if the two differ, the record loses its
 * delivery address.
 */
const DELIVERY = 'Delivery';

/** Analytics gets false for an amount that isn't known. */
function amountOf(value: unknown): number | false {
  const amount = convertFloat(value);
  // Only NaN becomes false, so an amount of 0 is still sent as a number.
  return Number.isNaN(amount) ? false : amount;
}

/**
 * `textIf('coupon', 'TEN')` gives `{ coupon: 'TEN' }`; with undefined or an empty text it gives
 * `{}`, which adds nothing when spread.
 */
const textIf = <Name extends string>(name: Name, text: unknown) =>
  isNonEmptyString(text) ? { [name]: text } : {};

function whoOrders(state: RootState) {
  // The guest's profile counts only when there is no user response at all; a field that the user
  // lacks isn't filled from it but becomes an empty string.
  const profile = selectUserResponse(state) ?? selectGuestUserProfile(state);
  const { first_name, last_name, phone, email } = profile ?? {};
  return {
    first_name: first_name ?? '',
    last_name: last_name ?? '',
    phone: phone ?? '',
    email: email ?? '',
  };
}

/** The basket as analytics knows an order; null before the service has told it. */
export function getOrderDataForLog(state: RootState) {
  const basket = selectBasketViewResponse(state);
  if (!basket) return null;
  const store = selectStoreOfBasket(state);
  // The collection discount is used only when the online one has no message value. A value of 10
  // is sent as "10%".
  const discount =
    basket.online_discount?.message_value ?? basket.collection_discount?.message_value;
  const value = amountOf(basket.total?.value);
  const order_type = getViewOrderType(basket.type?.toLowerCase());
  const address = addressStringFromAddressObj(state.addressState.deliveryAddress, true);
  // Later spreads win over earlier keys, so what `groupRecord` returns has the last word. A
  // condition that is false spreads as nothing, which is how the tip and the address drop out.
  return {
    transaction_id: selectHeldOrder(state)?.id ?? null,
    discount: discount ? `${discount}%` : '',
    country_code: selectCountryIso(state),
    value,
    total_price: value,
    sub_total: amountOf(basket.sub_total?.value),
    currency: selectCurrencyISOForLog(state),
    takeaway: store?.name,
    takeaway_banner: store?.banner_url,
    takeaway_logo: store?.logo_url,
    payment_mode: state.basketState.payment_mode,
    preset_discount: Boolean(basket.online_discount || basket.collection_discount),
    town: seoFriendlyUrl(store?.town),
    slug_name: seoFriendlyUrl(store?.slug_name),
    revenue: value,
    ...whoOrders(state),
    ...(basket.driver_tip && { driver_tips: basket.driver_tip.value }),
    ...textIf('gift_card_amount', basket.gift_card?.value),
    ...textIf('pre_order_time', slotOfCart(basket) && basket.pre_order_time),
    ...textIf('coupon', basket.coupon_code),
    ...textIf('order_type', order_type),
    ...(order_type === DELIVERY && textIf('delivery_address', address)),
    ...groupRecord(state),
  };
}

/**
 * Without a basket the list is empty. A line without a quantity counts as 1.
 */
export function getItemDataForLog(state: RootState) {
  const store = selectStoreOfBasket(state);
  const lines = selectBasketViewResponse(state)?.item ?? [];
  return lines.map((line) => constructItemDataForLog(line, store, Number(line.quantity ?? 1)));
}

/**
 * "WALLET + CARD_FROM_LIST" when the wallet pays a part. How the basket is paid says nothing of
 * another order.
 */
export function getPaymentModeForLog(
  state: RootState,
  order: Pick<PaidOrder, 'id'> & Partial<PaidOrder>,
): string | undefined {
  if (!selectIsHeld(state, order)) return order.payer?.mode ?? undefined;
  // The mode is put behind the wallet only if it is another one, so a basket paid by the wallet
  // alone gives "WALLET" and not "WALLET + WALLET".
  const { payment_mode, icPaymentFromBasketSelected } = state.basketState;
  const isShared =
    selectWalletOption(state) &&
    !icPaymentFromBasketSelected &&
    payment_mode !== PAYMENT_TYPE.WALLET;
  return isShared ? `${PAYMENT_TYPE.WALLET} + ${payment_mode}` : (payment_mode ?? undefined);
}
