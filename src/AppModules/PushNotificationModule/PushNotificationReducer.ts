import type { InboxNotification } from '#/AppModules/NotificationModule/NotificationModels';
import type { Act, ActionsOf } from '#/K3VBaseModule/Store/actionTypes';
import type * as PushNotificationActions from './PushNotificationActions';
import { PUSH_NOTIFICATION_TYPE } from './PushNotificationActions';

export interface PushNotificationState {
  readonly deviceToken: string | null;
  /** Present once the service has accepted a registration of this device. */
  readonly fcmDeviceRegistrationResponse: string | null;
  readonly deviceRegistrationError: boolean | null;
  /** Messages of the marketing inbox, the newest first. */
  readonly brazeNotificationList: readonly InboxNotification[];
}

type PushNotificationAction =
  | ActionsOf<typeof PushNotificationActions>
  | Act<typeof PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_SUCCESS, { payload: string }>
  | Act<typeof PUSH_NOTIFICATION_TYPE.DEVICE_REGISTRATION_FAILURE, { payload: boolean }>;

const initialState: PushNotificationState = {
  deviceToken: null,
  fcmDeviceRegistrationResponse: null,
  deviceRegistrationError: null,
  brazeNotificationList: [],
};

export function pushNotificationReducer(
  state = initialState,
  action: PushNotificationAction,
): PushNotificationState {
  switch (action.type) {
    case PUSH_NOTIFICATION_TYPE.POST_DEVICE_REGISTRATION:
    case PUSH_NOTIFICATION_TYPE.SET_WEB_DEVICE_TOKEN:
      return { ...state, deviceToken: action.token };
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
