// Never run. The type checker fails on each line that is marked and compiles after all.
import { ADDRESS_TYPE } from '#/AppModules/AddressModule/AddressActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { makeLogoutAction } from '#/AppModules/AuthModule/Workers/makeLogoutAction';
import { NOTIFICATION_TYPE } from '#/AppModules/NotificationModule/NotificationActions';
import { notificationWorkers } from '#/AppModules/NotificationModule/NotificationSaga';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put } from '#/K3VBaseModule/Store/effects';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import type { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { latest } from '#/K3VBaseModule/Store/policies';
import type { AppAction } from './allActions';

export function dispatching(dispatch: ReturnType<typeof useAppDispatch>) {
  // @ts-expect-error a misspelt field
  put({ type: ADDRESS_TYPE.UPDATE_SELECTED_ORDER_TYPE, paylod: 42 });
  // @ts-expect-error the same, of an action without a creator
  put({ type: ADDRESS_TYPE.UPDATE_INVALID_ADDRESS_ID, paylod: 42 });
  // @ts-expect-error an unknown type
  put({ type: 'no_such_action' });
  // @ts-expect-error from a screen
  dispatch({ type: 'no_such_action' });
  // @ts-expect-error from anywhere else
  getStore().dispatch({ type: 'no_such_action' });
}

export function registering() {
  latest(AUTH_TYPE.INITIATE_LOGOUT_ACTION, makeLogoutAction);
  // @ts-expect-error another's action
  latest(AUTH_TYPE.SET_LOGOUT_ACTION, makeLogoutAction);
  const clearAll = notificationWorkers('makeDeleteAllNotificationCall');
  // @ts-expect-error another's action, though it has all the fields
  latest(NOTIFICATION_TYPE.DELETE_NOTIFICATION, clearAll);
  // @ts-expect-error no such worker
  notificationWorkers('makeDeleteCall');
  const logout = () => import('#/AppModules/AuthModule/Workers/makeLogoutAction');
  // @ts-expect-error no such routine
  besideLate(logout, 'makeLoginAction');
  // @ts-expect-error not what the routine takes
  besideLate(logout, 'makeLogoutAction', 42);
}

export function reducing(action: AppAction) {
  switch (action.type) {
    case NOTIFICATION_TYPE.DELETE_NOTIFICATION:
      // @ts-expect-error a field that the creator doesn't give
      return action.payload;
    // @ts-expect-error a type that nobody makes
    case 'no_such_action':
      return null;
  }
}
