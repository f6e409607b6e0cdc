/*
 * Turns the call that waited into its real action once a token has arrived. The worker reads the
 * waiting name and fields from the state, picks the matching action creator, adds the token,
 * dispatches the result and then clears the state.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { sentMagiclinkAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { giftCardAction } from '#/AppModules/GiftCardModule/GiftCardActions';
import { postSendOtpAction, verifyOtpAction } from '#/AppModules/ProfileModule/OtpActions';
import { makeCashPaymentAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { type reCaptchaSuccessToken, resetReCaptchaToken } from '../ReCaptchaActions';
import type { GuardedCall, GuardedFields, Waiting } from '../ReCaptchaModels';

type Proved<Fields> = Fields & { readonly recaptchaToken: string };

const ACTION_OF: { [Call in GuardedCall]: (fields: Proved<GuardedFields[Call]>) => AppAction } = {
  // The type comes after the spread, so that no field can replace it.
  LOGIN: (fields) => ({ ...fields, type: AUTH_TYPE.POST_LOGIN }),
  SIGNUP: (fields) => ({ ...fields, type: AUTH_TYPE.POST_REGISTER }),
  EMAIL: (fields) => ({ ...fields, type: AUTH_TYPE.POST_EMAIL_LOOKUP }),
  FORGOTPASSWORD: (fields) => ({ ...fields, type: AUTH_TYPE.POST_FORGOT_PASSWORD }),
  SENTOTP: postSendOtpAction,
  VERIFYOTP: verifyOtpAction,
  GUEST_CASH_ORDER_PAYMENT: makeCashPaymentAction,
  // This creator takes the token apart from the payload: code 'G1' with token 'proof' becomes
  // giftCardAction({ setGiftCardCode: 'G1' }, 'proof').
  GIFTCARD: ({ recaptchaToken, ...payload }) => giftCardAction(payload, recaptchaToken),
  MAGICLINK: sentMagiclinkAction,
};

/**
 * The type parameter keeps name and fields linked; over a plain union the compiler couldn't tell
 * that the chosen function accepts these fields.
 */
const actionOf = <Call extends GuardedCall>(
  { reCaptchaTypeOfApi, reCaptchaParams }: Waiting<Call>,
  recaptchaToken: string,
) => ACTION_OF[reCaptchaTypeOfApi]({ ...reCaptchaParams, recaptchaToken });

/** The call that has waited for the check goes out with its proof. */
export function* sendGuardedCall({ token }: ReturnType<typeof reCaptchaSuccessToken>) {
  const waiting = yield* select((state) => state.reCaptchaState);
  // With nothing waiting, as after a reset, no call goes out. An empty token doesn't stop one.
  if (waiting.reCaptchaTypeOfApi) yield* put(actionOf(waiting, token));
  yield* put(resetReCaptchaToken());
}
