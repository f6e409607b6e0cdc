import type { AppAction } from '#/App/allActions';
import { UI_STATE_TYPES as LOAD_STATE } from '#/K3VBaseModule/Constants/Constants';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { UI_STATE_TYPES } from './UIStateActions';

/** How far the data of some screens has come: one of the load states, or null before the first load. */
export interface UIState {
  readonly takeawayDetailsUIState: number | null;
  readonly menuUIState: number | null;
  readonly orderStatusUIState: number | null;
  readonly changePasswordUIState: number | null;
  /** Of the search for the country; loading only when it is tried again. */
  readonly startUIState: number | null;
  readonly policyUIState: number | null;
  readonly isShowingSplashScreen: boolean;
  /** Other questions wait until it is gone. */
  readonly isShowingUpdateDialog: boolean;
}

const createInitialState = (): UIState => ({
  takeawayDetailsUIState: null,
  menuUIState: null,
  orderStatusUIState: LOAD_STATE.LOADING,
  changePasswordUIState: null,
  startUIState: null,
  policyUIState: null,
  isShowingSplashScreen: !isWeb(),
  isShowingUpdateDialog: false,
});

export function uiStateReducer(state = createInitialState(), action: AppAction): UIState {
  switch (action.type) {
    case UI_STATE_TYPES.TAKEAWAY_DETAILS_STATE:
      return { ...state, takeawayDetailsUIState: action.payload };
    case UI_STATE_TYPES.MENU_STATE:
      return { ...state, menuUIState: action.payload };
    case UI_STATE_TYPES.ORDER_TRACKING_STATE:
      return { ...state, orderStatusUIState: action.payload };
    case UI_STATE_TYPES.CHANGE_PASSWORD_STATE:
      return { ...state, changePasswordUIState: action.payload };
    case UI_STATE_TYPES.START_STATE:
      return { ...state, startUIState: action.payload };
    case UI_STATE_TYPES.POLICY_STATE:
      return { ...state, policyUIState: action.payload };
    case UI_STATE_TYPES.HIDE_SPLASH_SCREEN_ACTION:
      return { ...state, isShowingSplashScreen: action.payload };
    case UI_STATE_TYPES.SHOW_UPDATE_DIALOG:
      return { ...state, isShowingUpdateDialog: action.payload };
    default:
      return state;
  }
}
