import type { FailureBody } from '#/K3VBaseModule/Network/NetworkModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';

/** What `error.code` says to the app; these decide whether it signs out, refreshes or asks again. */
export const CODE = {
  BAD_REQUEST: 400,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  UNPROCESSABLE: 422,
  UNKNOWN_CLIENT: 4011,
  TOKEN_EXPIRED: 4012,
  NOT_REGISTERED: 4013,
  PARAMETER_MISSING: 4014,
  BANNED: 4016,
  TOO_MANY_CODES: 60003,
} as const;

/** Thrown anywhere below an endpoint; the service turns it into its answer. */
export class Refusal extends Error {
  readonly status: number;
  readonly code: number | undefined;

  constructor(status: number, code: number | undefined, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

export type FieldErrors = Readonly<Record<string, readonly string[]>>;

/** A refusal that names the fields it is about. */
export class FieldRefusal extends Error {
  readonly errors: FieldErrors;

  constructor(errors: FieldErrors) {
    super(Object.values(errors).flat().join(' '));
    this.errors = errors;
  }
}

export const badRequest = (message: string) => new Refusal(400, CODE.BAD_REQUEST, message);
export const unprocessable = (message: string) => new Refusal(422, CODE.UNPROCESSABLE, message);
export const notFound = (message: string) => new Refusal(404, CODE.NOT_FOUND, message);

/** Name the app's type of the answer, `json<UserProfile>(…)`; without one it doesn't compile. */
export const json = <Answer = never>(body: NoInfer<Answer>, status = 200) =>
  new Response(JSON.stringify(body), {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8' },
  });

/** The answer of a call that has nothing to tell but that it was done. */
export const success = () => json<Outcome>({ outcome: 'success' });

export function refused(failure: Error): Response {
  if (failure instanceof FieldRefusal) {
    return json<Outcome & FailureBody>(
      { outcome: 'failure', errors: failure.errors },
      CODE.UNPROCESSABLE,
    );
  }
  if (failure instanceof Refusal) {
    const { status, code, message } = failure;
    return json<Outcome & FailureBody>({ outcome: 'failure', error: { code, message } }, status);
  }
  throw failure;
}
