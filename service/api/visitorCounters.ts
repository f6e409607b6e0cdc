import type { Api } from '../endpoints.ts';
import { scriptAnswer } from '../signIn/pageScripts.ts';

/** Each only says that it ran, with what it was told, in the browser's console. */
const report = (service: string, told: string) => `
  (globalThis.ranScripts ??= []).push({ service: ${JSON.stringify(service)}, told: ${told} });
  console.info(${JSON.stringify(`${service} (stand-in) ran:`)}, ${told});
`;

const queued = (name: string, field: string) =>
  `[...(globalThis.${name}?.${field} ?? [])].map((words) => [...words])`;

/** Scripts with which other firms count a site's visitors. Nothing is counted here. */
export function addVisitorCounters(api: Api) {
  api.get('/counters/gtm.js', (call) =>
    scriptAnswer(report('Tag manager', JSON.stringify(call.req.query('id') ?? ''))),
  );
  api.get('/counters/events.js', () => scriptAnswer(report('Pixel', queued('fbq', 'queue'))));
  api.get('/counters/capture.js', () =>
    scriptAnswer(report('Advertising tag', queued('vpr', 'q'))),
  );
}
