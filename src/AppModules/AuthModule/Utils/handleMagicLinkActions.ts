/*
 * Passes a request for a sign-in link to one of two callbacks from the caller, which get the same
 * fields either way.
 */
import { RECAPTCHA_API_TYPES } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { reportFailure } from '#/platform/services/reportFailure';
import type { LoginLinkFields } from '../AuthModels';

interface LinkRequest {
  /** A check that a person asks goes before it. */
  readonly enableRecap: boolean;
  readonly email: string;
  readonly cartId?: LoginLinkFields['cartId'];
  readonly redirectUrl?: string | null;
  readonly initiateReCaptcha: (
    kind: typeof RECAPTCHA_API_TYPES.MAGICLINK,
    fields: LoginLinkFields & Readonly<Record<string, unknown>>,
  ) => void;
  readonly sentMagiclink: (fields: LoginLinkFields) => void;
}

/** Has a sign-in link mailed. */
export function handleMagicLinkActions(request: LinkRequest) {
  const { email, cartId, redirectUrl } = request;
  // Only null and undefined become '/'; an empty `redirectUrl` goes through as it is.
  const fields = { email, cartId, redirect_url: redirectUrl ?? '/' };
  try {
    if (request.enableRecap) request.initiateReCaptcha(RECAPTCHA_API_TYPES.MAGICLINK, fields);
    else request.sentMagiclink(fields);
  } catch (failure) {
    // Whatever the chosen callback throws ends here as a report, so the caller carries on as after
    // a success.
    reportFailure(failure);
  }
}
