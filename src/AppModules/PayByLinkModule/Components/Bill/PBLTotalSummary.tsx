import { View } from 'react-native';
import { createSelector, createStructuredSelector } from 'reselect';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { VIEW_ID } from '#/AppModules/BasketModule/BasketViewIds';
import { TotalSummaryItemComponent } from '#/AppModules/BasketModule/Components/Bill/TotalSummaryItemComponent';
import { TotalValueComponent } from '#/AppModules/BasketModule/Components/Bill/TotalValueComponent';
import { useTotalSummaryStyle } from '#/AppModules/BasketModule/Styles/TotalSummaryStyle';
import { getPriceSummary } from '#/AppModules/BasketModule/Utils/priceSummary';
import { selectPBLTotal } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import * as Linked from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isGreaterThanFloatZero, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { settledAs } from '../../Utils/judgeLink';

const screenName = SCREEN_NAME.PBL_SCREEN;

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
      row,
      isSubTotal: row === subTotal,
      isFreeDelivery: Boolean(row.isDeliveryCharge) && !isGreaterThanFloatZero(row.value),
    })),
);

/** The bill of a payment link's order. */
export function PBLTotalSummary() {
  const styles = useTotalSummaryStyle();
  const texts = useTexts();
  const rows = useAppSelector(selectRows);
  const charges = safeArray(useAppSelector(Linked.selectPBLVariableCharges));
  const total = useAppSelector(selectPBLTotal);
  const isPaid = useAppSelector(
    (state) =>
      settledAs(Linked.selectPBLPaymentType(state), Linked.selectPBLOrderStatus(state)) === 'paid',
  );
  const hasRows = rows.length > 0 || charges.length > 0;
  return (
    <View style={styles.rootStyle}>
      {hasRows && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.HEADING}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {texts.BILL_DETAILS}
        </K3VText>
      )}
      <View style={[styles.billingWrapper, styles.flush]}>
        {hasRows && (
          <View style={styles.priceSummaryContainer}>
            {rows.map(({ row, isSubTotal, isFreeDelivery }, at) => (
              <TotalSummaryItemComponent
                key={at}
                screenName={screenName}
                label={row.label}
                value={row.value}
                type={row.type}
                subTotal={isSubTotal}
                isDeliveryChargeZero={isFreeDelivery}
              />
            ))}
            {charges.map(({ label, value, type }, at) => (
              <TotalSummaryItemComponent
                key={at}
                screenName={screenName}
                label={label}
                value={value}
                type={type}
              />
            ))}
            <View style={styles.marginHorizontalStyle} />
          </View>
        )}
        {total && (
          <TotalValueComponent
            screenName={screenName}
            label={total.label}
            value={total.value}
            vatIncludedText={total.taxIncluded}
            paidText={isPaid ? texts.PAID.toUpperCase() : undefined}
          />
        )}
      </View>
    </View>
  );
}
