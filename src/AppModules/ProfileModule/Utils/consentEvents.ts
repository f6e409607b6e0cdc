import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { setUserSMSSubscription } from '#/K3VBaseModule/Analytics/UserAttributes';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';

const choice = (isOn: boolean) => (isOn ? 'OPT-IN' : 'OPT-OUT');

/** Logs where the two switches stand after a change. */
export const logAutoOptInOut = (screenName: string, sms: boolean, email: boolean): void =>
  logEvent(screenName, ANALYTICS_EVENTS.AUTO_OTP_IN_OUT, {
    sms: choice(sms),
    email: choice(email),
  });

export const logSMSOptSegment = (isOn: boolean): void => setUserSMSSubscription(isOn);

/** Names the takeaway in a text about its offers. */
export const unsubcribeNameReplace = (text: Text, storeName: string): string | undefined =>
  text?.replace('<storename>', () => storeName);
