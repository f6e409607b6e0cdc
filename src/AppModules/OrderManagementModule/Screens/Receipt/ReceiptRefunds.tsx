import { View } from 'react-native';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { RefundRequested } from '../../Components/Refunds/RefundRequested';
import { RefundStatus } from '../../Components/Refunds/RefundStatus';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { type ReceiptRoute, selectReceiptOf } from './receiptRoute';

const screenName = SCREEN_NAME.VIEW_ORDER;

/** What was asked back for missing items, and what came of it. */
export function ReceiptRefunds({ route }: { readonly route: ReceiptRoute }) {
  const receipt = useAppSelector((state) => selectReceiptOf(state, route));
  const isQuickOrder = useAppSelector(selectDineInQuickOrder);
  if (!isArrayNonEmpty(receipt?.refund_request) || isQuickOrder) return null;
  return (
    <View style={{ width: '100%', maxWidth: 640, alignSelf: 'center' }}>
      <RefundRequested screenName={screenName} currency={receipt?.currency_symbol ?? ''} />
      {isValidString(receipt?.refund_status?.data?.message) && (
        <RefundStatus screenName={screenName} />
      )}
    </View>
  );
}
