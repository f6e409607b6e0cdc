import { getSelectedAddressFromAFP } from '#/AppModules/MenuModule/MenuActions';
import { getPreorderSlotsFormAPISAction } from '#/AppModules/PreorderModule/PreorderActions';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { DEMO_ADDRESSES } from '../../../../../service/data/addresses';
import { ASK_POSTCODE_STORE_ID } from '../../../../../service/data/storesAroundYork';
import type { AddressRecord } from '../../AddressModels';

const { home, outsideEveryArea } = DEMO_ADDRESSES;

async function openModal(picked?: AddressRecord, launch?: Launch) {
  const app = await startApp(launch);
  await openMenu(app, ASK_POSTCODE_STORE_ID);
  app.store.dispatch(getPreorderSlotsFormAPISAction({ storeId: ASK_POSTCODE_STORE_ID }));
  await app.until(({ preorderState }) => preorderState.preorderData);
  if (picked)
    app.store.dispatch(
      getSelectedAddressFromAFP({ addressObj: picked, addressText: picked.postcode }),
    );
  const { AskForPostcodeModal } = await import('./AskForPostcodeModal');
  const onClose = jest.fn();
  const page = await drawInApp(app, <AskForPostcodeModal isVisible onClose={onClose} />);
  async function press(role: string, name: RegExp) {
    page.fireEvent.press(page.getByRole(role, { name }));
    await page.act(() => app.pass(2000));
  }
  const cannotConfirm = () => page.queryByRole('button', { name: /confirm/i, disabled: true });
  return { app, page, onClose, press, cannotConfirm, state: () => app.store.getState() };
}

test('a served address closes it once, and becomes the place of the order', async () => {
  const { app, onClose, press, state } = await openModal(home);
  await press('button', /confirm/i);

  expect(onClose).toHaveBeenCalledTimes(1);
  const fetches = app.actions.filter(({ type }) => type === 'fetch_delivery_address_by_postcode');
  expect(fetches).toMatchObject([{ postcode: home.postcode }]);
  expect(state().addressState).toMatchObject({
    deliveryAddress: { id: home.id },
    selectedAddress: { postCode: home.postcode },
  });
});

test("a refusal shows the takeaway's words, and leaves only another address", async () => {
  const { app, page, onClose, press, cannotConfirm, state } = await openModal(outsideEveryArea);
  await press('button', /confirm/i);

  expect(page.getByText(`${state().addressState.postcodeLookupResponse?.message}`)).toBeTruthy();
  expect(cannotConfirm()).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();
  await press('button', /postcode/i);
  expect(state().menuState.showSelectAddressPopup).toBe(true);
  const other = { addressObj: home, addressText: home.postcode };
  await page.act(async () => app.store.dispatch(getSelectedAddressFromAFP(other)));
  expect(cannotConfirm()).toBeNull();
});

test('whoever looks for another address meanwhile is not torn away by the answer about the first', async () => {
  const { app, onClose, press, cannotConfirm, state } = await openModal(home);
  app.service.local.setFault({ path: 'lookup/delivery/ask', delayMs: 3000 });
  await press('button', /confirm/i);
  await press('button', /postcode/i);
  expect(state().addressState.postcodeLookupResponse?.status).toBe('SUCCESS');
  expect(onClose).not.toHaveBeenCalled();
  expect(cannotConfirm()).toBeTruthy();
});

test('collection needs no address, and the question for a rating waits for the answer', async () => {
  const { app, page, onClose, press, cannotConfirm, state } = await openModal();
  expect(cannotConfirm()).toBeTruthy();
  await page.act(() => app.store.dispatch(showQuickReviewFeedbackAction(true)));
  expect(state().appState.showQuickReviewFeedbackPopup).toBe(false);

  await press('radio', /collection/i);
  await press('button', /confirm/i);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(app.service.local.requests('delivery/ask')).toEqual([]);
  expect(state().appState.showQuickReviewFeedbackPopup).toBe(true);
});

const TAKEAWAY = 'takeaways.cluck-crumb';
const CLOSED = { [`${TAKEAWAY}.store_status`]: { delivery: 'closed', collection: 'closed' } };
const DAYS_ONLY = { [`${TAKEAWAY}.set_preorder_to_select_date_only`]: 'ENABLED' };

/** On a Friday at noon. */
const onFriday = (settings = {}) =>
  openModal(undefined, { time: '2026-06-05T12:00:00+01:00', settings });

test('a closed takeaway offers no time for now', async () => {
  const { page } = await onFriday(CLOSED);
  expect(page.getByRole('radio', { name: /currently unavailable/, disabled: true })).toBeTruthy();
  expect(page.getByRole('button', { name: 'Date: 05-06-2026' })).toBeTruthy();
});

test('where only a day is asked for, the chosen one stays', async () => {
  const { page, press, state } = await onFriday(DAYS_ONLY);
  await press('radio', /collection/i);
  await press('button', /^Date: 05-06-2026/);
  await press('button', /Tuesday 9 June/);
  expect(page.getByRole('button', { name: 'Date: 09-06-2026' })).toBeTruthy();
  expect(page.queryByRole('button', { name: /^Time/ })).toBeNull();
  await press('button', /confirm/i);
  expect(state().preorderState.chosenTime?.slot).toMatch(/^2026-06-09 \d\d:\d\d$/);
});

test.each([
  ['a day and its time', {}],
  ['only a day', DAYS_ONLY],
])('%s can be chosen while the takeaway’s times come once more', async (_, settings) => {
  const { app, page, press } = await onFriday(settings);
  async function comeAgain() {
    app.store.dispatch(getPreorderSlotsFormAPISAction({ storeId: ASK_POSTCODE_STORE_ID }));
    await page.act(() => app.pass(2000));
  }
  await press('radio', /for later/);
  await press('button', /^Date/);
  await comeAgain();
  await press('button', /Tuesday 9 June/);
  await comeAgain();
  expect(page.getByRole('button', { name: 'Date: 09-06-2026' })).toBeTruthy();
});
