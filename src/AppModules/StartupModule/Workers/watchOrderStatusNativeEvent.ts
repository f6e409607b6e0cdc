/*
 * Turns the order status events of the device into actions, provided that the feature gate, the
 * platform version and the app's flavour allow it. Events run from `followOrderStatus` through a
 * channel to `passOn`, a forked task whose handle is put into the state.
 */
import { type EventChannel, eventChannel } from 'redux-saga';
import { call, fork, take } from 'typed-redux-saga';
import {
  orderStatusEventOccuredAction,
  setOrderStatusListenerAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import { followOrderStatus } from '#/platform/device/orderStatusEvents';

/** The first system that shows live activities. */
const FIRST_VERSION = 16.1;

const createOrderStatusEventChannel = () => eventChannel<string | number>(followOrderStatus);

function* passOn(orders: EventChannel<string | number>) {
  while (true) {
    const payload = yield* take(orders);
    yield* put(orderStatusEventOccuredAction(payload));
  }
}

/** Never ends once it listens, so that there is one listener at most. */
export function* watchOrderStatusNativeEvent() {
  const isOn = yield* select(
    ({ appState }) =>
      appState.countryBaseFeatureGateResponse?.liveBackgroundTracking?.enable === true,
  );
  // `parseFloat` stops at a second dot: "16.1.2" gives 16.1 and passes, "16.0.3" gives 16 and
  // doesn't. An unreadable version gives NaN, which fails the comparison.
  const isSupported = isIOS() && Number.parseFloat(device.osVersion) >= FIRST_VERSION;
  if (!isOn || !isSupported || !isYumviaApp()) return;
  // The fork doesn't block, so its handle can be stored while `passOn` waits for events.
  const listenerTask = yield* fork(passOn, yield* call(createOrderStatusEventChannel));
  yield* put(setOrderStatusListenerAction(listenerTask));
}
