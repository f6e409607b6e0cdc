/*
 * Reads single fields and bill rows from two orders of the same shape: the receipt last viewed and
 * the order paid by its link. Two factories take the selector of such an order, fieldOf for a
 * plain field and billOf for the labelled rows, and each is applied once to either source. The
 * exports are mostly the results under their public names. A missing order gives undefined for a
 * plain field, so screens can read before anything is loaded.
 */
import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { labelled, relabelled } from '#/AppModules/BasketModule/BasketPriceSelectors';
import {
  constructDeliveryChargeObject,
  labelledTotal,
} from '#/AppModules/BasketModule/Utils/priceSummary';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderCustomer, OrderReceipt } from './OrderManagementModels';
import { selectPBLReceiptResponse, selectReceiptResponse } from './OrderManagementSelectors';
import { isPreOrderOrder } from './Utils/deliveryCountdown';

/**
 * Partial, because the service may leave out any field; null, because no order may be loaded.
 */
type Select<Value> = (state: RootState) => Value;
type SelectReceipt = Select<Partial<OrderReceipt> | null>;

/** The same record until the language changes. */
const selectFreeDelivery = createSelector(
  [
    (_: RootState) => LOCALIZATION_STRINGS.DELIVERY_CHARGE,
    (_: RootState) => LOCALIZATION_STRINGS.FREE,
  ],
  () => constructDeliveryChargeObject(),
);

/**
 * Takes its arguments in three steps: the source, the key, then the state. The key fixes the type
 * of the result, so asking for a key that OrderReceipt lacks fails to compile.
 */
const fieldOf =
  (selectReceipt: SelectReceipt) =>
  <Key extends keyof OrderReceipt>(key: Key): Select<OrderReceipt[Key]> =>
  (state) =>
    selectReceipt(state)?.[key];

/** The rows that a receipt and an order with a payment link have alike. */
function billOf(selectReceipt: SelectReceipt) {
  // Called while the module loads, so each source gets its own set of memoized selectors and the
  // two orders do not push each other out of a cache.
  const field = fieldOf(selectReceipt);
  // A subtotal or tip without a usable label counts as no row at all.
  const rowWithLabel = (key: 'sub_total' | 'driver_tip') => (state: RootState) => {
    const row = field(key)(state);
    return isValidString(row?.label) ? row : undefined;
  };
  return {
    subTotal: relabelled(rowWithLabel('sub_total'), 'SUB_TOTAL'),
    driverTip: labelled(rowWithLabel('driver_tip'), 'TIP'),
    deliveryCharge: labelled(
      (state) => field('delivery_charge')(state) ?? selectFreeDelivery(state),
      'DELIVERY_CHARGE',
    ),
    serviceCharge: labelled(field('restaurant_service_charge'), 'RESTAURANT_CHARGE_LABEL'),
    vat: labelled(field('vat'), 'VAT_LABEL'),
    adminFee: relabelled(field('admin_fee'), 'SERVICE_CHARGE'),
    onlineDiscount: labelled(field('online_discount'), 'ONLINE_DISCOUNT_LABEL'),
    collectionDiscount: labelled(field('collection_discount'), 'COLLECTION_DISCOUNT_LABEL'),
    coupon: labelled(field('coupon'), 'COUPON_LABEL'),
    carryBag: labelled(field('carry_bag'), 'CARRY_BAGS_LABEL'),
    total: createSelector([field('total'), () => LOCALIZATION_STRINGS.TOTAL], (total) =>
      labelledTotal(total),
    ),
    items: (state: RootState) => {
      // An empty list becomes undefined, so one check for presence is enough to hide the section.
      const lines = field('item')(state);
      return isArrayNonEmpty(lines) ? lines : undefined;
    },
  };
}

const ofReceipt = fieldOf(selectReceiptResponse);
const receiptBill = billOf(selectReceiptResponse);

// The receipt: the order

export const selectReceiptOrderType = ofReceipt('type');
export const selectOrderNo = ofReceipt('order_no');
export const selectOrderPlacedTime = ofReceipt('order_placed_on');
export const selectPayment = ofReceipt('payment');
export const selectStoreHost = ofReceipt('host');
export const selectRefundRequested = ofReceipt('refund_request');
export const selectRefundStatus = ofReceipt('refund_status');
export const selectReceiptOrderItems = receiptBill.items;
export const selectVariableCharges = ofReceipt('charges');

/** The box at an event, or the table. */
export const selectEventBoxNumber = ofReceipt('table_name');

/**
 * Follows the same rule as the items: no discounts and an empty list both read as undefined.
 */
export const selectCartDiscounts = (state: RootState) => {
  const discounts = ofReceipt('cart_discounts')(state);
  return isArrayNonEmpty(discounts) ? discounts : undefined;
};

/**
 * Gives the bare value instead of the row, as does the wallet selector below.
 */
export const selectTotalPaidByCard = (state: RootState) =>
  ofReceipt('total_paid_by_card')(state)?.value;
export const selectTotalPaidByWallet = (state: RootState) =>
  ofReceipt('total_paid_by_wallet')(state)?.value;

/**
 * Null, a missing comment and no receipt all become empty text, so callers need no check.
 */
export const selectOrderInstructions = (state: RootState): string =>
  ofReceipt('comments')(state) || '';

export const isOrderPlacedAsPreOrder = (state: RootState): boolean =>
  isPreOrderOrder(ofReceipt('pre_order_time')(state));

// The receipt: who ordered where

export const selectReceiptCustomer = ofReceipt('customer');

/**
 * A single shared object, because a new {} in each call would look like a change to every
 * subscriber.
 */
const NOBODY: OrderCustomer = {};

/**
 * Tells two cases apart: undefined means that no receipt is loaded, an empty record means that the
 * receipt names no customer.
 */
export const getCustomerDetails = (state: RootState): OrderCustomer | undefined =>
  selectReceiptResponse(state) ? (selectReceiptCustomer(state) ?? NOBODY) : undefined;

/**
 * Parts that are not valid text become undefined, so an address can be joined from those that
 * remain.
 */
const addressPart = (key: 'houseno' | 'flat' | 'postcode' | 'address1') => (state: RootState) => {
  const part = selectReceiptCustomer(state)?.[key];
  return isValidString(part) ? part : undefined;
};

export const selectReceiptHouseNo = addressPart('houseno');
export const selectReceiptFlatNo = addressPart('flat');
export const selectReceiptPostcode = addressPart('postcode');
export const selectReceiptAddress1 = addressPart('address1');

export const getKioskStoreName = (state: RootState) => ofReceipt('store')(state)?.name;
/**
 * Both kiosk selectors read the ordinary receipt field, since the reducer stores a kiosk receipt
 * there.
 */
export const getKioskStoreContactNo = (state: RootState) => ofReceipt('store')(state)?.contact_no;

// The receipt: its bill

export const selectReceiptSubTotal = receiptBill.subTotal;
export const selectReceiptDeliveryCharge = receiptBill.deliveryCharge;
export const selectReceiptServiceCharge = receiptBill.serviceCharge;
export const selectReceiptVAT = receiptBill.vat;
export const selectReceiptAdminFee = receiptBill.adminFee;
export const selectReceiptOnlineDiscount = receiptBill.onlineDiscount;
export const selectReceiptCollectionDiscount = receiptBill.collectionDiscount;
export const selectReceiptCouponSummary = receiptBill.coupon;
export const selectReceiptCarryBag = receiptBill.carryBag;
/**
 * Not part of billOf, because the two sources differ: the receipt uses relabelled for this row and
 * the linked order uses labelled.
 */
export const selectReceiptRedeemAmount = relabelled(ofReceipt('redeem_amount'), 'REEDEM_AMOUNT');
export const selectReceiptTotal = receiptBill.total;
export const selectReceiptPointsRemaining = relabelled(
  ofReceipt('points_remaining'),
  'POINTS_REMAINING',
);
export const selectReceiptPointsGain = relabelled(ofReceipt('points_gained'), 'POINTS_GAINED');

// An order that is paid by its link

const ofLink = fieldOf(selectPBLReceiptResponse);
/**
 * The same rules as for the receipt, free delivery included, applied to pblOrderResponse.
 */
const linkedBill = billOf(selectPBLReceiptResponse);

export const selectPBLReceiptOrderType = ofLink('type');
export const selectPBLPaymentType = ofLink('payment');
export const selectPBLOrderStatus = ofLink('status');
export const selectPBLOrderItems = linkedBill.items;
export const selectPBLSurcharge = ofLink('surcharge');
export const selectPBLVariableCharges = ofLink('charges');
/**
 * Falls back to empty text, so the symbol can be put before an amount even while no order is
 * loaded.
 */
export const selectPBLCurrencyFromBasket = (state: RootState): string =>
  ofLink('currency_symbol')(state) ?? '';
/**
 * The plain value of the total; the row with its label comes from selectPBLTotal in
 * OrderManagementSelectors.
 */
export const selectPBLTotalValue = (state: RootState) => ofLink('total')(state)?.value;

export const selectPBLBasketSubTotal = linkedBill.subTotal;
export const selectPBLDeliveryCharge = linkedBill.deliveryCharge;
export const selectPBLServiceCharge = linkedBill.serviceCharge;
export const selectPBLVAT = linkedBill.vat;
export const selectPBLAdminFee = linkedBill.adminFee;
export const selectPBLOnlineDiscount = linkedBill.onlineDiscount;
export const selectPBLCollectionDiscount = linkedBill.collectionDiscount;
export const selectPBLCouponSummary = linkedBill.coupon;
export const selectPBLCarryBag = linkedBill.carryBag;
export const selectPBLRedeemAmount = labelled(ofLink('redeem_amount'), 'REEDEM_AMOUNT');
export const selectPBLDriverTipValue = linkedBill.driverTip;
/**
 * The fee lies one level down, inside cart_charge, so it needs a selector of its own; without that
 * record the row is given undefined.
 */
export const selectPBLCardServiceFeeValue = labelled(
  (state) => ofLink('cart_charge')(state)?.card_service_fee,
  'SERVICE_FEE',
);
