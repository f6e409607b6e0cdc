/*
 * Runs the choice of the opening order type through both flavours. `loadBuild` comes before the
 * import, so the module is loaded for the flavour of the row.
 */
import { loadBuild } from '#/testing/loadBuild';

/**
 * `now` becomes an open status without a slot, `later` a closed one with a slot, and `never` a
 * closed one without.
 */
type Can = 'now' | 'later' | 'never';

// `own` is the takeaway's default in its own app, and the current type in the others.
it.each<['customer' | 'market', string, boolean, Can, Can, string | undefined]>([
  ['customer', 'to', false, 'later', 'now', 'delivery'],
  ['customer', 'to', true, 'later', 'now', 'collection'],
  ['customer', 'collection', true, 'now', 'now', 'collection'],
  ['customer', 'collection', true, 'later', 'never', 'delivery'],
  ['customer', 'to', true, 'never', 'never', 'delivery'],
  ['customer', 'either', true, 'never', 'now', undefined],
  ['market', 'delivery', true, 'never', 'later', 'collection'],
  ['market', 'to', true, 'later', 'now', 'collection'],
  ['market', 'delivery', true, 'later', 'later', undefined],
  ['market', 'collection', true, 'now', 'later', 'delivery'],
  ['market', 'collection', false, 'now', 'never', undefined],
])(
  '%s, own %s, soonest first %s, delivery %s, collection %s: %s',
  async (flavour, own, soonest, delivery, collection, expected) => {
    loadBuild({ flavour });
    const { getStoreDefaultOrderType } = await import('./getStoreDefaultOrderType');
    const status = (can: Can) => (can === 'now' ? 'open' : 'closed');
    const slot = (can: Can) => (can === 'later' ? {} : null);
    const store = {
      default_order_type: own,
      show_delivery: 1,
      show_collection: 1,
      store_status: { delivery: status(delivery), collection: status(collection) },
    };
    const slots = { delivery: slot(delivery), collection: slot(collection) };
    expect(getStoreDefaultOrderType(store, slots, true, soonest, own)).toBe(expected);
  },
);
