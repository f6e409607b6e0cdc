import { YV_LOGS_TYPE } from './LogConstants';

export const newCardPaymentLogAction = (graphqlQuery?: object) => ({
  type: YV_LOGS_TYPE.NEW_CARD_PAYMENT_LOG,
  graphqlQuery,
});
