/*
 * Runs the whole service through requests as an app or a site would send them, and checks the
 * answers, the log and the inboxes. Each test starts a service of its own, so no state passes
 * between them. `call` sends a request and gives status and body, `register` and `signIn` get a
 * session, and `wait` moves the clock on. `service.local` is the side door, for setting faults,
 * sending pushes and reading the log.
 */
import { DEMO_PASSWORD } from './data/people.ts';
import { md5 } from './data/sites.ts';
import { masked } from './requestLog.ts';
import { createService } from './service.ts';
import { API, APP, HOUR, startService } from './testDevice.ts';

test('a device gets a session that expires, an unknown app none', async () => {
  const { call, register, wait } = startService();
  // The codes tell the cases apart: 4014 before there is any session, 4012 for one that has run
  // out, and 4011 for credentials that are refused.
  expect((await call('GET', '/consumer/store')).body.error.code).toBe(4014);
  expect((await register()).refresh_token).toBeUndefined();
  expect((await call('GET', '/consumer/store?app_name=CUSTOMER')).body.name).toBe('Tavola');

  wait(2 * HOUR);
  const late = await call('GET', '/consumer/store?app_name=CUSTOMER');
  expect([late.status, late.body.error.code]).toEqual([401, 4012]);

  const stranger = await createService().request(`${API}/oauth/client`, { method: 'POST' });
  expect((await stranger.json()).error.code).toBe(4011);
});

test('a refresh token works once, and not after signing out', async () => {
  const { call, carry, signIn, wait } = startService();
  const { refresh_token } = await signIn();
  // Two hours outlast the access token, as the first test shows, so the renewal has to work on the
  // refresh token alone.
  wait(2 * HOUR);
  const renew = (token: string) => call('POST', '/oauth/token/refresh', { refresh_token: token });

  const { data } = (await renew(refresh_token)).body;
  expect((await renew(refresh_token)).body.error.code).toBe(4011);

  // From here on the calls go out with the renewed token; the one from signing in has expired.
  carry(data.access_token);
  expect((await call('GET', '/consumer/profile')).body.first_name).toBe('Robin');
  await call('POST', '/consumer/logout');
  expect((await call('GET', '/consumer/profile')).body.error.code).toBe(4012);
  // This refresh token was never used, so it is the signing out that ended it.
  expect((await renew(data.refresh_token)).body.error.code).toBe(4011);
});

test('faults hit the requests they name, as often as they say', async () => {
  const { service, call, register } = startService();
  await register();
  const initial = '/location/initial?app_name=YUMVIA';

  // With `times: 1` the fault is used up by the first match, and the same request then gets its
  // ordinary answer.
  service.local.setFault({ mode: 'error', status: 503, path: 'location', times: 1 });
  expect((await call('GET', initial)).status).toBe(503);
  expect((await call('GET', initial)).body.country.iso).toBe('GB');

  await call('POST', 'http://local/local/faults', { mode: 'away' });
  // No status comes back here: the call fails like a fetch without a network.
  await expect(call('GET', initial)).rejects.toThrow('fetch failed');
  service.local.setFault({ mode: 'normal' });

  // The caller gives up after 10 ms, so the test never sits out the minute of delay.
  service.local.setFault({ delayMs: 60_000 });
  const hurry = service.request(API + initial, { signal: AbortSignal.timeout(10) });
  await expect(hurry).rejects.toThrow();
  // A request is logged before it is answered. The one that was away and the one given up on are
  // therefore listed too, without a status.
  expect(service.local.requests('location').map(({ status }) => status)).toEqual([
    503,
    200,
    undefined,
    undefined,
  ]);
});

test('a lost answer was worked on, one that is away was not', async () => {
  const { service, call, signIn } = startService();
  await signIn();
  const FAVOURITES = '/consumer/stores/favourites';
  // The fault lasts for one request, so the list read right after it shows what the service really
  // stored.
  const markUnder = async (mode: 'away' | 'lost') => {
    service.local.setFault({ mode, times: 1 });
    const marking = call('PUT', FAVOURITES, { favourite: 'YES', store_id: [817431] });
    await expect(marking).rejects.toThrow('fetch failed');
    return (await call('GET', FAVOURITES)).body.customer.stores;
  };
  // "away" has to come first, since the favourite that "lost" leaves behind would spoil the empty
  // list expected here.
  expect(await markUnder('away')).toEqual([]);
  expect(await markUnder('lost')).toEqual([{ id: 817431 }]);
});

// Each row holds the request, what it sends, the status and the rest of the refusal. The
// comparison is exact, so the first row also shows that a phone of 7 draws no error. A blank name
// counts as missing, an object as invalid.
test.each([
  [
    'POST /consumer/v4/register',
    { email: 'robin', first_name: ' ', last_name: {}, phone: 7 },
    422,
    {
      errors: {
        email: ['The email must be a valid email address.'],
        first_name: ['The first name field is required.'],
        last_name: ['The selected last name is invalid.'],
      },
    },
  ],
  [
    'POST /takeaway/shorturl',
    undefined,
    422,
    { errors: { shortUrl: ['The shortUrl field is required.'] } },
  ],
  [
    'GET /consumer/customer_notify_log?page=0',
    undefined,
    422,
    { errors: { page: ['The selected page is invalid.'] } },
  ],
  [
    'POST /consumer/login',
    'no fields',
    400,
    { error: { code: 400, message: 'The request could not be read.' } },
  ],
  [
    'POST /oauth/client',
    { platform_id: 3, product_id: 1 },
    401,
    { error: { code: 4014, message: 'Missing: auth_type, uuid.' } },
  ],
])('%s refuses %j', async (request, sent, status, refusal) => {
  const { call, register } = startService();
  // With a session in place, a refusal is about what was sent and not about a missing session.
  await register();
  const [method = '', path = ''] = request.split(' ');
  expect(await call(method, path, sent)).toEqual({
    status,
    body: { outcome: 'failure', ...refusal },
  });
});

test('the list of requests shows no token and no password', async () => {
  const { service, call, signIn } = startService();
  const { access_token, refresh_token } = await signIn();
  await call('POST', '/oauth/token/refresh', { refresh_token });
  await call(
    'GET',
    `/consumer/customer_notify_log?token=of-the-phone&api_token=${APP['api-token']}`,
  );
  // The same body goes out under two content types, because the log masks field by field where it
  // can read fields and otherwise keeps only the length.
  for (const type of ['application/x-www-form-urlencoded', 'text/plain']) {
    const headers = { 'content-type': type, cookie: `session=${access_token}` };
    await service.request(`${API}/consumer/login`, {
      method: 'POST',
      headers,
      body: 'email=a&password=in-a-form',
    });
  }

  const shown = JSON.stringify((await call('GET', 'http://local/local/requests')).body);
  const secrets = [
    access_token,
    refresh_token,
    APP['api-token'],
    md5(DEMO_PASSWORD),
    'of-the-phone',
    'in-a-form',
  ];
  // Filtering, rather than checking one by one, makes a failure print the very values that leaked.
  expect(secrets.filter((secret) => shown.includes(secret))).toEqual([]);
  // The header is masked as a whole, so the expected digest has to cover "Bearer " as well as the
  // token.
  expect(service.local.requests('refresh')).toMatchObject([
    {
      headers: { authorization: masked(`Bearer ${access_token}`) },
      body: { refresh_token: masked(refresh_token) },
    },
  ]);
  expect(masked(access_token)).not.toBe(masked(refresh_token));
});

test('a search lists what delivers to a place, as open as the clock there says', async () => {
  const { call, register, wait } = startService();
  await register();
  const search = async (place: string) => {
    const { body } = await call('GET', `/franchise/v2/takeaway/list?app_name=FRANCHISE&${place}`);
    return body;
  };
  const york = await search('postcode=YO1%209TA');
  expect(york.value.town).toBe('York');
  expect(york.data.length).toBeGreaterThan(20);
  // A place that nobody delivers to gives an empty list, not an error.
  expect((await search('postcode=DL8%203QX')).data).toEqual([]);

  const statusOf = async (place: string, name: string) => {
    // Registers anew each time, because the waits between the calls outlast a session.
    await register();
    const { data } = await search(place);
    return data.find((store: { name: string }) => store.name === name).store_status.delivery;
  };
  expect(await statusOf('postcode=AA1%201AA', 'Smash Yard')).toBe('open');
  expect(await statusOf('town=cork', 'Shandon Woodfire')).toBe('closed');
  // Half past one at night: still Wednesday's business.
  wait(12 * HOUR);
  expect(await statusOf('town=york', 'Smash Yard')).toBe('open');
  wait(3 * HOUR);
  // Three hours after half past one it is half past four, and last night's business is over.
  expect(await statusOf('town=york', 'Smash Yard')).toBe('closed');
});

test('a push reaches the pages that listen and the inbox of its device', async () => {
  const { service, call, register } = startService();
  await register();
  const inbox = '/consumer/customer_notify_log?app_name=FRANCHISE&page=1&token=';
  expect((await call('GET', `${inbox}nobody`)).body.errors.token).toEqual([
    'The selected token is invalid.',
  ]);

  // Two devices are needed to show that a push to one leaves the other's inbox alone.
  for (const token of ['phone', 'tablet']) {
    await call('POST', '/consumer/customer_device_registration', { token, device: 'ANDROID' });
  }
  const stream = await service.request('http://local/local/pushes?token=phone', {
    headers: { accept: 'text/event-stream' },
  });
  const reader = stream.body?.getReader();
  // The first read takes what the stream sends on opening, so that the next one gets the push.
  // Listening starts before the push is sent.
  await reader?.read();
  service.local.push({ token: 'phone', notification: { title: 'On its way' } });

  expect(new TextDecoder().decode((await reader?.read())?.value)).toContain('On its way');
  expect((await call('GET', `${inbox}phone`)).body.data[0].title).toBe('On its way');
  // The tablet's inbox isn't empty either: `data[0]` has to exist for this line to pass.
  expect((await call('GET', `${inbox}tablet`)).body.data[0].title).not.toBe('On its way');
});

test('a site finds its configuration and style sheet by the digest of its host', async () => {
  const { service } = startService();
  // The host that is meant stands as the first part of the path, behind the service's own address.
  const files = 'http://local/files-sit.yumvia.test';
  const address = `${files}/init/config/sit/${md5('sit-tavola.test')}.json?1`;
  const config = await service.request(address);
  expect(config.headers.get('access-control-allow-origin')).toBe('*');
  expect(await config.json()).toMatchObject({ landing_page: '/', franchise: { name: 'Tavola' } });

  // Here the digest covers the host with "yum_via_css" joined straight on, unlike the
  // configuration, which goes by the host alone.
  const sheet = `${files}/live/${md5('sit-munchara.testyum_via_css')}/css/responsive.css?1`;
  expect(await (await service.request(sheet)).text()).toContain('--navColor: #');
});

// A browser asks leave before it sends headers like those of the app to another origin. The file
// host refuses them and the preflight alike, though the plain GET in the test above gets through;
// the API refuses a header that it doesn't know.
test.each([
  ['files.yumvia.test/live/a/css/responsive.css', 'GET', APP],
  ['files.yumvia.test/live/a/css/responsive.css', 'OPTIONS', {}],
  ['api.yumvia.test/consumer/store', 'GET', { ...APP, 'x-new': '1' }],
])(
  'as a browser on another origin would, refuses %s by %s with %j',
  async (address, method, headers) => {
    const { service } = startService();
    expect((await service.request(`http://local/${address}`, { method, headers })).status).toBe(
      403,
    );
  },
);

test('an endpoint that is missing is named in the answer and in the log', async () => {
  // The spy keeps the expected error out of the test output and records it for the check below.
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { call, service } = startService();
  // No device is registered here, so a missing endpoint is reported even without a session.
  const { status, body } = await call('GET', '/consumer/moon');
  expect([status, body.error.message]).toEqual([
    404,
    'No such endpoint: GET api.yumvia.test /consumer/moon',
  ]);
  expect(log).toHaveBeenCalledWith(body.error.message);
  expect(service.local.unknownPaths()).toEqual(['GET api.yumvia.test /consumer/moon']);
  log.mockRestore();
});
