const listeners = new Set<() => void>();

/** Runs when the time of the order has changed without the payer; the answer ends it. */
export function onScheduleChanged(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The page brings its schedule into view. */
export function drawAttentionToSchedule() {
  for (const listener of listeners) listener();
}
