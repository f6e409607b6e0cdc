/**
 * Names the ways in which a sign-in ends without tokens, and carries one as an error's `code`,
 * which is also its message where none is given.
 */
export const SIGN_IN_CODE = {
  IN_PROGRESS: 'IN_PROGRESS',
  PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
  CANCELLED: 'SIGN_IN_CANCELLED',
  FAILED: 'SIGN_IN_FAILED',
} as const;

export class SignInFailure extends Error {
  constructor(
    readonly code: (typeof SIGN_IN_CODE)[keyof typeof SIGN_IN_CODE],
    message: string = code,
  ) {
    super(message);
    this.name = 'SignInFailure';
  }
}

export const isCancelled = (failure: unknown) =>
  failure instanceof SignInFailure && failure.code === SIGN_IN_CODE.CANCELLED;
