import { startPoll } from '#/K3VBaseModule/Utils/startPoll';
import { STATUS_FETCH_TIMEOUT } from '../../OrderScreenConstants';

interface Poll {
  readonly ask: () => void;
  end: () => void;
}

// The app has one poll: that of the order that was looked at last. Its period outlives a visit.
let running: Poll | undefined;
let period: number = STATUS_FETCH_TIMEOUT;

function stop() {
  running?.end();
  running = undefined;
}

/** Takes the place of the running poll; returns how to stop this one. */
export function startOrderPoll(ask: () => void): () => void {
  stop();
  const own = { ask, end: startPoll(ask, period) };
  running = own;
  return () => {
    if (running === own) stop();
  };
}

/** A new period begins now. */
export function setOrderPollPeriod(milliseconds: number) {
  if (milliseconds === period) return;
  period = milliseconds;
  if (!running) return;
  running.end();
  running.end = startPoll(running.ask, period);
}
