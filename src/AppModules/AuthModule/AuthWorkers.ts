export { makeAuthLoginLinkCall } from './Link/Workers/makeAuthLoginLinkCall';
export { makeSentLoginLinkCall } from './Link/Workers/makeSentLoginLinkCall';
export { makeVerifyLoginLinkCall } from './Link/Workers/makeVerifyLoginLinkCall';
export { guestCheckoutCall } from './Workers/AfterSignIn/guestCheckoutCall';
export {
  makeUpdateConsentCall,
  makeUpdateEmailConsentCall,
  makeUpdateSMSConsentCall,
} from './Workers/channelConsents';
export { inValidatedAccessToken } from './Workers/inValidatedAccessToken';
export { makeBulkUpdateConsentApiCall } from './Workers/makeBulkUpdateConsentApiCall';
export { makeBulkUpdateConsentCall } from './Workers/makeBulkUpdateConsentCall';
export { makeGetConsumerPromotionCall } from './Workers/makeGetConsumerPromotionCall';
export { makeGetEmailLookUpCall } from './Workers/makeGetEmailLookUpCall';
export { makePostLoginCall } from './Workers/makePostLoginCall';
export { makePostRegisterCall } from './Workers/makePostRegisterCall';
export { makePostSocialLoginCall } from './Workers/makePostSocialLoginCall';
export { makeUpdateNotificationConsentCall } from './Workers/makeUpdateNotificationConsentCall';
export { makePostForgotPasswordCall, makePostUpdatePasswordCall } from './Workers/passwords';
