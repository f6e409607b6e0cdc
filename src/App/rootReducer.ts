import type { StateFromReducersMapObject } from 'redux';
import { addressReducer } from '#/AppModules/AddressModule/AddressReducer';
import { appFeedbackReducer } from '#/AppModules/AppFeedbackModule/AppFeedbackReducer';
import { authReducer } from '#/AppModules/AuthModule/AuthReducer';
import { basketReducer } from '#/AppModules/BasketModule/BasketReducer';
import { waitingBasketReducer } from '#/AppModules/BasketModule/Waiting/waitingBasketReducer';
import { brandHomeReducer } from '#/AppModules/BrandModule/BrandReducer';
import { dineInReducer } from '#/AppModules/DineInModule/DineInReducer';
import { eventOrderReducer } from '#/AppModules/EventOrderModule/EventOrderReducer';
import { giftCardReducer } from '#/AppModules/GiftCardModule/GiftCardReducer';
import { homeReducer } from '#/AppModules/HomeModule/HomeReducer';
import { menuReducer } from '#/AppModules/MenuModule/MenuReducer';
import { notificationReducer } from '#/AppModules/NotificationModule/NotificationReducer';
import { offlineNoticeReducer } from '#/AppModules/OfflineNoticeModule/OfflineNoticeReducer';
import { orderManagementReducer } from '#/AppModules/OrderManagementModule/OrderManagementReducer';
import { partnerReducer } from '#/AppModules/PartnerLoginModule/PartnerLoginReducer';
import { preorderReducer } from '#/AppModules/PreorderModule/PreorderReducer';
import { profileReducer } from '#/AppModules/ProfileModule/ProfileReducer';
import { pushNotificationReducer } from '#/AppModules/PushNotificationModule/PushNotificationReducer';
import { reCaptchaReducer } from '#/AppModules/ReCaptchaModule/ReCaptchaReducer';
import { reviewReducer } from '#/AppModules/ReviewModule/ReviewReducer';
import { savedCardsReducer } from '#/AppModules/SavedCardsModule/SavedCardsReducer';
import { tableReservationReducer } from '#/AppModules/TableReservationModule/TableReservationReducer';
import { takeawayDetailsReducer } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsReducer';
import { top10Reducer } from '#/AppModules/Top10Module/Top10Reducer';
import { totalSavingsReducer } from '#/AppModules/TotalSavingsModule/TotalSavingsReducer';
import { updateReducer } from '#/AppModules/UpdateModule/UpdateReducer';
import { upsellingReducer } from '#/AppModules/UpsellingModule/UpsellingReducer';
import { verifiedUserReducer } from '#/AppModules/VerifiedUserModule/VerifiedUserReducer';
import { walletReducer } from '#/AppModules/WalletModule/WalletReducer';
import { appConfiguratorReducer } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { appReducer } from '#/K3VBaseModule/AppState/AppReducer';
import { envConfigReducer } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import { sessionReducer } from '#/K3VBaseModule/Session/SessionReducer';
import { uiStateReducer } from '#/K3VBaseModule/UIState/UIStateReducer';
import { yumviaHomeReducer } from '#/YumviaApp/HomeModule/YumviaHomeReducer';
import { landingReducer } from '#/YumviaApp/LandingPage/LandingReducer';
import { takeawayListReducer } from '#/YumviaApp/TakeawayListModule/TakeawayListReducer';

/** Every slice, each built and changed by the reducer of one feature. */
export const sliceReducers = {
  offlineNoticeManagerState: offlineNoticeReducer,
  pushNotificationState: pushNotificationReducer,
  appState: appReducer,
  authState: authReducer,
  menuState: menuReducer,
  profileState: profileReducer,
  addressState: addressReducer,
  savedCardsState: savedCardsReducer,
  notificationState: notificationReducer,
  tableReservationState: tableReservationReducer,
  reviewState: reviewReducer,
  basketState: basketReducer,
  orderManagementState: orderManagementReducer,
  homeState: homeReducer,
  takeawayDetailsState: takeawayDetailsReducer,
  totalSavingsState: totalSavingsReducer,
  userSessionState: sessionReducer,
  takeawayListReducer,
  yumviaHomeState: yumviaHomeReducer,
  walletState: walletReducer,
  updateState: updateReducer,
  landingState: landingReducer,
  envConfigState: envConfigReducer,
  appConfiguratorState: appConfiguratorReducer,
  uiState: uiStateReducer,
  eventOrderState: eventOrderReducer,
  appFeedbackState: appFeedbackReducer,
  dineInState: dineInReducer,
  reCaptchaState: reCaptchaReducer,
  giftCardstate: giftCardReducer,
  preorderState: preorderReducer,
  brandHomeState: brandHomeReducer,
  top10State: top10Reducer,
  upsellingState: upsellingReducer,
  partnerState: partnerReducer,
  verifiedUserState: verifiedUserReducer,
  waitingBasketState: waitingBasketReducer,
};

export type RootState = StateFromReducersMapObject<typeof sliceReducers>;
