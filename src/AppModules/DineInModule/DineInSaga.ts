import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { every } from '#/K3VBaseModule/Store/policies';
import { STORE_TYPE } from '#/K3VBaseModule/Store/StoreActions';
import { DINE_IN_TYPES } from './DineInActions';
import { leaveDineIn, stayAtTable } from './Workers/leaveDineIn';

export function* DineInSaga() {
  // With the switches an old choice of a table expires.
  yield* every(TYPES_CONFIG.SET_APP_CONFIGURATOR, leaveDineIn);
  yield* every(DINE_IN_TYPES.DINE_IN_SCREEN_LEFT, leaveDineIn);
  yield* every(DINE_IN_TYPES.SET_SHOW_DINE_IN, leaveDineIn);
  yield* every(AUTH_TYPE.INITIATE_LOGOUT_ACTION, stayAtTable);
  // The basket of another tab brings its table, or none.
  yield* every(STORE_TYPE.OTHER_TABS_BASKET, stayAtTable);
  yield* every(STORE_TYPE.OTHER_TABS_BASKET, leaveDineIn);
}
