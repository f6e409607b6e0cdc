import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';

/** The tokens of a session as the service hands them out; lifetimes are in seconds. */
export interface TokenAnswer {
  readonly token_type?: string | null;
  readonly access_token?: string | null;
  readonly access_expires_in?: LooseNumber | null;
  readonly refresh_token?: string | null;
  readonly refresh_expires_in?: LooseNumber | null;
}

export interface TokenResponse extends Outcome {
  readonly data?: TokenAnswer;
}

export interface SessionInfo {
  readonly tokenType: string;
  readonly access_token: string | null;
  /** Lifetime in seconds. */
  readonly access_expires_in: number;
  /** When it ends, in unix seconds; 0 when the service named no lifetime. */
  readonly access_token_expires_in: number;
  readonly refresh_token: string | null;
  readonly refresh_expires_in: number;
  readonly refresh_token_expires_in: number;
}

export interface SessionState extends SessionInfo {
  readonly isUserLoginSuccess: boolean;
  /** The session came from the site's cookies, so the profile is still to be fetched. */
  readonly isCookieLogin: boolean;
}
