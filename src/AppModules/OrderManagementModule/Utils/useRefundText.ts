import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectWalletToCardFlag } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHasUserLoggedIn,
  selectInitialConfigWeb,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { boolValue, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isAskRefundDestination } from '#/K3VBaseModule/Utils/Payments';
import type { OrderRecord } from '../OrderManagementModels';
import { selectReceiptResponse } from '../OrderManagementSelectors';
import type { RefundOption } from '../RefundModels';
import { isCashOrder } from './helpRules';
import { getRefundDestinationMessage, movableToCard } from './refundTexts';

export const selectRefundOption = (state: RootState): RefundOption | Missing =>
  state.orderManagementState.refundOptions?.data?.[0];

/** Whether the customer is still to say where the money of the cancelled order goes. */
export const selectIsRefundUndecided = (state: RootState): boolean =>
  !selectWalletToCardFlag(state) &&
  isAskRefundDestination(selectInitialConfigWeb(state)) &&
  boolValue(selectRefundOption(state)?.ask_for_refund_destination);

interface RefundText {
  readonly message: string;
  /** The message ends before the words that lead to the wallet's way to the card. */
  readonly canMove: boolean;
}

/**
 * Where the money of a cancelled order goes. Empty until that is decided, and until its receipt
 * tells what was paid.
 */
export function useRefundText(
  order: OrderRecord,
  currencySymbol: string,
  isFromViewOrder = false,
): RefundText {
  useTexts();
  const receipt = useAppSelector(selectReceiptResponse);
  const refundOptions = useAppSelector((state) => state.orderManagementState.refundOptions);
  const isUndecided = useAppSelector(selectIsRefundUndecided);
  const isWalletToCardRefundEnabled = useAppSelector(selectWalletToCardFlag);
  const isUserLoggedIn = useAppSelector(selectHasUserLoggedIn);
  if (isUndecided || !isSameId(receipt?.id, order.id)) return { message: '', canMove: false };
  const refund = {
    refundOptions,
    isWalletToCardRefundEnabled,
    currencySymbol,
    isFromViewOrder,
    giftCardAmount: receipt?.gift_card?.value,
    isUserLoggedIn,
    isCashOrder: isCashOrder(order),
    totalAmount: receipt?.total?.value,
    totalPaidByWallet: order.total_paid_by_wallet,
  };
  const message = getRefundDestinationMessage(refund);
  return { message, canMove: message !== '' && movableToCard(refund) !== 'nothing' };
}
