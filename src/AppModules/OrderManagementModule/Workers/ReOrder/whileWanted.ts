import { call, race, take } from 'typed-redux-saga';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { ORDER_MANAGEMENT_TYPE } from '../../OrderManagementActions';
import { giveUp } from './giveUp';

function* attempt<Action>(step: (action: Action) => Generator, action: Action) {
  try {
    yield* call(step, action);
  } catch (failure) {
    showFailedPress(failure);
    yield* giveUp();
  }
}

/** Runs a step of ordering again, which ends as soon as the user gives it up or is signed out. */
export function* whileWanted<Action>(step: (action: Action) => Generator, action: Action) {
  yield* race({
    isOver: take([ORDER_MANAGEMENT_TYPE.GIVE_UP_RE_ORDER, AUTH_TYPE.SET_LOGOUT_ACTION]),
    isDone: call(attempt<Action>, step, action),
  });
}
