import { STATUS_FETCH_TIMEOUT } from '../../OrderScreenConstants';

interface Poll {
  readonly ask: () => void;
  timer: ReturnType<typeof setInterval>;
}

// The app has one poll: that of the order that was looked at last. Its period outlives a visit.
let running: Poll | undefined;
let period: number = STATUS_FETCH_TIMEOUT;

function stop() {
  clearInterval(running?.timer);
  running = undefined;
}

/** Takes the place of the running poll; returns how to stop this one. */
export function startOrderPoll(ask: () => void): () => void {
  stop();
  const own = { ask, timer: setInterval(ask, period) };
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
  clearInterval(running.timer);
  running.timer = setInterval(running.ask, period);
}
