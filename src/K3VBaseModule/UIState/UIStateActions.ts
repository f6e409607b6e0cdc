/** Types of the slice's actions; the load states that they carry are the table of the same name in Constants. */
export const UI_STATE_TYPES = {
  TAKEAWAY_DETAILS_STATE: 'TAKEAWAY_DETAILS_STATE',
  MENU_STATE: 'MENU_STATE',
  ORDER_TRACKING_STATE: 'ORDER_TRACKING_STATE',
  CHANGE_PASSWORD_STATE: 'CHANGE_PASSWORD_STATE',
  START_STATE: 'START_STATE',
  POLICY_STATE: 'POLICY_STATE',
  HIDE_SPLASH_SCREEN_ACTION: 'HIDE_SPLASH_SCREEN_ACTION',
  SHOW_UPDATE_DIALOG: 'SHOW_UPDATE_DIALOG',
} as const;

/**
 * The reducer copies the payload unchanged into `takeawayDetailsUIState`; null puts it back to how
 * it was before the first load.
 */
export const updateTakeawayDetailsUIState = (payload: number | null) => ({
  type: UI_STATE_TYPES.TAKEAWAY_DETAILS_STATE,
  payload,
});

export const updateMenuUIState = (payload: number | null) => ({
  type: UI_STATE_TYPES.MENU_STATE,
  payload,
});

/**
 * Kept by the reducer as `orderStatusUIState`, which starts out as loading where the other load
 * states start as null.
 */
export const updateOrderTrackingState = (payload: number | null) => ({
  type: UI_STATE_TYPES.ORDER_TRACKING_STATE,
  payload,
});

export const updateChangePasswordUIState = (payload: number | null) => ({
  type: UI_STATE_TYPES.CHANGE_PASSWORD_STATE,
  payload,
});

/**
 * Takes no null: once a load state is set through here, this action can't bring back the null of
 * the beginning.
 */
export const updateStartUIState = (payload: number) => ({
  type: UI_STATE_TYPES.START_STATE,
  payload,
});

export const updatePolicyUIState = (payload: number) => ({
  type: UI_STATE_TYPES.POLICY_STATE,
  payload,
});

export const showUpdateDialogAction = (payload: boolean) => ({
  type: UI_STATE_TYPES.SHOW_UPDATE_DIALOG,
  payload,
});

/**
 * The reducer copies the payload into `isShowingSplashScreen`, so the fixed false means that this
 * action can hide the picture but not bring it back.
 */
export const onHideSplashScreenAction = () => ({
  type: UI_STATE_TYPES.HIDE_SPLASH_SCREEN_ACTION,
  payload: false,
});
