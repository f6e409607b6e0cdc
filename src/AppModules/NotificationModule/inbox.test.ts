import { deviceRegistrationAction } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { type Launch, startApp } from '#/testing/startApp';
import type { Fault } from '../../../service/faults';
import {
  clearAllNotificationAction,
  deleteNotificationAction,
  getMoeNotificationAction,
  getNotificationsAction,
} from './NotificationActions';

const TOKEN = 'device-1';
const HOST = 'ember-dough.test';
const LOG = 'customer_notify_log';
const FIRST_TITLES = ['Friday is pizza day', 'New near you', 'Welcome!'];
const NO_CONNECTION = expect.stringContaining('We can’t connect');
/** Longer than any request here takes. */
const A_WHILE = 3000;

beforeEach(() => {
  // A muted failure goes there alone.
  jest.spyOn(console, 'warn').mockImplementation();
});

async function launch(options?: Launch) {
  const app = await startApp(options);
  const { selectInboxLook, selectInboxRows } = await import('./NotificationSelectors');
  const { marketingInbox } = await import('#/platform/services/marketingInbox');
  const { dispatch, getState } = app.store;
  const rows = () => selectInboxRows(getState());
  const idOf = (title: string) => rows().find((row) => row.title === title)?.id ?? '';

  async function settle(action: Parameters<typeof dispatch>[0]) {
    dispatch(action);
    await app.pass(A_WHILE);
  }
  return {
    ...app,
    marketingInbox,
    idOf,
    look: () => selectInboxLook(getState()),
    titles: () => rows().map(({ title }) => title),
    register: () => settle(deviceRegistrationAction(TOKEN)),
    load: (page = 1, token = TOKEN) => settle(getNotificationsAction(HOST, token, page)),
    pressDelete: (title: string) => dispatch(deleteNotificationAction(idOf(title), HOST, TOKEN)),
    clear: () => settle(clearAllNotificationAction(HOST, TOKEN)),
    receiveNews(count: number) {
      for (let at = 1; at <= count; at++)
        app.service.local.push({ notification: { title: `News ${at}` } });
    },
    receiveCampaign(title: string, display = 'true') {
      marketingInbox.receive({ notification: { title }, data: { campaign_id: title, display } });
      return settle(getMoeNotificationAction());
    },
  };
}

/** The service knows the device, and the first page is there. */
async function openInbox() {
  const app = await launch();
  await app.register();
  await app.load();
  return app;
}

describe('loading', () => {
  it('adds further pages to the list and starts over with the first', async () => {
    const { receiveNews, load, titles } = await openInbox();
    receiveNews(9);
    await load();
    await load(2);
    expect(titles()).toHaveLength(12);
    expect(titles().slice(-3)).toEqual(FIRST_TITLES);
    await load();
    expect(titles()).toHaveLength(10);
  });

  it.each([
    ['customer', true],
    ['market', false],
  ] as const)('in the %s app names the takeaway’s host: %s', async (flavour, isNamed) => {
    const { load, service } = await launch({ flavour });
    await load();
    expect(JSON.stringify(service.local.requests(LOG)).includes(HOST)).toBe(isNamed);
  });

  it('is not empty before the device is known and the service has said so', async () => {
    const { look, load, register, service, store, clear } = await launch();
    expect(look()).toBe('loading');

    service.local.setFault({
      mode: 'away',
      path: 'registration',
      delayMs: A_WHILE + 1000,
      times: 1,
    });
    store.dispatch(deviceRegistrationAction(TOKEN));
    await load();
    expect(look()).toBe('loading');
    await load();
    expect(look()).toBe('failed');

    await register();
    service.local.setFault({ mode: 'away', path: LOG, times: 1 });
    await load();
    expect(look()).toBe('failed');
    await load();
    expect(look()).toBe('filled');
    await clear();
    expect(look()).toBe('empty');
  });

  it('stops waiting on a device that gets no token', async () => {
    const { look, pass } = await launch();
    await pass(15_000);
    expect(look()).toBe('empty');
  });

  it('shows an empty inbox, and no error, to a device that the service has forgotten', async () => {
    const { load, look, banners } = await openInbox();
    await load(1, 'stranger');
    expect([look(), banners]).toEqual(['empty', []]);
  });

  it.each<Fault>([
    { mode: 'away' },
    { mode: 'replaced', body: { current_page: 1, data: 'none' } },
    { mode: 'replaced', body: [] },
  ])('keeps its rows and says so when a page can’t be loaded: %j', async (fault) => {
    const { load, titles, service, banners } = await openInbox();
    service.local.setFault({ ...fault, path: LOG });
    await load();
    expect([titles(), banners]).toEqual([FIRST_TITLES, [NO_CONNECTION]]);
  });

  it('stores no row that is damaged', async () => {
    const { load, service, store } = await openInbox();
    const sound = { id: 9, title: 2026, message: null };
    const damaged = [null, 'text', [], {}, { id: 1, title: {} }, { id: 2, created_at: 5 }];
    const body = { current_page: '1', last_page: '1', data: [...damaged, sound] };
    service.local.setFault({ mode: 'replaced', body, path: LOG });
    await load();
    expect(store.getState().notificationState.notificationsList).toEqual([sound]);
  });

  it('takes each marketing message once, and only those meant for the inbox', async () => {
    const { receiveCampaign, titles } = await launch();
    await receiveCampaign('Half price');
    await receiveCampaign('Hidden', 'false');
    await receiveCampaign('Free drink');
    expect(titles()).toEqual(['Free drink', 'Half price']);
  });
});

describe('deleting', () => {
  it('keeps further pages, and shows each row once', async () => {
    const { receiveNews, load, titles, pressDelete, pass } = await openInbox();
    receiveNews(20);
    await load();
    await load(2);
    pressDelete('News 1');
    await pass(A_WHILE);
    expect(titles()).toHaveLength(20);
    expect(titles().at(-1)).toBe(FIRST_TITLES[0]);
  });

  it.each<[Fault, unknown]>([
    [{ mode: 'replaced', body: { outcome: 'failure' }, path: `${LOG}/` }, NO_CONNECTION],
    [{ mode: 'error', path: `${LOG}/` }, expect.stringContaining('on our side')],
    [{ mode: 'away', path: `${LOG}/` }, NO_CONNECTION],
    [{ mode: 'away' }, NO_CONNECTION],
  ])('brings the row back and says so: %j', async (fault, said) => {
    const { titles, service, pressDelete, pass, banners } = await openInbox();
    service.local.setFault(fault);
    pressDelete('New near you');
    expect(titles()).not.toContain('New near you');
    await pass(100);
    expect([titles(), banners]).toEqual([FIRST_TITLES, [said]]);
  });

  it.each([
    ['lost', false, 'Deleted'],
    ['away', true, NO_CONNECTION],
  ] as const)(
    'without an answer (%s) looks for the row on all pages',
    async (mode, isKept, said) => {
      const { receiveNews, titles, service, pressDelete, pass, banners } = await openInbox();
      receiveNews(10);
      service.local.setFault({ mode, path: `${LOG}/` });
      pressDelete('Welcome!');
      await pass(A_WHILE);
      expect([titles().includes('Welcome!'), banners]).toEqual([isKept, [said]]);
    },
  );

  it('settles two quick deletes each by itself', async () => {
    const { titles, service, pressDelete, idOf, pass, banners } = await openInbox();
    service.local.setFault({ mode: 'error', path: `${LOG}/${idOf('Welcome!')}`, delayMs: 1000 });
    pressDelete('Welcome!');
    pressDelete('New near you');
    await pass(500);
    expect(titles()).toEqual(['Friday is pizza day']);
    await pass(A_WHILE);
    expect(titles()).toEqual(['Friday is pizza day', 'Welcome!']);
    expect(banners).toHaveLength(2);
  });

  it('takes no page that was asked for before the inbox was cleared', async () => {
    const { service, load, clear, pass, look } = await openInbox();
    const body = { current_page: 1, last_page: 1, data: [{ id: 1, title: 'Welcome!' }] };
    service.local.setFault({ mode: 'replaced', body, path: LOG, times: 1, delayMs: 3 * A_WHILE });
    await load();
    await clear();
    await pass(2 * A_WHILE);
    expect(look()).toBe('empty');
  });

  it('hides no row after a launch that ended in the middle of it', async () => {
    const { service, pressDelete, restart } = await openInbox();
    service.local.setFault({ mode: 'away', path: LOG, delayMs: 10_000 });
    pressDelete('Welcome!');
    const { store } = await restart();
    const { selectInboxRows } = await import('./NotificationSelectors');
    expect(selectInboxRows(store.getState())).toHaveLength(3);
  });

  it.each<[Fault, number, unknown]>([
    [{ mode: 'normal' }, 0, 'All notifications deleted'],
    [{ mode: 'lost' }, 0, 'All notifications deleted'],
    [{ mode: 'away' }, 4, NO_CONNECTION],
    [{ mode: 'replaced', body: { outcome: 'failure' } }, 4, NO_CONNECTION],
  ])('clears both sources or neither: %j', async (fault, left, said) => {
    const { titles, service, clear, receiveCampaign, marketingInbox, banners } = await openInbox();
    await receiveCampaign('Half price');
    service.local.setFault({ ...fault, path: 'bulk' });
    await clear();
    expect([titles().length, banners]).toEqual([left, [said]]);
    expect(await marketingInbox.fetch()).toMatchObject({ messages: { length: left ? 1 : 0 } });
  });
});
