import { createQueue } from '#/K3VBaseModule/Store/queue';

/**
 * Tips and updates of the whole basket, which both carry the tip: side by side, the later answer
 * could bring back the earlier tip.
 */
export const orderQueue = createQueue();
