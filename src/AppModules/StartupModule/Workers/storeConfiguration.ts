/*
 * Fetches a takeaway's configuration, either the app's own or that of a given store id, adapts it
 * to a selected event order and puts it into the state. Both fetching workers check the answer
 * with `usableRecord` and hand it to `storeConfiguration`, which does the adapting and the
 * dispatch. In the customer app the first worker then finishes the launch, whose steps read the
 * configuration that was just stored. Failures are caught in the two fetching workers and reported
 * there.
 */
import type { RootState } from '#/App/rootReducer';
import { setOrderTypeChoiceAction } from '#/AppModules/AddressModule/AddressActions';
import { selectSelectedDataToModify } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { processStoreConfigResponse } from '#/AppModules/EventOrderModule/Utils/processStoreConfigResponse';
import { selectIsMenuDue } from '#/AppModules/MenuModule/Utils/menuVersion';
import { deviceRegistrationAction } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import {
  setAppLaunchAPIAction,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { AppConstants } from '#/K3VBaseModule/Constants/AppConstants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isInAppBrowser } from '#/K3VBaseModule/Utils/WebPage';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { appBase } from '../AppNetwork';

const { COMPLETED, FAILED } = AppConstants.AppInitializationStatus;

/** A takeaway's own site takes no other takeaway's configuration. */
export const isForThisSite = ({ host }: StoreConfiguration): boolean =>
  !isCustomerApp() || !isWeb() || host?.replace(/^www\./, '') === getWebHost();

/** The configuration as it holds now: an event order changes parts of it. */
export function* withEventChanges(fetched: StoreConfiguration) {
  // Flow and changes are read at the moment of the call, so the same fetched record can give
  // another payload once the event order has changed.
  const isEvent = yield* select(selectSelectedEventOrderFlow);
  const changes = yield* select(selectSelectedDataToModify);
  return processStoreConfigResponse(fetched, changes, isEvent);
}

/** Keeps a configuration as it holds now. */
export function* storeConfiguration(fetched: StoreConfiguration) {
  const payload = yield* withEventChanges(fetched);
  // The payload with the event changes is what the state gets; the workers below go on with the
  // record as it came.
  yield* put(storeConfigResponseAction(payload));
  return payload;
}

function* registerDevice() {
  const push = yield* select((state) => state.pushNotificationState);
  // A registration response in the state ends this early, so a device that is already registered
  // isn't registered again. Without a token there is nothing to send.
  if (push.fcmDeviceRegistrationResponse || !push.deviceToken || isInAppBrowser()) return;
  yield* put(deviceRegistrationAction(push.deviceToken));
}

const selectOrderTypeChoice = (state: RootState) => {
  // An explicitly selected address wins over the delivery address. Because of `??`, only null or
  // undefined falls through, and null is left when neither has an id.
  const { addressState, appState, basketState } = state;
  const { storeID } = basketState;
  return {
    selectedOrderType: selectOrderType(state),
    isBasketChanged: isSameId(storeID, appState.storeConfigResponse?.id),
    selectedPostcode: null,
    selectedAddressId: addressState.selectedAddressId ?? addressState.deliveryAddress?.id ?? null,
  };
};

/** The one takeaway of the customer app is known: everything that waits for it goes on. */
function* completeLaunch(store: StoreConfiguration) {
  yield* besideLate(() => import('./logStoreConfigResponse'), 'logStoreConfigResponse');
  yield* registerDevice();
  yield* put(setAppLaunchAPIAction(COMPLETED));
  // The inner select runs before this put but after COMPLETED has gone out, so the choice is built
  // from the state as it stands then.
  yield* put(setOrderTypeChoiceAction(yield* select(selectOrderTypeChoice)));
  if (yield* select(selectIsMenuDue, store))
    yield* put(takeawayListClickAction(store, false, '', false));
}

export function* makeStoreConfigCall() {
  try {
    const store = usableRecord(yield* askForAnyone(appBase.makeStoreConfigCall));
    // An unusable answer and one for another host end alike: the throw goes to the catch below
    // before anything has been put.
    if (!store || !isForThisSite(store)) throw unreadableAnswer();
    // This has to precede `completeLaunch`, whose order type choice reads `storeConfigResponse`
    // from the state.
    yield* storeConfiguration(store);
    if (isCustomerApp()) yield* completeLaunch(store);
  } catch (failure) {
    reportUnexpected(failure);
    if (isCustomerApp()) yield* put(setAppLaunchAPIAction(FAILED));
  }
}

/** Gives the configuration as it came, or nothing. */
export function* makeStoreConfigCallWithStoreID({
  storeId,
}: {
  readonly storeId?: LooseNumber | null;
}) {
  try {
    const answer = yield* askForAnyone(appBase.makeStoreConfigCallWithStoreID, { store: storeId });
    const store = usableRecord(answer);
    // Without a usable record the state keeps the configuration it had. Unlike the call above,
    // this one doesn't compare the host.
    if (store) yield* storeConfiguration(store);
    return store;
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}
