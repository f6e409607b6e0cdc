/*
 * Takes one sign-in through a provider's page. The answer is sorted first: each ending without
 * success becomes a `SignInFailure`. Tokens that came with the answer are returned as they are;
 * otherwise its code is exchanged for them.
 */
import {
  AuthRequest,
  type AuthRequestConfig,
  type DiscoveryDocument,
  exchangeCodeAsync,
  ResponseType,
  type TokenResponse,
} from 'expo-auth-session';
import { SIGN_IN_CODE, SignInFailure } from './SignInFailure';

interface Provider extends DiscoveryDocument {
  readonly clientId: string;
  /** The address of the app's own to which the page leads back. */
  readonly redirectUri: string;
}

/** Opens the provider's page in the system's browser, and answers its tokens. */
export async function authorize(
  { clientId, redirectUri, ...endpoints }: Provider,
  options: Pick<AuthRequestConfig, 'scopes' | 'responseType' | 'extraParams'>,
): Promise<TokenResponse> {
  // The proof belongs to the exchange of a code, and a direct token has none.
  const usePKCE = options.responseType !== ResponseType.Token;
  const request = new AuthRequest({ ...options, clientId, redirectUri, usePKCE });
  const answer = await request.promptAsync(endpoints);
  if (answer.type === 'locked') throw new SignInFailure(SIGN_IN_CODE.IN_PROGRESS);
  if (answer.type !== 'success' && answer.type !== 'error')
    throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
  // A refusal arrives with the type 'error' as well, so it must be sorted out before the next
  // check calls it a failure.
  if (answer.params.error === 'access_denied') throw new SignInFailure(SIGN_IN_CODE.CANCELLED);
  if (answer.type === 'error')
    throw new SignInFailure(SIGN_IN_CODE.FAILED, answer.error?.message ?? undefined);
  if (answer.authentication) return answer.authentication;
  const { codeVerifier = '' } = request;
  return exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code ?? '',
      extraParams: { code_verifier: codeVerifier },
    },
    endpoints,
  );
}
