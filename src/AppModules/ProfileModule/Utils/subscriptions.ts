import { ProfileConstants } from '../ProfileConstants';
import type { UserProfile } from '../ProfileModels';

const { NOTIFICATION_POLICY_KEY, EMAIL_POLICY_KEY, SMS_POLICY_KEY, TOGGLE_SUBSCRIPTION_YES } =
  ProfileConstants;

const isSubscribedBy =
  (field: typeof NOTIFICATION_POLICY_KEY | typeof EMAIL_POLICY_KEY | typeof SMS_POLICY_KEY) =>
  (profile: UserProfile | null | undefined): boolean =>
    profile?.[field] === TOGGLE_SUBSCRIPTION_YES;

export const fetchNotificationSubscriptionStatus = isSubscribedBy(NOTIFICATION_POLICY_KEY);
export const fetchEmailSubscriptionStatus = isSubscribedBy(EMAIL_POLICY_KEY);
export const fetchSMSSubscriptionStatus = isSubscribedBy(SMS_POLICY_KEY);
