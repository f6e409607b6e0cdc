import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';

/** What the service says about the published versions of the app. */
export interface AppVersionAnswer extends Outcome {
  readonly data?: { readonly last_forced_version?: string; readonly name?: string };
}
