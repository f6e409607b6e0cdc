import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { lookOf } from './waysToPay';

/** The text above a way to pay; of the saved cards only the first has one. */
export const getPaymentTitle = (type: Text, cardIndex: number | null = null) =>
  type === PAYMENT_TYPE.CARD_FROM_LIST && cardIndex !== 0 ? undefined : lookOf(type).heading;
