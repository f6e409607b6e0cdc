/*
 * Puts a receipt together from top to bottom: greeting, notice, head and pre-order tag, then the
 * ordered items, then the footer. The lines and the head read the receipt from the store
 * themselves, and the `order` passed in only adds to it for the notice, the event flag and the
 * tag. The currency is read once here and handed down, so the notice and the footer share it.
 */
import { View } from 'react-native';
import { CartItem } from '#/AppModules/BasketModule/Components/Line/CartItem';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { selectReceiptOrderItems } from '../../OrderReceiptSelectors';
import { ExpandCollapseHeader } from './ExpandCollapseHeader';
import { OrderPlaced } from './OrderPlaced';
import { PreOrderTag } from './PreOrderTag';
import { ReceiptFooter } from './ReceiptFooter';
import { ReceiptNotice } from './ReceiptNotices';

function Lines() {
  const { smoothDark } = useColors();
  // Without items the optional call gives undefined and nothing is drawn. The divider goes before
  // each line except the first, so three lines get two dividers and none trails at the end. A line
  // without an id uses its position as the key.
  return useAppSelector(selectReceiptOrderItems)?.map((line, at) => (
    <View key={line.id ?? at}>
      {at > 0 && <K3VDivider color={smoothDark} />}
      <CartItem viewMode data={line} />
    </View>
  ));
}

interface ReceiptProps {
  /** The order as the opener knew it. */
  readonly order: OrderRecord | undefined;
  /** The receipt was opened by its own link. */
  readonly isReceiptView: boolean;
}

/** The receipt in the state, from its head to its last line. */
export function Receipt({ order, isReceiptView }: ReceiptProps) {
  // Falls back to an empty text while there is no receipt or symbol, because the children take a
  // plain string.
  const currency = useAppSelector((state) => selectReceiptResponse(state)?.currency_symbol ?? '');
  const isCancelled = useAppSelector(
    (state) => selectReceiptResponse(state)?.status === ORDER_STATUS.CANCEL_ORDER,
  );
  // Does not look at the receipt: the greeting shows whenever this selector gives true. A
  // cancelled order keeps the greeting's place but gets the other text.
  const isJustPlaced = useAppSelector(selectDineInQuickOrder);
  return (
    <>
      <View style={{ rowGap: 12, marginBottom: 8 }}>
        {isJustPlaced && <OrderPlaced isCancelled={isCancelled} />}
        <ReceiptNotice order={order} currency={currency} />
        <ExpandCollapseHeader
          isEventOrder={boolValue(order?.isEventOrder)}
          isFromReceipt={isReceiptView}
        />
        <PreOrderTag order={order} />
      </View>
      <Lines />
      <ReceiptFooter currency={currency} isReceiptView={isReceiptView} />
    </>
  );
}
