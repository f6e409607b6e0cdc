import { type EventChannel, eventChannel } from 'redux-saga';
import { call, fork, take } from 'typed-redux-saga';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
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
    yield* put({ type: TYPES_CONFIG.ORDER_STATUS_EVENT_OCCURED, payload });
  }
}

/** Never ends once it listens, so that there is one listener at most. */
export default function* watchOrderStatusNativeEvent() {
  const isOn = yield* select(
    ({ appState }) =>
      appState.countryBaseFeatureGateResponse?.liveBackgroundTracking?.enable === true,
  );
  const isSupported = isIOS() && Number.parseFloat(device.osVersion) >= FIRST_VERSION;
  if (!isOn || !isSupported || !isYumviaApp()) return;
  const listenerTask = yield* fork(passOn, yield* call(createOrderStatusEventChannel));
  yield* put({ type: TYPES_CONFIG.SET_ORDER_STATUS_LISTENER, listenerTask });
}
