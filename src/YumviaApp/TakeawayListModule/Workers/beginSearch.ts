import { createTurns } from '#/K3VBaseModule/Store/turns';

/** Every way to a list of takeaways begins here, before its place is looked up. */
export const beginSearch = createTurns();
