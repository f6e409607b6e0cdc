export interface AppleAccount {
  readonly userId: string;
  readonly authorizationCode?: string | null;
  /** Apple tells the names once, when the account is new to the app. */
  readonly givenName?: string | null;
  readonly familyName?: string | null;
}

/** Signing in with the accounts of other firms. Whoever cancels gets a `SignInFailure` with that code. */
export interface SocialSignIn {
  readonly apple: {
    readonly isSupported: boolean;
    request(): Promise<AppleAccount>;
    /** Whether the account still lets the app in. */
    isAuthorized(userId: string): Promise<boolean>;
  };
  readonly google: {
    hasPlayServices(): Promise<boolean>;
    /** Answers the access token. */
    signIn(scopes: readonly string[]): Promise<string | undefined>;
    /** Takes the app's access back. */
    signOut(): Promise<void>;
  };
  readonly facebook: {
    /** Answers the access token. */
    logIn(permissions: readonly string[]): Promise<string | undefined>;
    logOut(): Promise<void>;
  };
  readonly microsoft: {
    /** Answers the identity token. */
    signIn(scopes: readonly string[], prompt: string): Promise<string | undefined>;
  };
}
