/*
 * Runs the access request through a started app and its store, with the service made to fail once,
 * so the modal's two outcomes can be seen in one sitting.
 */
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { APPROVAL_STORE_ID } from '../../../../../service/data/storesAllNight';
import { setMenuRestriction } from '../../MenuActions';

it('takes a request for access, again after one that got lost', async () => {
  const app = await startApp();
  await app.signIn();
  await showTakeaway(app, APPROVAL_STORE_ID);
  const { MenuRestrictionModal } = await import('./MenuRestrictionModal');
  const page = await drawInApp(app, <MenuRestrictionModal />);
  // Nothing is drawn until the restriction is set in the store.
  expect(page.toJSON()).toBeNull();
  page.act(() => app.store.dispatch(setMenuRestriction(true)));

  const request = () => page.fireEvent.press(page.getByText('Request access'));
  // The fault is spent after one call, so the first request fails and the second gets through.
  app.service.local.setFault({ mode: 'garbled', path: 'customer-approval', times: 1 });
  request();
  // The sent text stands before any reply has come; the failure then takes it back and raises a
  // banner.
  expect(page.queryByText('Request sent')).not.toBeNull();
  await page.act(() => app.until(() => app.banners.length > 0));
  expect(page.queryByText('Request sent')).toBeNull();

  request();
  await page.act(() => app.pass(5000));
  expect(page.queryByText('Request sent')).not.toBeNull();
  // Still the banner of the first request; the second added none.
  expect(app.banners).toHaveLength(1);

  page.fireEvent.press(page.getByLabelText('Close'));
  expect(app.opened()).toBe('takeaway_list_screen');
});
