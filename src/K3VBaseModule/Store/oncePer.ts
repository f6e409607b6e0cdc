/** Drops an action while the worker still runs for another one with the same key. */
export function oncePer<Action>(
  keyOf: (action: Action) => string,
  worker: (action: Action) => Generator,
) {
  const running = new Set<string>();
  return function* (action: Action) {
    const key = keyOf(action);
    if (running.has(key)) return;
    running.add(key);
    try {
      yield* worker(action);
    } finally {
      running.delete(key);
    }
  };
}
