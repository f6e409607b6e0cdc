export { makeDeleteAllNotificationCall } from './Workers/makeDeleteAllNotificationCall';
export { makeDeleteNotificationCall } from './Workers/makeDeleteNotificationCall';
export { makeDeleteThirdPartyNotification } from './Workers/makeDeleteThirdPartyNotification';
export { makeGetMoeNotificationsCall } from './Workers/makeGetMoeNotificationsCall';
export { makeGetNotificationsCall } from './Workers/makeGetNotificationsCall';
