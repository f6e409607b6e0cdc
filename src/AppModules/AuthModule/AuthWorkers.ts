export { inValidatedAccessToken } from './Workers/inValidatedAccessToken';
export { makeUpdateNotificationConsentCall } from './Workers/makeUpdateNotificationConsentCall';
