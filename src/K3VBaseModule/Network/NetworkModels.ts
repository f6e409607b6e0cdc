import type { HttpResponse } from '#/platform/network/http';
import type { Query } from '#/platform/network/query';
import type { SentHeader } from '#/platform/network/sentHeaders';
import type { LooseNumber } from './ServerModels';

export type NetworkMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'HEAD' | 'PATCH';

export type HeaderValue = string | number | boolean | null | undefined;
export type RequestHeaders = Readonly<Partial<Record<SentHeader, HeaderValue>>>;

export interface RequestConfig {
  readonly headers?: RequestHeaders;
  /** Milliseconds; replaces the client's own. */
  readonly timeout?: number;
  readonly params?: Query;
  /** The body of a DELETE. */
  readonly data?: unknown;
  /** The answer may have megabytes. */
  readonly isLarge?: boolean;
  /** Its worker judges the outcome itself: another one than "success" may be no refusal. */
  readonly hasOwnOutcomes?: boolean;
}

/** What every request builder returns and `apiCall` sends. */
export interface ApiRequest<Answer = unknown> {
  readonly method?: NetworkMethod;
  /** Relative to the API base, or absolute. */
  readonly url: string;
  readonly data?: unknown;
  readonly config?: RequestConfig;
  /** The call needs a signed-in user. */
  readonly isAuthRequired?: boolean;
  /** It needs none, but its answer is only for whoever is signed in. */
  readonly isPersonal?: boolean;
  /** Exactly false: the call is made without a session. */
  readonly isAccessTokenRequired?: boolean;
  readonly excludeStoreId?: boolean;
  readonly isLocaleNeeded?: boolean;
  readonly ignoreLog?: boolean;
  /** Read by the pipeline, not sent. */
  readonly params?: { readonly isManualSwitch?: boolean };
  /** Never set: it carries the answer's type from the builder to the caller. */
  readonly answer?: Answer;
}

/** How every failed request reaches the features. */
export interface ApiError {
  readonly type: 'API_ERROR' | 'NETWORK_ERROR';
  readonly message: string;
  readonly code: number | string;
  readonly status?: number | string;
  readonly path?: string;
  readonly headers?: RequestHeaders;
  readonly payload?: unknown;
  readonly responseData?: Readonly<Record<string, unknown>>;
}

/** The body that the back end sends with a refusal. */
export interface FailureBody {
  readonly error?: { readonly code?: LooseNumber; readonly message?: string };
  readonly errors?: Readonly<Record<string, unknown>>;
  /** The reason, where there is no `error`. */
  readonly message?: string;
  readonly code?: LooseNumber;
}

/** The back end refused the session: not a failure yet, since a new session may mend it. */
export interface SessionRefusal {
  readonly response: HttpResponse & { readonly data: FailureBody };
}
