import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { AUTH_TYPE } from './AuthActions';
import type { ConsentBoxes, ConsentChoice, ConsentRecord } from './AuthModels';

interface BulkConsent extends ConsentBoxes {
  readonly profileID: LooseNumber | undefined;
  readonly storeId: LooseNumber | null | undefined;
}

/** What is agreed to with an account, or on the agreement screen. */
export const updateBulkConsentAction = (
  gdprChecked: boolean | undefined,
  emailChecked: boolean,
  smsChecked: boolean,
  notificationChecked: boolean | undefined,
  profileID: BulkConsent['profileID'],
  storeId: BulkConsent['storeId'],
) => ({
  type: AUTH_TYPE.BULK_UPDATE_CONSENT,
  gdprChecked: gdprChecked ?? true,
  emailChecked,
  smsChecked,
  notificationChecked: notificationChecked ?? true,
  profileID,
  storeId,
  isFromSignUp: true,
});

/** `key` is the profile's field for the channel. */
type Channel = [
  customer_id: ConsentRecord['customer_id'],
  store_id: ConsentRecord['store_id'],
  policy_id: ConsentRecord['policy_id'],
  action: ConsentChoice,
  key: string,
];

export const updateEmailConsentAction = (
  ...[customer_id, store_id, policy_id, action, key]: Channel
) => ({
  type: AUTH_TYPE.UPDATE_EMAIL_CONSENT,
  customer_id,
  store_id,
  policy_id,
  action,
  key,
  user_click_email: action === 'OPT-IN' ? 'OPT-IN' : 'OPT-OUT',
});

export const updateSMSConsentAction = (
  ...[customer_id, store_id, policy_id, action, key]: Channel
) => ({
  type: AUTH_TYPE.UPDATE_SMS_CONSENT,
  customer_id,
  store_id,
  policy_id,
  action,
  key,
  user_click_sms: action === 'OPT-IN' ? 'OPT-IN' : 'OPT-OUT',
});

export const updateNotificationConsentAction = (
  ...[customer_id, store_id, policy_id, action, key]: Channel
) => ({
  type: AUTH_TYPE.UPDATE_NOTIFICATION_CONSENT,
  customer_id,
  store_id,
  policy_id,
  action,
  key,
});

export const updateConsentAction = (consent: ConsentRecord) => ({
  type: AUTH_TYPE.UPDATE_CONSENT,
  ...consent,
});

export const receiveOfferConsentAction = (
  customer_id: LooseNumber | undefined,
  store_id: LooseNumber | null | undefined,
  policy_id: readonly LooseNumber[],
  from: string,
) => ({
  type: AUTH_TYPE.RECEIVE_OFFER_UPDATE_CONSENT,
  customer_id,
  store_id,
  policy_id,
  action: 'OPT-IN' as const,
  from,
});

export const getConsumerPromotion = () => ({ type: AUTH_TYPE.CONSUMER_PROMOTION });
