/*
 * Runs the item sheet inside a group order and reads the outcome from the basket, the banners and
 * the pages opened. Each test starts its own app, opens one menu and only then creates or joins
 * the group, because the sheet puts a name on an item only while a group order is on. Actions go
 * straight to the store, and time is then passed so that their effects can finish.
 */
import { getGroupOrderStatus } from '#/AppModules/BasketModule/BasketActions';
import {
  createGroupOrder,
  setParticipantJoin,
  updateGroupOrderStatus,
} from '#/AppModules/BasketModule/BasketGroupActions';
import { basketOf, openDish, openSheet } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';

async function openGroupMenu({ isGuest = false } = {}) {
  const app = inTheUK(await startApp());
  if (!isGuest) await app.signIn();
  await openMenu(app, V3_STORE_ID);
  return app;
}

async function act(app: App, action: Parameters<App['store']['dispatch']>[0]) {
  app.store.dispatch(action);
  await app.pass(3000);
}

const notes = (app: App) => basketOf(app)?.item?.map(({ comments }) => comments);

it('names the host on his items, and asks before the last one ends the group', async () => {
  const app = await openGroupMenu();
  await act(app, createGroupOrder(LINK, 'Lunch'));
  await (await openDish(app, 'Fries')).press();
  expect(notes(app)).toEqual(['Ordered by Robin.']);

  const line = await openSheet(app, {
    itemDetail: basketOf(app)?.item?.[0],
    isFromBasketScreen: true,
  });
  // Takes the only item down to none, so the press would empty the basket and is met with a
  // question first.
  await line.tap('Remove Fries');
  await line.press();
  await line.tap('CANCEL');
  expect(notes(app)).toHaveLength(1);
  // After CANCEL the sheet still stands at none, so a second press asks again without another tap
  // on Remove.
  await line.press();
  await line.tap('OK');
  await line.wait(3000);
  expect(basketOf(app)?.item ?? []).toEqual([]);
});

it.each([
  ['fr', 'Commande par Robin.'],
  // Of Chinese words the kitchen could read none.
  ['zh', 'Ordered by Robin.'],
])('names the guest once and in plain letters, in %s', async (code, owner) => {
  const app = await openGroupMenu();
  await act(app, createGroupOrder(LINK, 'Lunch'));
  const { LOCALIZATION_STRINGS: texts } = await import(
    '#/K3VBaseModule/Localization/LocalizationStrings'
  );
  // The words before the name are looked up when the dish is added, so the language must change
  // before the press.
  texts.setLanguage(code);
  await (await openDish(app, 'Fries')).press();
  expect(notes(app)).toEqual([owner]);

  const line = await openSheet(app, {
    itemDetail: basketOf(app)?.item?.[0],
    isFromBasketScreen: true,
  });
  line.fireEvent.press(line.getByText(` ${owner}`));
  await line.wait(500);
  // The new text already begins with the owner's words. The sheet finds them in the note and
  // doesn't put them in front a second time.
  line.fireEvent.changeText(line.getByTestId(/instruction_text_input/), `${owner} Sans sel`);
  line.fireEvent.press(line.getByTestId(/add_instruction_button/));
  await line.wait(3000);
  expect(notes(app)).toEqual([`${owner} Sans sel`]);
});

it('adds nothing to a locked group, and leads whoever has joined it back to the menu', async () => {
  const host = await openGroupMenu();
  await act(host, createGroupOrder(LINK, 'Lunch'));
  await act(host, updateGroupOrderStatus('LOCKED'));
  await (await openDish(host, 'Fries')).press();
  expect([host.banners, basketOf(host)]).toEqual([[expect.stringContaining('Unlock')], null]);

  // A guest has no profile here, so the name on the item comes from what he gave on joining: Sam.
  const app = await openGroupMenu({ isGuest: true });
  const data = { name: 'Lunch', longUrl: LINK, service_type: 'delivery', platform: 'ANDROID' };
  const url = `/cart/group?storeId=${V3_STORE_ID}`;
  const group = await app.send<{ resourceId: string }>({ method: 'POST', url, data });
  const groupId = String(group?.resourceId);
  await act(
    app,
    setParticipantJoin({ groupId, participantName: 'Sam', participantID: '123456789' }),
  );
  await (await openDish(app, 'Fries')).press();
  expect(notes(app)).toEqual(['Ordered by Sam.']);

  // The group is locked at the service, as its host would do it, and the app then asks for the
  // status.
  await app.send({ method: 'PUT', url: `/cart/group/${groupId}`, data: { status: 'LOCKED' } });
  await act(app, getGroupOrderStatus());
  const { setGlobalBannerHost } = await import('#/K3VBaseModule/Messages/banners');
  const showMessage = jest.fn();
  // Replaced only now, so that the mock counts just the banners of the last attempt. The
  // comparison demands exactly one.
  setGlobalBannerHost({ showMessage });
  await (await openDish(app, 'Fries')).press();
  // The page changes below the banner, which alone tells him that he is out of the group.
  const message = expect.stringContaining('closed this group order');
  expect(showMessage.mock.calls).toEqual([[expect.objectContaining({ message, duration: 4000 })]]);
  expect(app.opened()).toContain('menu_screen');
  expect(app.store.getState().basketState.groupParticipant).toBe(false);
});
