/** When one child changes, a browser lays out all those of a flex column anew; in a block, only that one. */
export const blockColumn: object = { display: 'block' };
