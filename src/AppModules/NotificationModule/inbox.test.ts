import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { startApp } from '#/testing/startApp';
import { deviceRegistrationAction } from '../PushNotificationModule/PushNotificationActions';
import {
  clearAllNotificationAction,
  deleteNotificationAction,
  getMoeNotificationAction,
  getNotificationsAction,
} from './NotificationActions';

const { LOADING, FAILURE, SUCCESS } = UI_STATE_TYPES;
const TOKEN = 'device-1';
const LOG = 'customer_notify_log';
const FIRST_TITLES = ['Friday is pizza day', 'New near you', 'Welcome!'];

beforeEach(() => {
  // The generic phrase goes there alone.
  jest.spyOn(console, 'warn').mockImplementation();
});

/** An app whose device the service knows, with a banner host that keeps what it is told. */
async function launch() {
  const app = startApp();
  await app.store.persistor.restored;
  const { setGlobalBannerHost }: typeof import('#/K3VBaseModule/Messages/banners') =
    require('#/K3VBaseModule/Messages/banners');
  const { marketingInbox }: typeof import('#/platform/services/marketingInbox') =
    require('#/platform/services/marketingInbox');
  const said: string[] = [];
  setGlobalBannerHost({ showMessage: ({ message }) => said.push(message) });
  app.store.dispatch(deviceRegistrationAction(TOKEN));
  await app.until((state) => state.pushNotificationState.fcmDeviceRegistrationResponse);

  const inbox = () => app.store.getState().notificationState;
  const titles = () => inbox().notificationsList?.map(({ title }) => title);
  async function load(page = 1, token = TOKEN) {
    app.store.dispatch(getNotificationsAction(undefined, token, page));
    await app.until((state) => state.notificationState.loadState !== LOADING);
  }
  const marketingRows = () => app.store.getState().pushNotificationState.brazeNotificationList;
  async function receiveCampaign(title: string, display = 'true') {
    const push = { notification: { title, body: '' }, data: { campaign_id: title, display } };
    marketingInbox.receive(push);
    app.store.dispatch(getMoeNotificationAction());
    await app.until((state) => state.notificationState.moeNotificationId === title);
  }
  return { ...app, said, inbox, titles, load, marketingInbox, marketingRows, receiveCampaign };
}

it('adds further pages to the list and starts over with the first', async () => {
  const { service, load, inbox, titles } = await launch();
  for (let at = 1; at <= 9; at++) service.local.push({ notification: { title: `News ${at}` } });
  await load();
  expect(inbox()).toMatchObject({ currentPage: 1, totalPage: 2 });
  await load(2);
  expect(titles()).toHaveLength(12);
  expect(titles()?.slice(-3)).toEqual(FIRST_TITLES);
  await load();
  expect(titles()).toHaveLength(10);
});

it('keeps further pages when a row is deleted, and shows each row once', async () => {
  const { service, load, inbox, titles, store, until } = await launch();
  const { withoutRepeats }: typeof import('./Utils/inboxRows') = require('./Utils/inboxRows');
  for (let at = 1; at <= 20; at++) service.local.push({ notification: { title: `News ${at}` } });
  await load();
  await load(2);
  const last = inbox().notificationsList?.at(-1)?.id ?? '';
  store.dispatch(deleteNotificationAction(last, undefined, TOKEN));
  await until(() => titles()?.at(-1) === FIRST_TITLES[0]);
  expect(withoutRepeats(inbox().notificationsList ?? [])).toHaveLength(20);
});

it('shows an empty inbox, and no error, to a device that the service doesn’t know', async () => {
  const { load, titles, said } = await launch();
  await load();
  expect(titles()).toEqual(FIRST_TITLES);
  await load(1, 'stranger');
  expect(titles()).toEqual([]);
  expect(said).toEqual([]);
});

it('keeps what it has when a page can’t be loaded', async () => {
  const { load, titles, service, inbox } = await launch();
  await load();
  service.local.setFault({ mode: 'error', path: LOG });
  await load();
  expect(inbox().loadState).toBe(FAILURE);
  expect(titles()).toEqual(FIRST_TITLES);
});

it.each([
  ['is refused', { mode: 'replaced', body: { outcome: 'failure' } }],
  ['fails', { mode: 'error' }],
] as const)('brings a row back when deleting it %s', async (_, fault) => {
  const { load, titles, service, store, until, inbox } = await launch();
  await load();
  const id = inbox().notificationsList?.[0]?.id ?? '';
  service.local.setFault({ ...fault, path: `${LOG}/${id}`, times: 1 });
  store.dispatch(deleteNotificationAction(id, undefined, TOKEN));
  expect(titles()).toEqual(FIRST_TITLES.slice(1));
  await until(() => titles()?.length === 3);

  store.dispatch(deleteNotificationAction(id, undefined, TOKEN));
  await until(() => service.local.requests(LOG).at(-1)?.method === 'GET');
  await until((state) => state.notificationState.loadState === SUCCESS);
  expect(titles()).toEqual(FIRST_TITLES.slice(1));
});

it('clears both sources, but nothing when the service refuses', async () => {
  const {
    load,
    titles,
    service,
    store,
    until,
    receiveCampaign,
    marketingRows,
    said,
    marketingInbox,
  } = await launch();
  await load();
  await receiveCampaign('Half price');
  service.local.setFault({
    mode: 'replaced',
    body: { outcome: 'failure' },
    path: 'bulk',
    times: 1,
  });
  store.dispatch(clearAllNotificationAction(undefined, TOKEN));
  await until(() => service.local.requests('bulk')[0]?.status);
  await new Promise((done) => setTimeout(done, 20));
  expect([titles()?.length, marketingRows().length, said.length]).toEqual([3, 1, 0]);

  store.dispatch(clearAllNotificationAction(undefined, TOKEN));
  await until(() => titles()?.length === 0);
  expect(marketingRows()).toEqual([]);
  expect(await marketingInbox.fetch()).toEqual({ messages: [] });
  expect(said).toContain('All notifications deleted');
});

it('takes each marketing message once, and only those meant for the inbox', async () => {
  const { receiveCampaign, marketingRows } = await launch();
  await receiveCampaign('Half price');
  await receiveCampaign('Hidden', 'false');
  await receiveCampaign('Free drink');
  expect(marketingRows().map(({ title }) => title)).toEqual(['Free drink', 'Half price']);
});
