import { json, notFound } from '../answers.ts';
import type { Api, Call } from '../backEnd.ts';
import { ANIMATIONS } from '../data/animations.ts';

/** Small services of other firms, each known by its host alone. */
export function addOutsideServices(api: Api) {
  const at =
    (word: string, answer: (call: Call) => Response) => (call: Call, next: () => Promise<void>) =>
      call.env.host.split('.').some((label) => label.split('-').includes(word))
        ? answer(call)
        : next();

  api.get(
    '/',
    at('ip', () => json({ ip: '203.0.113.7' })),
  );
  // The records stay in the list of requests.
  for (const path of ['/', '/yv'])
    api.post(
      path,
      at('logs', () => json({ outcome: 'success' })),
    );

  api.on(['GET', 'HEAD'], '/generate_204', () => new Response(null, { status: 204 }));

  api.get('/animations/:file', (call) => {
    const animation = ANIMATIONS[call.req.param('file').replace(/\.json$/, '')];
    if (!animation) throw notFound('There is no such animation.');
    return json(animation);
  });
}
