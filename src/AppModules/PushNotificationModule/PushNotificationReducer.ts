/*
 * Keeps the push token of this device, how its registration went and the messages of the marketing
 * inbox. A token comes first, then a success or a failure settles its registration, and the
 * selector reads these fields together as loading, success, failure or empty.
 */
import type { AppAction } from '#/App/allActions';
import type { InboxNotification } from '#/AppModules/NotificationModule/NotificationModels';
import { PUSH_NOTIFICATION_TYPE } from './PushNotificationActions';

export interface PushNotificationState {
  /**
   * Null until a token comes. No case here clears it on sign-out, when it is needed once more to
   * register the device without a customer.
   */
  readonly deviceToken: string | null;
  /** False once this launch expects no token any more. */
  readonly isAwaitingToken: boolean;
  /** Present once the service has accepted a registration of this device. */
  readonly fcmDeviceRegistrationResponse: string | null;
  /**
   * True makes `registerAgain` repeat the registration when the connection returns; null means
   * that no failure stands.
   */
  readonly deviceRegistrationError: boolean | null;
  /** Messages of the marketing inbox, the newest first. */
  readonly brazeNotificationList: readonly InboxNotification[];
}

const initialState: PushNotificationState = {
  deviceToken: null,
  isAwaitingToken: true,
  fcmDeviceRegistrationResponse: null,
  deviceRegistrationError: null,
  brazeNotificationList: [],
};

export function pushNotificationReducer(
  state = initialState,
  action: AppAction,
): PushNotificationState {
  switch (action.type) {
    // Changes the token only. An earlier error stays until it is reset, which is why `startPushes`
    // resets it first.
    case PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION:
    case PUSH_NOTIFICATION_TYPE.SET_WEB_DEVICE_TOKEN:
      return { ...state, deviceToken: action.token };
    // Also arrives when a token is there already, because the saga sends it after its delay in
    // either case. The token is left alone, so nothing changes for such a device.
    case PUSH_NOTIFICATION_TYPE.NO_DEVICE_TOKEN:
      return { ...state, isAwaitingToken: false };
    case PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_SUCCESS:
      return {
        ...state,
        fcmDeviceRegistrationResponse: action.payload,
        deviceRegistrationError: null,
      };
    case PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_FAILURE:
      return { ...state, deviceRegistrationError: action.payload };
    case PUSH_NOTIFICATION_TYPE.RESET_DEVICE_REGISTRATION_ERROR:
      return { ...state, deviceRegistrationError: null };
    case PUSH_NOTIFICATION_TYPE.SAVE_BRAZE_NOTIFICATION:
      return { ...state, brazeNotificationList: action.payload };
    case PUSH_NOTIFICATION_TYPE.ADD_BRAZE_NOTIFICATION:
      return {
        ...state,
        brazeNotificationList: [action.payload, ...state.brazeNotificationList],
      };
    // An id that isn't in the list removes nothing.
    case PUSH_NOTIFICATION_TYPE.DELETE_BRAZE_NOTIFICATION:
      return {
        ...state,
        brazeNotificationList: state.brazeNotificationList.filter(({ id }) => id !== action.id),
      };
    case PUSH_NOTIFICATION_TYPE.DELETE_ALL_BRAZE_NOTIFICATION:
      return { ...state, brazeNotificationList: [] };
    default:
      return state;
  }
}
