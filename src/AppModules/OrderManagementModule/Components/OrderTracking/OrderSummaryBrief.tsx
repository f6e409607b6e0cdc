import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero, isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_TYPE } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { getPaymentTypeBasedTotalPaidBy } from '../../Utils/paymentTexts';
import { useOrderCurrency } from '../../Utils/useOrderCurrency';

interface OrderSummaryBriefProps {
  readonly orderDetails: OrderRecord;
  readonly screenName?: string;
}

/** An order's number, how it was paid and its total. */
export function OrderSummaryBrief({ orderDetails, screenName }: OrderSummaryBriefProps) {
  const texts = useTexts();
  const styles = useStyles();
  const shared = useOrderStatusStyles();
  const symbol = useOrderCurrency(orderDetails);
  const { id, order_no, sending, total, payment } = orderDetails;
  const isCollection = sending === ORDER_TYPE.COLLECTION;
  const shownNumber = isCollection ? order_no : id;
  const { total_paid_by_card: byCard, total_paid_by_wallet: byWallet } = orderDetails;

  const handleCopyOrderID = () => {
    if (isValidString(shownNumber)) copyToClipboard(safeStringValue(shownNumber));
  };

  return (
    <View style={styles.row}>
      <K3VTouchableOpacity
        screenName={screenName}
        id={`${VIEW_ID.ORDER_ID}_${shownNumber}`}
        onPress={handleCopyOrderID}
        onLongPress={handleCopyOrderID}
      >
        <K3VText
          screenName={screenName}
          id={VIEW_ID.ORDER_ID_TEXT}
          style={shared.orderIdLabelStyle}
        >
          {isCollection ? texts.ORDER_NO : texts.ORDER_ID}
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.ORDER_ID}_${shownNumber}`}
            style={shared.orderIdStyle}
          >
            {` ${shownNumber ?? ''}`}
          </K3VText>
        </K3VText>
      </K3VTouchableOpacity>
      {!isPriceZero(total) && (
        <View style={shared.totalText}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.PAYMENT_TYPE_TEXT}
            style={shared.paymentTypeSpacing}
          >
            {getPaymentTypeBasedTotalPaidBy(byCard, byWallet, payment, symbol, false, texts)}
          </K3VText>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.TOTAL_AMOUNT_TEXT}
            style={shared.totalAmtText}
          >
            {` ${symbol}${getRoundedAmount(total)}`}
          </K3VText>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 16,
  },
}));
