/*
 * Joins the sagas of the features into one root saga. IndexSaga turns the list into call effects
 * and gives them to all, which starts them in list order, each running up to its first wait before
 * the next begins. They share one fate: an error that one of them doesn't catch ends the whole
 * group. A saga missing from the list is not started here, and one listed twice would handle its
 * actions twice.
 */
import { all, call } from 'typed-redux-saga';
import { AddressSaga } from '#/AppModules/AddressModule/AddressSaga';
import { AppFeedbackSaga } from '#/AppModules/AppFeedbackModule/AppFeedbackSaga';
import { AuthSaga } from '#/AppModules/AuthModule/AuthSaga';
import { BasketSaga } from '#/AppModules/BasketModule/BasketSaga';
import { BrandHomeSaga } from '#/AppModules/BrandModule/BrandSaga';
import { DineInSaga } from '#/AppModules/DineInModule/DineInSaga';
import { EventOrderSaga } from '#/AppModules/EventOrderModule/EventOrderSaga';
import { GiftCardSaga } from '#/AppModules/GiftCardModule/GiftCardSaga';
import { HomeSaga } from '#/AppModules/HomeModule/HomeSaga';
import { MenuSaga } from '#/AppModules/MenuModule/MenuSaga';
import { NotificationSaga } from '#/AppModules/NotificationModule/NotificationSaga';
import { OrderManagementSaga } from '#/AppModules/OrderManagementModule/OrderManagementSaga';
import { PartnerLoginSaga } from '#/AppModules/PartnerLoginModule/PartnerLoginSaga';
import { preorderSaga } from '#/AppModules/PreorderModule/PreorderSaga';
import { ProfileSaga } from '#/AppModules/ProfileModule/ProfileSaga';
import { pushNotificationSaga } from '#/AppModules/PushNotificationModule/PushNotificationSaga';
import { QuickCheckoutSaga } from '#/AppModules/QuickCheckoutModule/QuickCheckoutSaga';
import { ReCaptchaSaga } from '#/AppModules/ReCaptchaModule/ReCaptchaSaga';
import { ReviewSaga } from '#/AppModules/ReviewModule/ReviewSaga';
import { RouterSaga } from '#/AppModules/RouterModule/RouterSaga';
import { SavedCardsSaga } from '#/AppModules/SavedCardsModule/SavedCardsSaga';
import { appSaga } from '#/AppModules/StartupModule/AppSaga';
import { TableReservationSaga } from '#/AppModules/TableReservationModule/TableReservationSaga';
import { TakeawayDetailsSaga } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsSaga';
import { Top10Saga } from '#/AppModules/Top10Module/Top10Saga';
import { TotalSavingsSaga } from '#/AppModules/TotalSavingsModule/TotalSavingsSaga';
import { UpsellingSaga } from '#/AppModules/UpsellingModule/UpsellingSaga';
import { VerifiedUserSaga } from '#/AppModules/VerifiedUserModule/VerifiedUserSaga';
import { WalletSaga } from '#/AppModules/WalletModule/WalletSaga';
import { YvLogsSaga } from '#/K3VBaseModule/Logs/YvLogsSaga';
import { ErrorModuleSaga } from '#/K3VBaseModule/Messages/ErrorModuleSaga';
import { StoreSaga } from '#/K3VBaseModule/Store/StoreSaga';
import { YumviaHomeSaga } from '#/YumviaApp/HomeModule/YumviaHomeSaga';
import { LandingSaga } from '#/YumviaApp/LandingPage/LandingSaga';
import { TakeawayListSaga } from '#/YumviaApp/TakeawayListModule/TakeawayListSaga';

/** One routine a feature; each new feature adds its own here. */
const ROUTINES = [
  pushNotificationSaga,
  appSaga,
  AuthSaga,
  ProfileSaga,
  AddressSaga,
  SavedCardsSaga,
  NotificationSaga,
  TableReservationSaga,
  ReviewSaga,
  MenuSaga,
  BasketSaga,
  OrderManagementSaga,
  HomeSaga,
  RouterSaga,
  TakeawayDetailsSaga,
  TotalSavingsSaga,
  TakeawayListSaga,
  QuickCheckoutSaga,
  YumviaHomeSaga,
  WalletSaga,
  LandingSaga,
  YvLogsSaga,
  AppFeedbackSaga,
  EventOrderSaga,
  ReCaptchaSaga,
  GiftCardSaga,
  preorderSaga,
  ErrorModuleSaga,
  BrandHomeSaga,
  Top10Saga,
  UpsellingSaga,
  PartnerLoginSaga,
  VerifiedUserSaga,
  DineInSaga,
  StoreSaga,
];

/** Starts every feature's routine and waits for all: none ends by itself. */
export function* IndexSaga() {
  // A saga that only sets up takeEvery doesn't return after its last line, because it waits for
  // the watchers forked from it, so its call stays open. When a call throws, all cancels the other
  // calls and passes the error up to whoever runs IndexSaga. For example, an uncaught error in a
  // worker of BasketSaga also stops MenuSaga. A task started with spawn is detached, and its error
  // doesn't come this way. createAppStore.test.ts checks both cases: the sagas start anew after
  // the first and run on after the second.
  yield* all(ROUTINES.map((routine) => call(routine)));
}
