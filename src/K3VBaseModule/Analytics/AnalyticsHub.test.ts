/*
 * Checks how the analytics modules turn app events and user data into calls on the log, crash
 * report, marketing and attribution services. Each test calls `load` to get the modules for one
 * flavour, drives them, and then compares the recorded calls read through `told`. Most
 * expectations are exact lists, so an extra, missing or reordered call fails as well as a wrong
 * value.
 */
import { type Flavour, loadBuild } from '#/testing/loadBuild';

/** The modules as they are in one kind of app; much is fixed when they load. */
function load(flavour: Flavour) {
  // Must run before the requires below, since they evaluate the modules for the chosen flavour.
  // Turning them into imports at the top would load them too early.
  loadBuild({ flavour });
  const {
    recordedCalls,
  }: typeof import('#/platform/services/recorder') = require('#/platform/services/recorder');
  const hub: typeof import('./AnalyticsHub') = require('./AnalyticsHub');
  const log: typeof import('./AnalyticsLog') = require('./AnalyticsLog');
  const user: typeof import('./UserAttributes') = require('./UserAttributes');
  const profile: typeof import('./ProfileAttributes') = require('./ProfileAttributes');
  const {
    marketing,
  }: typeof import('#/platform/services/marketing') = require('#/platform/services/marketing');
  // Flattens a record into one array: operation 'start' with details ['own-key'] becomes ['start',
  // 'own-key']. It reads the record when called, so call it after the actions under test.
  const told = (service: string) =>
    recordedCalls(service).map(({ operation, details }) => [operation, ...details]);
  // Exports of the hub and the user attributes are merged, and on a shared name the latter wins.
  // The log and profile modules stay whole under their own names.
  return { ...hub, ...user, log, profile, marketing, told };
}

describe('the analytics log', () => {
  it('gives every event one shape and never a name above 40 characters', () => {
    const { log, told } = load('customer');
    // Passed to two calls on purpose; the last check of this test shows that neither wrote its own
    // fields into the caller's object.
    const taps = { order: 7 };
    log.logScreen('view_order ');
    // The name has 43 characters, so the expected one loses its last three and ends in 'clic'.
    log.logEvent('contact-us-now', 'reverse_lookup_address_lets_proceed_clicked', taps);
    // The space is dropped from the event name but kept in the `action` field.
    log.logAction('menu', 'cuisine selected', taps);
    // An empty name must log nothing, which is why three entries are expected from four calls.
    log.logEventWithName('');
    expect(told('analytics log')).toEqual([
      [
        'logEvent',
        'screen_view',
        { category: 'screen', screen_name: 'view_order', cp_version: '' },
      ],
      [
        'logEvent',
        'reverse_lookup_address_lets_proceed_clic',
        { order: 7, category: 'click', screen_name: 'contact_us-now' },
      ],
      [
        'logEvent',
        'cuisineselected',
        { order: 7, category: 'click', screen_name: 'menu', action: 'cuisine selected' },
      ],
    ]);
    expect(taps).not.toHaveProperty('action');
  });

  it('reports failures with what tells of them, and without secrets', () => {
    const { log, told } = load('customer');
    // Puts the secret in two places: the query value is expected to be emptied and the `api_token`
    // field to be left out.
    log.logError('api_error', { u: '/orders?token=abc', api_token: 'abc' });
    // With no error object the report carries the text 'null', and the given name arrives as JSON,
    // hence the inner quotes.
    log.logNonFatalEvent(undefined, 'basket_validation_error');
    log.logNonFatalEvent(Object.assign(new Error('no basket'), { access_token: 'abc' }));
    const reports = told('crash reports');
    expect(reports[0]).toEqual([
      'recordError',
      '{"u":"/orders?token=","category":"api_error"}',
      'API ERROR',
    ]);
    expect(reports[1]).toEqual(['recordError', 'null', '"basket_validation_error"']);
    expect(reports[2]).toEqual([
      'recordError',
      expect.stringContaining('"message":"no basket"'),
      '"COMMON FATAL"',
    ]);
    // Searches everything recorded, so the secret would also be found under a field that the
    // checks above don't look at.
    expect(JSON.stringify([reports, told('analytics log')])).not.toContain('abc');
  });
});

describe('a product event', () => {
  it('reaches the marketing service whole, with dates apart and without missing values', () => {
    const { trackEvent, told } = load('customer');
    const at = new Date('2026-05-01T18:30:00Z');
    // The date is expected to move to `dateAttributes` as ISO text, while the null town and the
    // token vanish. The final `false` comes out as `isNonInteractive: true`.
    trackEvent('cuisine selected', { at, cuisine: 'thai', town: null, api_token: 'abc' }, false);
    expect(told('marketing')).toEqual([
      [
        'trackEvent',
        'cuisine selected',
        {
          attributes: expect.objectContaining({ cuisine: 'thai', cp_version: '' }),
          dateAttributes: { at: '2026-05-01T18:30:00.000Z' },
          isNonInteractive: true,
        },
      ],
    ]);
    expect(JSON.stringify(told('marketing'))).not.toMatch(/abc|town/);
    // The log, unlike the marketing service, keeps the date as a `Date` and the null town.
    expect(told('analytics log')).toEqual([
      ['logEvent', 'cuisineselected', { at, cuisine: 'thai', town: null }],
    ]);
    expect(told('attribution')).toEqual([]);
  });

  it('never fails its caller', () => {
    // Silences the error output that this test provokes.
    jest.spyOn(console, 'error').mockImplementation();
    const { trackEvent, inAppNotification, marketing, told } = load('market');
    // The spies replace methods on the marketing object, so they take effect only while the hub
    // calls through that object.
    for (const operation of ['trackEvent', 'onCampaignClick'] as const)
      jest.spyOn(marketing, operation).mockImplementation(() => {
        throw new Error('away');
      });
    // Neither call is wrapped, so an exception escaping from either fails the test.
    trackEvent('app_open');
    inAppNotification(() => {});
    // The last log entry is still the one for `trackEvent`, although `inAppNotification` ran after
    // it.
    expect(told('analytics log').at(-1)).toEqual([
      'logEvent',
      'failed_moengage_event',
      { error: 'Error: away', type: 'trackEvent', event: 'app_open' },
    ]);
  });
});

describe('the marketing service', () => {
  it('starts once, when a key is known', () => {
    const franchise = load('franchise');
    // Without a key the service is disabled; the first 'own-key' starts it, and the repeated one
    // must add no calls.
    for (const key of [undefined, 'own-key', 'own-key']) franchise.analyticsInitialize(key);
    expect(franchise.told('marketing')).toEqual([
      ['disable'],
      ['start', 'own-key'],
      ['startInbox', 'own-key'],
      ['enableAdIdTracking'],
    ]);
    const market = load('market');
    // This flavour starts without being handed a key; just the first call is compared.
    market.analyticsInitialize();
    expect(market.told('marketing')[0]).toEqual(['start', 'YUMVIALOCALMARKETING0001']);
  });

  it('opens the link of a campaign, and nothing else', () => {
    const { inAppNotification, marketing } = load('market');
    const open = jest.fn();
    inAppNotification(open);
    // The first three campaigns have no action, an empty link and another navigation type. Only
    // the fourth, a deep link to 'b', may reach `open`.
    marketing.campaignClicked({});
    marketing.campaignClicked({ action: { navigationType: 'deep_linking', navigationUrl: '' } });
    marketing.campaignClicked({ action: { navigationType: 'screen', navigationUrl: 'a' } });
    marketing.campaignClicked({ action: { navigationType: 'deep_linking', navigationUrl: 'b' } });
    expect(open.mock.calls).toEqual([['b', false]]);
  });

  // Each row holds the stored version, the expected return value and the marketing operations, all
  // measured against version '2.0'. No stored version sets the status alone, an older one also
  // tracks an event, and an equal one does nothing.
  it.each([
    [null, true, ['setAppStatus']],
    ['1.0', true, ['setAppStatus', 'trackEvent']],
    ['2.0', false, []],
  ])('after version %s hears of an install or update: %s', (stored, isReported, operations) => {
    const { logInstallOrUpdateAnalytics, told } = load('customer');
    expect(logInstallOrUpdateAnalytics(stored, '2.0')).toBe(isReported);
    expect(told('marketing').map(([operation]) => operation)).toEqual(operations);
  });
});

describe('what is known of the user', () => {
  // Chosen to exercise conversions: the placeholder 'NoName' becomes an empty first name, and the
  // phone number swaps its leading 0 for +44 when the country is 'GB'. The token is there to show
  // that it isn't passed on.
  const PROFILE = {
    id: 12,
    first_name: 'NoName',
    last_name: 'Khan',
    email: 'khan@mail.test',
    phone: '07700900123',
    is_subscribed_email: 'YES',
    created_at: '2026-01-05 18:30:00',
    api_token: 'abc',
  };

  it('follows the profile', () => {
    const { profile, told } = load('customer');
    profile.setUserId(PROFILE, 'GB');
    const calls = told('marketing');
    // `arrayContaining` ignores order and allows other calls, so this list covers only the
    // attributes that matter here.
    expect(calls).toEqual(
      expect.arrayContaining([
        ['setAlias', '12'],
        ['setFirstName', ''],
        ['setLastName', 'Khan'],
        ['setContactNumber', '+447700900123'],
        ['setAttribute', 'moe_unsubscribe', false],
        ['setAttribute', 'email_opt_in', 'true'],
        ['setAttribute', 'sms_opt_in', 'false'],
        ['setDateAttribute', 'created_time', '2026-01-05T18:30:00.000Z'],
      ]),
    );
    // Counts the calls whose first detail is 'subscribe', whatever their operation or value.
    expect(calls.filter(([, name]) => name === 'subscribe')).toHaveLength(3);
  });

  it('counts a sign-up as a sign-in, and keeps the session to itself', () => {
    const { profile, logLogoutAnalytics, told } = load('customer');
    // The profile, token included, is spread into the event details so that the final check can
    // prove the token is removed.
    profile.logLoginAnalytics(PROFILE, 'GB', 'sign_up', { ...PROFILE, method: 'email' });
    logLogoutAnalytics('API');
    // Compares operation and first detail only; `logout` has no details, hence `undefined`. The
    // login event has to follow the sign-up.
    expect(told('marketing').map(([operation, name]) => [operation, name])).toEqual([
      ['setUniqueId', '12'],
      ['trackEvent', 'sign_up'],
      ['trackEvent', 'login'],
      ['trackEvent', 'sign_out'],
      ['logout', undefined],
    ]);
    expect(JSON.stringify([told('marketing'), told('analytics log')])).not.toContain('abc');
  });

  // In the second row the primary address wins although it comes last. Its empty area stays empty
  // while a missing value becomes 'NA', and the latitude given as text arrives as the number 51.5.
  it.each([
    ['no address', { data: [] }, ['NA', 'NA', 'NA']],
    [
      'the primary address',
      {
        data: [
          { area: 'Soho', is_primary: 'NO' },
          { area: '', postcode: 'E1 6AN', latitude: '51.5', longitude: -0.07, is_primary: 'YES' },
        ],
      },
      ['', 'E1 6AN', { latitude: 51.5, longitude: -0.07 }, 'NA'],
    ],
    [
      'the equator',
      { data: [{ area: 'Quito', latitude: 0, longitude: -78 }] },
      ['Quito', 'NA', 'NA'],
    ],
  ])('tells of %s', (_, addresses, values) => {
    const { setUserLocationUserAttributes, told } = load('customer');
    setUserLocationUserAttributes(addresses);
    // Skips operation and attribute name and compares just the values, in the order they were
    // sent.
    expect(told('marketing').map(([, , value]) => value)).toEqual(values);
  });

  it('dates the newest order', () => {
    const { setLastOrderUserAttributes, told } = load('customer');
    // The newest date is neither first nor last, so picking by position would fail, and the
    // undefined one must be ignored. The times carry no zone: 00:30 on 1 July is expected as 23:30
    // UTC the day before, an hour's difference that the January date in the profile doesn't have.
    const dates = ['2026-05-01 09:00:00', '2026-07-01 00:30:00', undefined];
    setLastOrderUserAttributes(dates.map((order_placed_on) => ({ order_placed_on })));
    // An empty list reports that there are no previous orders and sends no date.
    setLastOrderUserAttributes([]);
    expect(told('marketing')).toEqual([
      ['setAttribute', 'previous_orders', 'true'],
      ['setDateAttribute', 'date_of_last_order', '2026-06-30T23:30:00.000Z'],
      ['setAttribute', 'previous_orders', 'false'],
    ]);
  });
});
