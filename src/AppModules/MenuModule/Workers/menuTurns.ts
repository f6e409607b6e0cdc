import { createTurns } from '#/K3VBaseModule/Store/turns';

// Other features call the loads directly, past any policy. Only the newest of each kind may store.
export const beginMenuLoad = createTurns();
export const beginAddOnLoad = createTurns();
