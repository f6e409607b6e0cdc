import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';

/** The text above a way to pay; of the saved cards only the first has one. */
export function getPaymentTitle(type: Text, cardIndex: number | null = null) {
  switch (type) {
    case PAYMENT_TYPE.WALLET:
      return 'YUMVIAWALLET';
    case PAYMENT_TYPE.CARD_FROM_LIST:
      return cardIndex === 0 ? 'CARDS' : undefined;
    case PAYMENT_TYPE.GOOGLE_PAY:
    case PAYMENT_TYPE.APPLE_PAY:
      return 'EASY_PAY_OPTIONS';
    default:
      return undefined;
  }
}
