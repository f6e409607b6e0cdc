import type { Socket } from 'node:net';
import type { Context, Hono } from 'hono';
import * as v from 'valibot';
import type { BackEnd } from './backEnd.ts';
import { eventStream } from './eventStream.ts';
import { answerUnder, createFaults, FAULT_MODES, type Handle } from './faults.ts';
import { bodyOf, number, optionalText, text } from './input.ts';
import { createRequestLog } from './requestLog.ts';
import { addDeskEndpoints } from './site/desk.ts';
import { addInboxEndpoints } from './site/inbox.ts';
import { createPosition } from './site/position.ts';
import { addWorkbenchEndpoints } from './site/workbench.ts';
import type { PushMessage } from './state/pushes.ts';

const FaultBody = v.partial(
  v.object({
    mode: v.picklist(FAULT_MODES),
    delayMs: number,
    path: text,
    times: number,
    status: number,
    code: number,
    message: text,
    body: v.unknown(),
  }),
);

const Texts = v.record(v.string(), optionalText);
const PushBody = v.partial(v.object({ notification: Texts, data: Texts, token: text }));

const socketOf = (call: Context): Socket | undefined => call.env?.incoming?.socket;

/** No answer at all: a broken connection over HTTP, a failed fetch within one process. */
function breakOff(call: Context): Response {
  const socket = socketOf(call);
  if (!socket) throw new TypeError('fetch failed');
  // A browser repeats by itself what got no word at all on a connection that it had used before.
  const isChange = !['GET', 'HEAD'].includes(call.req.method);
  if (isChange && !socket.destroyed) socket.end('HTTP/1.1 200 OK\r\ncontent-length: 1\r\n\r\n');
  else socket.destroy();
  return new Response(null, { headers: { 'x-hono-already-sent': 'true' } });
}

/** What only a local run has: faults on demand, pushes by hand, a list of the requests. */
export function createLocalControls(backEnd: BackEnd) {
  const { ledger, pushes, settings } = backEnd;
  const faults = createFaults();
  const requests = createRequestLog();
  const position = createPosition();
  const unknown = new Set<string>();

  return {
    noteUnknown: (request: string) => unknown.add(request),
    /** What was asked for and has no endpoint, each as "GET api.yumvia.test /consumer/moon". */
    unknownPaths: () => [...unknown],
    setFault: faults.set,
    setSetting: settings.set,
    setPosition: position.choose,
    push: pushes.send,
    /** Every attempt to pay, the oldest first. */
    payments: ledger.all,
    /** The takeaways' side of the orders. */
    desk: backEnd.desk,
    requests: requests.list,
    forgetRequests: requests.forget,

    addEndpoints(service: Hono) {
      addWorkbenchEndpoints(service, backEnd);
      addInboxEndpoints(service, backEnd);
      addDeskEndpoints(service, backEnd);
      position.addEndpoints(service);
      service.get('/local/faults', (call) => call.json(faults.list()));
      service.post('/local/faults', async (call) => {
        faults.set(await bodyOf(call, FaultBody));
        return call.json(faults.list());
      });

      service.get('/local/requests', (call) => call.json(requests.list(call.req.query('path'))));

      service.post('/local/push', async (call) =>
        call.json(pushes.send(await bodyOf(call, PushBody))),
      );
      service.get('/local/pushes', (call) => {
        const { token, after } = call.req.query();
        return call.req.header('accept')?.includes('event-stream')
          ? eventStream((listener: (message: PushMessage) => void) =>
              pushes.listen(listener, token),
            )
          : call.json(pushes.since(Number(after ?? 0), token));
      });
    },

    /** Answers one request of an app, unless it meets a fault. */
    async answer(call: Context, host: string, handle: Handle) {
      try {
        // The timers that bring an order on may have ended with an app's process.
        backEnd.news.catchUp();
        const logged = await requests.note(call.req.raw, host);
        const response = await answerUnder(faults.take(call.req.path), handle, call.req.raw.signal);
        logged.status = response?.status;
        return response ?? breakOff(call);
      } catch (failure) {
        // A page that is left or reloaded drops its requests: nothing is wrong, and nobody listens.
        if (socketOf(call)?.destroyed) return breakOff(call);
        throw failure;
      }
    },
  };
}
