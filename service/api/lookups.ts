/*
 * Answers two lookups with fixed data, whatever product or platform the path names: the versions
 * that the apps measure themselves against, and a list of feature options that has no entries.
 */
import type { AppVersionAnswer } from '#/AppModules/UpdateModule/UpdateModels';
import type { ListAnswer, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { Api } from '../endpoints.ts';

export function addLookups(api: Api) {
  // The apps ask to be updated when they are older than these.
  api.get('/lookup/product/:product/platform/:platform/version', () =>
    json<AppVersionAnswer>({
      outcome: 'success',
      data: { last_forced_version: '10.0.0', name: '11.0.0' },
    }),
  );

  api.get('/product/:product/platform/:platform/features/options', () =>
    json<ListAnswer<ServerRecord>>({ outcome: 'success', data: [] }),
  );
}
