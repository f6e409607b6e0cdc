import { createQueue } from '#/K3VBaseModule/Store/queue';

/**
 * Requests that change the basket and answer it: side by side, the later answer could bring back a
 * tip, an address or a line from before.
 */
export const orderQueue = createQueue();
