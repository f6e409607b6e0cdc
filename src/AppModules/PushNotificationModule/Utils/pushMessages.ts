import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { boolValue, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { buildKeys } from '#/platform/build/buildKeys';
import type { PushData, PushMessage } from '#/platform/services/push/types';

const firstText = (...texts: readonly (string | Missing)[]): string =>
  texts.find(isValidString) ?? '';

/** Such a push belongs to the marketing service, which knows who has opted out. */
export const isBrazeNotification = ({ data }: PushMessage): boolean =>
  data?.push_from === 'moengage';

export const isShowPromotionNotification = (profile: UserProfile | Missing): boolean =>
  isValidString(profile?.is_subscribed_notification) &&
  boolValue(profile.is_subscribed_notification);

export const isAboutSubstitution = (data: PushData): boolean =>
  data.message?.includes('substituted') === true;

/** What is shown of a push that arrives while the app is in front. */
export const parseDataFromRemoteMessage = ({ id, notification, data = {} }: PushMessage) => ({
  id,
  title: firstText(notification?.title),
  message: firstText(notification?.body),
  data,
});

/** What is shown of one without data that arrives while the app is away; it always says something. */
export const parseNotificationResponse = ({ notification }: PushMessage) => ({
  title: firstText(notification?.title, LOCALIZATION_STRINGS.DEFAULT_NOTIFICATION_BODY_MESSAGE),
  message: firstText(notification?.body, buildKeys.APP_NAME),
});
