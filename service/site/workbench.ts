import type { Hono } from 'hono';
import * as v from 'valibot';
import { notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { siteOf } from '../data/sites.ts';
import { bodyOf } from '../input.ts';
import { FLAVOURS } from './apps.ts';
import { FRESH_START, freshStartPage } from './freshStart.ts';

const Change = v.object({ value: v.unknown() });

/** What the start page asks of the back end, beside faults and pushes. */
export function addWorkbenchEndpoints(service: Hono, backEnd: BackEnd) {
  const { people, settings } = backEnd;

  service.get('/local/settings', (call) => {
    const flavour = Object.entries(FLAVOURS).find(([name]) => name === call.req.query('flavour'));
    const site = siteOf(flavour?.[1].LOCAL_HOST);
    if (!site) throw notFound(`flavour: ${Object.keys(FLAVOURS).join(', ')}`);
    return call.json({ groups: settings.groups(site), changes: settings.changes() });
  });
  service.put('/local/settings/:name', async (call) => {
    settings.set(call.req.param('name'), (await bodyOf(call, Change)).value);
    return call.json(settings.changes());
  });
  service.delete('/local/settings/:name?', (call) => {
    settings.reset(call.req.param('name'));
    return call.json(settings.changes());
  });

  service.get('/local/customers', (call) =>
    call.json(
      people
        .all()
        .map(({ email, first_name, last_name }) => ({ email, name: `${first_name} ${last_name}` })),
    ),
  );
  service.get(FRESH_START, (call) => {
    const { as: email, path = '/' } = call.req.query();
    const customer = email ? people.byEmail(email) : undefined;
    if (email && !customer) throw notFound(`No customer has the address ${email}.`);
    // Behind the origin, anything but a slash would name another host.
    return call.html(freshStartPage(backEnd, path.replace(/^\/?/, '/'), customer));
  });
}
