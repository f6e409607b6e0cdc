import { all, call } from 'typed-redux-saga';
import { AddressSaga } from '#/AppModules/AddressModule/AddressSaga';
import { AuthSaga } from '#/AppModules/AuthModule/AuthSaga';
import { MenuSaga } from '#/AppModules/MenuModule/MenuSaga';
import { NotificationSaga } from '#/AppModules/NotificationModule/NotificationSaga';
import { pushNotificationSaga } from '#/AppModules/PushNotificationModule/PushNotificationSaga';
import { RouterSaga } from '#/AppModules/RouterModule/RouterSaga';
import { appSaga } from '#/AppModules/StartupModule/AppSaga';
import { Top10Saga } from '#/AppModules/Top10Module/Top10Saga';
import { UpsellingSaga } from '#/AppModules/UpsellingModule/UpsellingSaga';
import { YvLogsSaga } from '#/K3VBaseModule/Logs/YvLogsSaga';
import { ErrorModuleSaga } from '#/K3VBaseModule/Messages/ErrorModuleSaga';
import { StoreSaga } from '#/K3VBaseModule/Store/StoreSaga';
import { LandingSaga } from '#/YumviaApp/LandingPage/LandingSaga';
import { TakeawayListSaga } from '#/YumviaApp/TakeawayListModule/TakeawayListSaga';

/** One routine a feature; each new feature adds its own here. */
const ROUTINES = [
  pushNotificationSaga,
  appSaga,
  AuthSaga,
  AddressSaga,
  MenuSaga,
  UpsellingSaga,
  NotificationSaga,
  RouterSaga,
  LandingSaga,
  TakeawayListSaga,
  Top10Saga,
  YvLogsSaga,
  ErrorModuleSaga,
  StoreSaga,
];

/** Starts every feature's routine and waits for all: none ends by itself. */
export function* IndexSaga() {
  yield* all(ROUTINES.map((routine) => call(routine)));
}
