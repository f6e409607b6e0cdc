/*
 * Starts the app for one takeaway, follows links to its bookings, events and tables, and checks
 * where they end. The cases cover which takeaway is loaded, replies with odd or unusable fields,
 * and a feature switched on after the takeaway was first loaded.
 */
import { follow, inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';

it.each(['/dine-in', '/book-table', '/eventorder'])(
  '%s on a takeaway’s site loads that takeaway, not the one of the build keys',
  async (link) => {
    const page = { host: 'ember-dough.test' };
    const app = inTheUK(await startApp({ flavour: 'customer', kind: 'site', page }));
    await follow(app, link);
    expect(app.store.getState().appState.storeConfigResponse?.name).toBe('Ember & Dough');
  },
);

/**
 * A text as id, an empty name and a null entry: none of these counts as a table. One good table
 * after them keeps the page open, while these alone lead to the home screen.
 */
const UNUSABLE = [{ id: 'bar', name: 'Bar' }, { id: 4, name: '' }, null];

it.each([
  ['/book-table', { booking_page: 1 }, '[table_booking] table_booking'],
  ['/book-table', { booking_page: '1' }, '[table_booking] table_booking'],
  ['/book-table', { booking_page: '0' }, '[table_booking]'],
  ['/dine-in', { table_selections: [...UNUSABLE, { id: 1, name: 'Table 2' }] }, '[dine-in]'],
  ['/dine-in', { table_selections: UNUSABLE }, '[dine-in] = home_screen'],
])('%s to a takeaway with %j opens %s', async (link, fields, opened) => {
  const app = inTheUK(await startApp({ flavour: 'customer' }));
  const body = { id: 817431, ...fields };
  // Set after the start, so the replaced reply meets the request that the link itself causes.
  app.service.local.setFault({ mode: 'replaced', path: '/consumer/store', body });
  expect(await follow(app, link)).toBe(opened);
});

it.each([
  ['/eventorder', 'takeaways.tavola.is_event_ordering_enabled', true, '[eventorder] eventorder'],
  ['/book-table', 'takeaways.tavola.booking_page', 1, '[table_booking] table_booking'],
])(
  '%s opens for a device that holds the takeaway from before %s',
  async (link, name, value, opened) => {
    const app = inTheUK(await startApp({ flavour: 'customer' }));
    // The first visit leaves the app holding a takeaway without the feature. The second opens the
    // page only if the link asks the service again instead of relying on what is held. The off
    // value keeps the type of the on value: 0 for 1, false for true.
    app.service.local.setSetting(name, typeof value === 'number' ? 0 : false);
    await follow(app, link);
    app.service.local.setSetting(name, value);
    expect(await follow(app, link)).toBe(opened);
  },
);
