import { createQueue } from '#/K3VBaseModule/Store/queue';

/**
 * Requests that change the basket and answer it: side by side, the later answer could bring back a
 * tip, an address or a line from before.
 *
 * A change of lines has a queue of its own (`lineChanges.ts`), and joins this one for its requests.
 * So that neither waits for the other for ever, what runs in this queue never waits for a change of
 * lines, nor for this queue: it is given all that it needs when it joins.
 */
export const orderQueue = createQueue();
