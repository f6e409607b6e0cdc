import { json } from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';

export function addLookups(api: Api, { people }: BackEnd) {
  // The apps ask to be updated when they are older than these.
  api.get('/lookup/product/:product/platform/:platform/version', (call) => {
    people.callerOf(call);
    return json({ outcome: 'success', data: { last_forced_version: '10.0.0', name: '11.0.0' } });
  });

  api.get('/product/:product/platform/:platform/features/options', (call) => {
    people.callerOf(call);
    return json({ outcome: 'success', data: [] });
  });
}
