import type { Context, Hono } from 'hono';
import { type Body, bodyOf, CODE, json, Refusal, refused, textOf } from './answers.ts';
import { createFaults, FAULT_MODES, type Fault, pause } from './faults.ts';
import type { Pushes, PushMessage } from './pushes.ts';
import { createRequestLog } from './requestLog.ts';

const numberOf = (value: unknown) => (value === undefined ? undefined : Number(value));
const textsOf = (value: unknown) =>
  typeof value === 'object' && value !== null
    ? Object.fromEntries(Object.entries(value).map(([key, text]) => [key, String(text)]))
    : undefined;

function faultOf(body: Body): Fault {
  const mode = FAULT_MODES.find((word) => word === (body.mode ?? 'normal'));
  if (!mode) throw new Refusal(400, CODE.BAD_REQUEST, `mode: ${FAULT_MODES.join(', ')}`);
  return {
    mode,
    delayMs: numberOf(body.delayMs),
    path: textOf(body.path) || undefined,
    times: numberOf(body.times),
    status: numberOf(body.status),
    code: numberOf(body.code),
    message: textOf(body.message) || undefined,
    body: body.body,
  };
}

const messageOf = (body: Body): Omit<PushMessage, 'id'> => ({
  notification: textsOf(body.notification),
  data: textsOf(body.data),
  token: textOf(body.token) || undefined,
});

/** A page that stays connected gets each push as it is sent. */
function pushStream(pushes: Pushes, token: string | undefined) {
  const encoder = new TextEncoder();
  let stop: () => void = () => {};
  const stream = new ReadableStream<Uint8Array>({
    start(controller) {
      controller.enqueue(encoder.encode(': listening\n\n'));
      stop = pushes.listen((message) => {
        controller.enqueue(encoder.encode(`data: ${JSON.stringify(message)}\n\n`));
      }, token);
    },
    cancel: () => stop(),
  });
  return new Response(stream, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
  });
}

/** No answer at all: a broken connection over HTTP, a failed fetch within one process. */
function breakOff(call: Context): Response {
  const socket: { destroy(): void } | undefined = call.env?.incoming?.socket;
  if (!socket) throw new TypeError('fetch failed');
  socket.destroy();
  return new Response(null, { headers: { 'x-hono-already-sent': 'true' } });
}

/** What only a local run has: faults on demand, pushes by hand, a list of the requests. */
export function createLocalControls(pushes: Pushes) {
  const faults = createFaults();
  const requests = createRequestLog();

  return {
    setFault: faults.set,
    push: pushes.send,
    requests: requests.list,
    forgetRequests: requests.forget,

    addEndpoints(service: Hono) {
      service.get('/local/faults', () => json(faults.list()));
      service.post('/local/faults', async (call) => {
        try {
          faults.set(faultOf(await bodyOf(call)));
        } catch (failure) {
          if (failure instanceof Error) return refused(failure);
          throw failure;
        }
        return json(faults.list());
      });

      service.get('/local/requests', (call) => json(requests.list(call.req.query('path'))));

      service.post('/local/push', async (call) => json(pushes.send(messageOf(await bodyOf(call)))));
      service.get('/local/pushes', (call) => {
        const { token, after } = call.req.query();
        return call.req.header('accept')?.includes('event-stream')
          ? pushStream(pushes, token)
          : json(pushes.since(Number(after ?? 0), token));
      });
    },

    /** Answers one request of an app, unless it meets a fault. */
    async answer(call: Context, host: string, handle: () => Response | Promise<Response>) {
      const logged = await requests.note(call.req.raw, host);
      const { mode, delayMs, ...fault } = faults.take(call.req.path) ?? {};
      if (delayMs) await pause(delayMs, call.req.raw.signal);
      if (mode === 'away') return breakOff(call);

      const answers = {
        normal: handle,
        error: () => {
          const { status = 500, code = status, message = 'The service is out of order.' } = fault;
          return json({ error: { code, message } }, status);
        },
        garbled: () => new Response('<!doctype html><title>Gateway</title>{"outcome": "succ'),
        replaced: () => json(fault.body ?? null, fault.status),
      };
      const response = await answers[mode ?? 'normal']();
      logged.status = response.status;
      return response;
    },
  };
}
