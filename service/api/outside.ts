import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, notFound, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { ANIMATIONS } from '../data/animations.ts';
import type { Api, Call } from '../endpoints.ts';
import { balancePage } from './giftCardShop.ts';
import { recommendations } from './takeawayPicks.ts';

const isHostOf = (call: Call, word: string) => call.env.host.split(/[.-]/).includes(word);

/** Small services of other firms, each known by its host alone. */
export function addOutsideServices(api: Api, backEnd: BackEnd) {
  api.get('/', (call) => {
    if (isHostOf(call, 'recommendations')) return recommendations(call, backEnd);
    if (isHostOf(call, 'giftcards')) return balancePage(call);
    return isHostOf(call, 'ip') ? json<ServerRecord>({ ip: '203.0.113.7' }) : call.notFound();
  });

  // The records stay in the list of requests.
  for (const path of ['/', '/yv']) {
    api.post(path, (call) => (isHostOf(call, 'logs') ? success() : call.notFound()));
  }

  api.get('/generate_204', () => new Response(null, { status: 204 }));

  api.get('/animations/:file', (call) => {
    const animation = ANIMATIONS.get(call.req.param('file'));
    if (!animation) throw notFound('There is no such animation.');
    return json<object>(animation);
  });
}
