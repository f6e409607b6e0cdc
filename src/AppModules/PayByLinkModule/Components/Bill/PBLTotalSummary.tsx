/*
 * Draws the price rows, the variable charges and the total of an order that is paid by link. The
 * link's selectors feed getPriceSummary, whose rows are reduced to what BillFrame needs; the
 * charges are added after them at render time. The total is drawn apart from the rows and carries
 * a paid mark once the link counts as settled by payment.
 */
import { createSelector, createStructuredSelector } from 'reselect';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { BillFrame } from '#/AppModules/BasketModule/Components/Bill/BillFrame';
import { TotalValueComponent } from '#/AppModules/BasketModule/Components/Bill/TotalValueComponent';
import { getPriceSummary } from '#/AppModules/BasketModule/Utils/priceSummary';
import { selectPBLTotal } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import * as Linked from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isGreaterThanFloatZero, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { settledAs } from '../../Utils/judgeLink';

const screenName = SCREEN_NAME.PBL_SCREEN;

/**
 * Memoised because the result is a new array on each computation, which useAppSelector would
 * otherwise take for a change after every action. The structured selector keeps the bill object
 * the same while its fields are the same; a plain object built in its place would defeat that. The
 * subtotal is an input of its own because the result function compares rows with it. That
 * comparison is by identity, so it holds just as long as getPriceSummary passes the subtotal row
 * through without copying it.
 */
const selectRows = createSelector(
  [
    Linked.selectPBLBasketSubTotal,
    createStructuredSelector({
      vat: Linked.selectPBLVAT,
      deliveryCharge: Linked.selectPBLDeliveryCharge,
      carryBag: Linked.selectPBLCarryBag,
      serviceCharge: Linked.selectPBLServiceCharge,
      adminFee: Linked.selectPBLAdminFee,
      surcharge: Linked.selectPBLSurcharge,
      onlineDiscount: Linked.selectPBLOnlineDiscount,
      collectionDiscount: Linked.selectPBLCollectionDiscount,
      couponSummary: Linked.selectPBLCouponSummary,
      redeemAmount: Linked.selectPBLRedeemAmount,
      driverTips: Linked.selectPBLDriverTipValue,
      card_service_fee: Linked.selectPBLCardServiceFeeValue,
      total: selectPBLTotal,
      selectedOrderType: selectOrderType,
      orderType: Linked.selectPBLReceiptOrderType,
    }),
  ],
  (subTotal, bill) =>
    getPriceSummary({ ...bill, subTotal }).map((row) => ({
      label: row.label,
      value: row.value,
      type: row.type,
      subTotal: row === subTotal,
      isDeliveryChargeZero: Boolean(row.isDeliveryCharge) && !isGreaterThanFloatZero(row.value),
    })),
);

/** The bill of a payment link's order. */
export function PBLTotalSummary() {
  const texts = useTexts();
  const rows = useAppSelector(selectRows);
  // Falls back through safeArray, since the length and the map below need an array.
  const charges = safeArray(useAppSelector(Linked.selectPBLVariableCharges));
  const total = useAppSelector(selectPBLTotal);
  // Selects a boolean, so a change of payment type or order status that leaves the verdict the
  // same draws nothing anew.
  const isPaid = useAppSelector(
    (state) =>
      settledAs(Linked.selectPBLPaymentType(state), Linked.selectPBLOrderStatus(state)) === 'paid',
  );
  // The heading appears for rows or charges alone; a total by itself doesn't bring it. Without a
  // total the frame gets the empty value in place of the component.
  return (
    <BillFrame
      screenName={screenName}
      hasHeading={rows.length > 0 || charges.length > 0}
      rows={[...rows, ...charges.map(({ label, value, type }) => ({ label, value, type }))]}
      total={
        total && (
          <TotalValueComponent
            screenName={screenName}
            label={total.label}
            value={total.value}
            vatIncludedText={total.taxIncluded}
            paidText={isPaid ? texts.PAID.toUpperCase() : undefined}
          />
        )
      }
    />
  );
}
