/*
 * Runs the quick review popup inside a started app and checks when it asks about an order and when
 * it keeps quiet. Each test begins with show(), which brings the app to a state in which asking is
 * allowed. Orders then arrive through bring(), or through the local service where its own answer
 * matters. What the popup does is read from the page, from the recorded actions and from the
 * store.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { updateReviewActionLocally } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { getVersionUpdateSuccessAction } from '#/AppModules/UpdateModule/UpdateActions';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { onHideSplashScreenAction } from '#/K3VBaseModule/UIState/UIStateActions';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { closeOrder, placeOrder } from '#/testing/orders';
import { startApp } from '#/testing/startApp';
import {
  getRecentOrders,
  getRecentOrdersSuccessAction,
} from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { postReviewAction } from '../../ReviewActions';

/**
 * An order that the popup may ask about. The id goes into the store's name, so finished(7) is
 * asked about as "Tavola 7?" and a test can tell which order is on show. Without a second argument
 * it has no review yet.
 */
const finished = (id: number, review: object | null = null) => ({
  id,
  status: '4',
  review,
  order_placed_on: '2026-06-05 12:00:00',
  store: { id: 819001, name: `Tavola ${id}` },
});

/**
 * Meets the conditions of useReviewOrder before anything is drawn: a customer is signed in, the
 * takeaway list is in front and the splash screen is gone. Leave one out and the tests that expect
 * silence would pass for the wrong reason.
 */
async function show() {
  const app = inTheUK(await startApp());
  const { reviewWorkers } = await import('../../ReviewSaga');
  await app.load(reviewWorkers);
  await app.signIn();
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('takeaway_list_screen', {});
  app.store.dispatch(onHideSplashScreenAction());
  const { QuickReviewFeedback } = await import('./QuickReviewFeedback');
  const page = await drawInApp(app, <QuickReviewFeedback />);
  // Delivers a list and raises the popup's flag in one act, so both are in place before the test
  // looks. The first order counts as the newest.
  async function bring(...orders: ReturnType<typeof finished>[]) {
    await page.act(async () => {
      app.store.dispatch(getRecentOrdersSuccessAction({ data: orders }));
      app.store.dispatch(showQuickReviewFeedbackAction(true));
    });
  }
  // The 2000 ms outlast both the 100 ms after which closePopUp forgets the order and the 1500 ms
  // it hands to useLeadingPress, so a later press isn't held back by an earlier one.
  async function press(role: 'button' | 'radio', name: string) {
    page.fireEvent.press(page.getByRole(role, { name }));
    await page.act(() => app.pass(2000));
  }
  // The data of each ignore_review action so far, oldest first; other actions add nothing, as
  // flatMap drops their empty lists.
  const ignored = () =>
    app.actions.flatMap((action) => (action.type === 'ignore_review' ? [action.data] : []));
  return { app, page, bring, press, ignored };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('asks once about an order that its customer declines to rate', async () => {
  const { app, page, bring, press, ignored } = await show();
  await bring(finished(7));
  expect(page.getByText('Tavola 7?')).toBeTruthy();
  await press('button', 'Close');
  expect(ignored()).toEqual([
    { storeID: 819001, order_info_id: 7, name: 'Robin', is_ignored: 'YES' },
  ]);
  expect(app.store.getState().appState.showQuickReviewFeedbackPopup).toBe(false);
  // Raising the flag again brings no order back by itself.
  await page.act(async () => app.store.dispatch(showQuickReviewFeedbackAction(true)));
  expect(page.queryByText('Tavola 7?')).toBeNull();

  // Order 7 returns here without its answer, but behind order 8, and just the first of a list is
  // considered.
  await bring(finished(8), finished(7));
  await press('radio', '3 stars');
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'order_review_modal',
    params: { order_id: 8, orderRating: 3, storeID: 819001 },
  });
  expect(page.queryByText('Tavola 8?')).toBeNull();
  // Still the one from order 7: giving stars closes the popup without declining.
  expect(ignored()).toHaveLength(1);
});

it('never asks about an order that is rated, whatever another list says', async () => {
  const { page, bring } = await show();
  // The flag is raised although this order has a review, so the order itself has to settle the
  // matter.
  await bring(finished(7, { value: 2, delivery: 2, food: 2, is_ignored: 'NO' }));
  expect(page.queryByText('Tavola 7?')).toBeNull();
});

it('never asks again about an order that was rated or declined since its list came', async () => {
  const { app, page, bring, press } = await show();
  const askFor = () =>
    page.act(async () => app.store.dispatch(showQuickReviewFeedbackAction(true)));
  await bring(finished(7));
  // Enters the rating in the store alone; no new list is brought, yet the order must count as
  // rated.
  await page.act(async () =>
    app.store.dispatch(updateReviewActionLocally({ order_info_id: 7, order_review: 5 })),
  );
  // The menu of another takeaway has an order to rate.
  await askFor();
  expect(page.queryByText('Tavola 7?')).toBeNull();

  await bring(finished(8));
  await press('button', 'Close');
  const next = await app.restart();
  // The refusal is kept with the order itself and so outlives a restart.
  expect(next.store.getState().yumviaHomeState.recentOrdersResponse?.data).toEqual([
    expect.objectContaining({ id: 8, review: { is_ignored: 'YES' } }),
  ]);
});

it('never asks about an order whose review is on its way, whichever list comes first', async () => {
  const { app, page, bring } = await show();
  // Keeps the review under way for 3000 ms before it is lost. The list arrives within that time,
  // and the 5000 ms further down reach past it.
  app.service.local.setFault({ path: 'v2/review', mode: 'away', delayMs: 3000 });
  await page.act(async () =>
    app.store.dispatch(postReviewAction({ order_info_id: 7, order_review: 4 }, 819001, 1, true)),
  );
  await bring(finished(7));
  expect(page.queryByText('Tavola 7?')).toBeNull();
  // It never arrived.
  await page.act(() => app.pass(5000));
  // The order was held back, not forgotten, so the question appears once no review is being
  // posted.
  expect(page.getByText('Tavola 7?')).toBeTruthy();
});

it('asks how a meal was, and not once a later order was withdrawn', async () => {
  const { app, page } = await show();
  const [eaten, withdrawn] = [770001, 770002];
  const question = () => page.queryByText(enGb.QUICK_REVIEW_QUESTION);
  const load = () =>
    page.act(async () => {
      // Fetches the list from the local service, so the orders carry the states that placing,
      // closing and cancelling gave them; the 2000 ms leave time for the answer.
      app.store.dispatch(getRecentOrders());
      await app.pass(2000);
    });
  placeOrder(app, eaten);
  closeOrder(app, eaten);
  await load();
  expect(question()).toBeTruthy();

  // The later order is cancelled. The popup must ask neither about it nor, in its place, about the
  // earlier meal.
  placeOrder(app, withdrawn);
  const cancellation = { by: 'consumer', reasonId: '1', reason: 'Too late' } as const;
  app.service.backEnd.desk.cancel(withdrawn, cancellation);
  await load();
  expect(question()).toBeNull();
});

it('asks nobody about the order of who was signed in before', async () => {
  const { app, page, bring } = await show();
  await bring(finished(7));
  await page.act(async () => app.store.dispatch(onLogoutAction()));
  await page.act(() => app.signIn('regular@yumvia.test'));
  expect(page.queryByText('Tavola 7?')).toBeNull();
  // Status 1 isn't finished, so this order doesn't replace the one being held. Order 7 is still
  // held for the former customer and stays hidden because the user ids differ.
  await bring({ ...finished(8), status: '1' });
  expect(page.queryByText('Tavola 7?')).toBeNull();
});

it('waits until an offered update is answered', async () => {
  const { app, bring } = await show();
  app.store.dispatch(getVersionUpdateSuccessAction({ data: { name: '99.0.0' } }));
  const { QuickReviewFeedback } = await import('./QuickReviewFeedback');
  const { default: AppUpdateManager } = await import('#/AppModules/UpdateModule/AppUpdateManager');
  // Draws the popup a second time, now beside the update dialog, since the page from show() has
  // the popup alone. Both pages share one store, so bring() reaches this one too.
  const page = await drawInApp(
    app,
    <>
      <QuickReviewFeedback />
      <AppUpdateManager />
    </>,
  );
  await bring(finished(7));
  expect(page.queryByText('Tavola 7?')).toBeNull();
  // Order 7 was held while the dialog was open, so it needs no new list to be asked about now.
  page.fireEvent.press(page.getByRole('button', { name: 'CANCEL' }));
  await page.act(() => app.pass(1000));
  expect(page.getByText('Tavola 7?')).toBeTruthy();
});
