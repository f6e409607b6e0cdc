/*
 * Checks which text is chosen for a closed takeaway, with the clock held at one instant so that
 * "today" and "tomorrow" stay the same on every run. The store records are spread from one closed
 * takeaway, and the expected words come from the same localization object that the code reads.
 */
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { createCustomClosedMessage, getTACloseMessage } from './closedTexts';

const ZONE = 'Australia/Sydney';

// Saturday 08:00 in Sydney, while it is still Friday in UTC.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-05T22:00:00Z') }));
// Without this the held clock would stay in place after the test.
afterEach(() => jest.useRealTimers());

const CLOSED = { show_delivery: 1, show_collection: 1, delivery_next_open: '2026-06-06 17:30:00' };
const COLLECTS = { ...CLOSED, store_status: { delivery: 'closed', collection: 'open' } };
const later = (delivery_next_open: string) => ({ ...CLOSED, delivery_next_open });
/**
 * Both texts are needed for online_msg to win; a row of the second table leaves one out, and the
 * default message takes over.
 */
const OWN = { online_closed_message: 'Closed', online_msg: 'On holiday' };

// With the clock at 6 June in Sydney, 7 June is tomorrow and 9 June gets its date written out.
test.each([
  [CLOSED, 'delivery', true, `${texts.PREORDER_AVAILABLE_MESSAGE} 05:30 PM`],
  [CLOSED, 'delivery', false, `${texts.STORE_OPENS_TODAY} 05:30 PM`],
  [later('2026-06-07 09:00:00'), 'delivery', true, `${texts.STORE_OPENS_TOMMOROW} 09:00 AM`],
  [later('2026-06-09 09:00:00'), 'delivery', true, `${texts.STORE_OPENS_TODAY} June 09, 09:00 AM`],
  [later('soon'), 'delivery', true, texts.TAKEAWAY_CLOSED_NOW],
  [{ ...COLLECTS, delivery_next_open: '' }, 'delivery', true, texts.PRE_ORDER_NOW],
  [{ ...CLOSED, ...OWN }, 'delivery', true, 'On holiday'],
  [COLLECTS, 'collection', false, undefined],
  [COLLECTS, 'restaurant', false, undefined],
  [CLOSED, 'restaurant', false, texts.TAKEAWAY_CLOSED_NOW],
  [null, 'delivery', false, null],
])('%j by %s, taking pre-orders %s: %s', (store, orderType, takesPreorders, text) => {
  expect(getTACloseMessage(store, orderType, takesPreorders, ZONE)).toBe(text);
});

test.each([
  [{ ...OWN, isStoreAccessible: false }, texts.STORE_DELIST_MESSAGE],
  [{ ...OWN, customDefaultMessage: 'Back soon' }, 'On holiday'],
  [{ online_msg: 'On holiday', customDefaultMessage: 'Back soon' }, 'Back soon'],
  [{}, texts.TAKEAWAY_CLOSED_NOW],
])('the takeaway’s own words: %j', (store, text) => {
  expect(createCustomClosedMessage(store)).toBe(text);
});
