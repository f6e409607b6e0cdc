import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DEFAULT_TOKEN_TYPE } from './SessionActions';
import type { SessionInfo, TokenAnswer } from './SessionModels';

/** A lifetime may come as text, which a plus would join. */
const endOf = (lifetime: LooseNumber | Missing) =>
  lifetime == null ? 0 : Math.floor(Date.now() / 1000) + Number(lifetime);

/** Fills every field, so that a session without a refresh token doesn't keep the one before it. */
export const extractSessionInfo = (answer: TokenAnswer): SessionInfo => ({
  tokenType: answer.token_type ?? DEFAULT_TOKEN_TYPE,
  access_token: answer.access_token ?? null,
  access_expires_in: Number(answer.access_expires_in ?? 0),
  access_token_expires_in: endOf(answer.access_expires_in),
  refresh_token: answer.refresh_token ?? null,
  refresh_expires_in: Number(answer.refresh_expires_in ?? 0),
  refresh_token_expires_in: endOf(answer.refresh_expires_in),
});
