/** How a one-time code travels. */
export const OTP_TYPE = { SMS: 'SMS', CALL: 'CALL' } as const;

export const VIEW_ID = {
  RESEND_SMS_BUTTON: 'resend_sms_button',
  RESEND_CALL_BUTTON: 'resend_call_button',
} as const;
