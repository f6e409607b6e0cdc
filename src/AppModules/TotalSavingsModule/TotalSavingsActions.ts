import type { TotalSavingsAnswer } from './TotalSavingsReducer';

export const TOTAL_SAVING_TYPE = {
  GET_TOTAL_SAVING: 'get_total_saving',
  TOTAL_SAVING_SUCCESS: 'total_saving_success',
  REFRESH_YV_HOME_SCREEN_USER_DATA: 'refresh_yv_home_screen_user_data',
} as const;

export const makeGetTotalSavingsAction = () => ({ type: TOTAL_SAVING_TYPE.GET_TOTAL_SAVING });

export const totalSavingSuccessAction = (payload: TotalSavingsAnswer) => ({
  type: TOTAL_SAVING_TYPE.TOTAL_SAVING_SUCCESS,
  payload,
});

/** Renews what the home page shows of the user: savings, orders and takeaways. */
export const refreshHomeScreenUserDataAction = () => ({
  type: TOTAL_SAVING_TYPE.REFRESH_YV_HOME_SCREEN_USER_DATA,
});
