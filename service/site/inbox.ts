/*
 * Registers the local endpoints that show the inbox and the support box, and that read or set how
 * the captcha behaves. The handlers keep nothing themselves: they read and change the back end's
 * own objects.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import type { BackEnd } from '../backEnd.ts';
import { eventStream } from '../eventStream.ts';
import { bodyOf } from '../input.ts';
import { CAPTCHA_WAYS } from '../state/captcha.ts';

const Way = v.object({ way: v.picklist(CAPTCHA_WAYS) });

/** Everybody's mail, texts and calls, and what the captcha does when somebody signs in. */
export function addInboxEndpoints(service: Hono, { captcha, inbox, supportBox }: BackEnd) {
  // A request that accepts an event stream follows `inbox.listen`; any other gets the present list
  // once, as JSON.
  service.get('/local/inbox', (call) =>
    call.req.header('accept')?.includes('event-stream')
      ? eventStream(inbox.listen)
      : call.json(inbox.all()),
  );

  service.get('/local/support', (call) => call.json(supportBox.all()));

  service.get('/local/captcha', (call) => call.json({ way: captcha.way() }));
  service.put('/local/captcha', async (call) => {
    captcha.choose((await bodyOf(call, Way)).way);
    return call.json({ way: captcha.way() });
  });
}
