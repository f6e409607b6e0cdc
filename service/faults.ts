import type { FailureBody } from '#/K3VBaseModule/Network/NetworkModels';
import { json } from './answers.ts';

/**
 * How the back end misbehaves: with an error, with an unreadable answer, or not there at all;
 * "lost" does the work and then loses the answer; "replaced" answers with a body of the caller's
 * choice. Each can be late as well.
 */
export const FAULT_MODES = ['normal', 'error', 'garbled', 'away', 'lost', 'replaced'] as const;

export interface Fault {
  readonly mode?: (typeof FAULT_MODES)[number];
  readonly delayMs?: number;
  /** Only for addresses that contain this text; for all without it. */
  readonly path?: string;
  /** For this many requests; until it is taken back without it. */
  readonly times?: number;
  /** What modes "error" and "replaced" answer with. */
  readonly status?: number;
  readonly code?: number;
  readonly message?: string;
  readonly body?: unknown;
}

export function createFaults() {
  let faults: Fault[] = [];

  return {
    list: (): readonly Fault[] => faults,

    /** Replaces the fault of the same path; "normal" without a path and a delay ends them all. */
    set(fault: Fault) {
      const ends = (fault.mode ?? 'normal') === 'normal' && !fault.delayMs;
      if (ends && fault.path === undefined) {
        faults = [];
        return;
      }
      const others = faults.filter(({ path }) => path !== fault.path);
      faults = ends ? others : [...others, fault];
    },

    /** The fault that this request meets; one with a path goes before a general one. */
    take(address: string): Fault | undefined {
      const met = faults.filter(({ path }) => path === undefined || address.includes(path));
      const fault = met.find(({ path }) => path !== undefined) ?? met[0];
      if (fault?.times !== undefined) {
        const times = fault.times - 1;
        faults = faults.flatMap((other) => {
          if (other !== fault) return [other];
          return times > 0 ? [{ ...fault, times }] : [];
        });
      }
      return fault;
    },
  };
}

/** As `fetch`, gives up when the caller does. */
const pause = (milliseconds: number, signal: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    if (signal.aborted) throw signal.reason;
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      reject(signal.reason);
    });
  });

export type Handle = () => Response | Promise<Response>;

/** The answer that a request gets under its fault; nothing where it gets none. */
export async function answerUnder(fault: Fault | undefined, handle: Handle, signal: AbortSignal) {
  if (fault?.delayMs) await pause(fault.delayMs, signal);

  switch (fault?.mode) {
    case 'error': {
      const { status = 500, code = status, message = 'The service is out of order.' } = fault;
      return json<FailureBody>({ error: { code, message } }, status);
    }
    case 'garbled':
      return new Response('<!doctype html><title>Gateway</title>{"outcome": "succ');
    case 'replaced':
      return json<unknown>(fault.body ?? null, fault.status);
    case 'lost':
      await handle();
      return undefined;
    case 'away':
      return undefined;
    default:
      return handle();
  }
}
