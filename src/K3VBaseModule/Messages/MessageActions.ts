/** An error record, a record with a message for the log, or a text. */
export type ErrorPayload =
  | string
  | (object & {
      readonly message?: string;
      readonly priority?: string;
      /** Send the record itself along, or with these details. */
      readonly sendOriginalError?: boolean | object;
      readonly [detail: string]: unknown;
    });

export const ERROR_MODULE_TYPE = {
  SEND_YV_ERROR_LOG: 'send_yv_error_log',
  YV_ERROR_LOG_API_CALL: 'yv_error_log_api_call',
  INITIATE_NON_USER_ERR_MSG: 'initiate_non_user_err_msg',
} as const;

export const sendYvErrorLog = (payload: ErrorPayload) => ({
  type: ERROR_MODULE_TYPE.YV_ERROR_LOG_API_CALL,
  payload,
});

export const initiateNonUserErrMsg = (payload: ErrorPayload) => ({
  type: ERROR_MODULE_TYPE.INITIATE_NON_USER_ERR_MSG,
  payload,
});
