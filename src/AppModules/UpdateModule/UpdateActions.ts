export const VERSION_UPDATE_API = {
  GET_VERSION_UPDATE_SUCCESS: 'get_version_update_success',
  RESET_APP_UPDATE_RESPONSE: 'reset_app_update_response',
} as const;

/** What the service says about the published versions of the app. */
export interface AppVersionAnswer {
  readonly data?: { readonly last_forced_version?: string; readonly name?: string };
}
