import { withLineTotals } from '#/AppModules/BasketModule/Utils/basketAmounts';
import { extractBasketCommands } from '#/AppModules/BasketModule/Utils/instructions';
import type { OrderReceipt } from '../OrderManagementModels';

/** An order with what each line costs, and with the customer's own instructions only. */
export const manipulateReceiptResponse = (order: OrderReceipt): OrderReceipt =>
  extractBasketCommands(
    order.item?.length ? { ...order, item: withLineTotals(order.item) } : order,
  );
