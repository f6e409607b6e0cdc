/** What one screen or navigator tells another that it doesn't know. */
export const EMITTER_CONSTANT = {
  /** The takeaway list closes its search box and goes back to its top. */
  CLEAR_SEARCH: 'clear_search',
} as const;

type ScreenEvent = (typeof EMITTER_CONSTANT)[keyof typeof EMITTER_CONSTANT];

const listeners = new Map<ScreenEvent, Set<() => void>>();

export function emitScreenEvent(event: ScreenEvent) {
  for (const listener of [...(listeners.get(event) ?? [])]) listener();
}

/** Gives back how to stop listening. */
export function onScreenEvent(event: ScreenEvent, listener: () => void): () => void {
  const held = listeners.get(event) ?? new Set();
  listeners.set(event, held.add(listener));
  return () => void held.delete(listener);
}
