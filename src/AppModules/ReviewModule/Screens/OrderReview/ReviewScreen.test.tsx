/*
 * Runs the order review screen in a started app against the local service, and checks what is
 * sent, what the order list then holds and what the customer sees. The helper `open` signs in,
 * loads the orders and draws the screen for one of them. Each test then taps, lets time pass and
 * reads the requests and the store. Closing the screen counts as a step of its own, because
 * unmounting can post stars that were never submitted.
 */
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { getOrderReceiptDetails } from '#/AppModules/ReviewModule/ReviewActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';

/**
 * Has no review at first, so the screen offers SUBMIT and the first request is a POST.
 */
const UNRATED = 880010;
/** Five, four and five stars, with a reply. */
const RATED = 880004;
/**
 * Too old to be reviewed: the screen shows its review without any buttons.
 */
const OLD = 880012;
/**
 * Its dishes aren't offered for rating, even where rating them is mandatory.
 */
const CANCELLED = 880006;

/**
 * Opens the screen for one order. `switches` are laid over the app configuration that is already
 * in the store, and `receiptDelayMs` holds the receipt back, to test what happens before it
 * arrives.
 */
async function open(
  orderId: number,
  params: { orderRating?: number } = {},
  switches = {},
  receiptDelayMs = 0,
) {
  const app = inTheUK(await startApp());
  const held = app.store.getState().appConfiguratorState;
  app.store.dispatch(setAppConfiguratorAction({ ...held, ...switches }));
  const { reviewWorkers } = await import('../../ReviewSaga');
  await app.load(reviewWorkers);
  await app.signIn();
  app.store.dispatch(makeGetOrderListAction());
  // The order list must have arrived before the order is read from it below, since the screen gets
  // the whole record as a parameter.
  await app.pass(4000);
  const orders = () => app.store.getState().orderManagementState.orderListObject;
  const data = orders()?.[orderId] as OrderRecord;
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  // When a post ends, useOrderReview asks the navigation which page is in front and loads the
  // receipt again only if it is this one. Drawing the screen alone wouldn't tell the navigation.
  handleNavigation('order_review_modal', { order_id: orderId });
  const { default: ReviewScreen } = await import('./ReviewScreen');
  app.service.local.setFault({ path: 'receipt', delayMs: receiptDelayMs });
  const name = 'order_review_modal' as const;
  const route = {
    key: name,
    name,
    params: { order_id: orderId, data, storeID: data.store?.id, ...params },
  };
  const draw = () => drawInApp(app, <ReviewScreen navigation={inFront} route={route} />);
  const page = await draw();
  // Time passes inside `act`, so that the renders it causes are done before the next expectation.
  const pass = (ms = 4000) => page.act(() => app.pass(ms));
  const button = (title: string) => page.getByRole('button', { name: title });
  return {
    app,
    page,
    draw,
    pass,
    button,
    isDisabled: (title: string) => button(title).props.accessibilityState?.disabled === true,
    async press(role: 'button' | 'radio', title: string) {
      // Several elements can share a role and a title, such as the Like of each dish; the first is
      // pressed.
      const [first] = page.getAllByRole(role, { name: title });
      if (first) page.fireEvent.press(first);
      await pass(0);
    },
    sent: () =>
      app.service.local
        .requests('v2/review')
        .map(({ method, path, body }) => [method, path.split('/').at(-1), body]),
    // Reads the store anew at each call, whereas `data` above stays the order as it was on
    // opening.
    listed: () => orders()?.[orderId]?.review,
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

// The 4 stars from the route are the rating as long as no review is known. They differ from what
// was given, so unmounting posts them with the quiet flag and writes them into the list. The
// receipt of the other order does reach the store, but its id doesn't match, so neither its reply
// nor its review id is used: the request is a POST.
it('saves a star that was tapped before it opened, for its own order and without a word', async () => {
  const { app, page, pass, sent, listed } = await open(UNRATED, { orderRating: 4 });
  // The receipt of the order before comes late.
  app.store.dispatch(getOrderReceiptDetails({ orderId: RATED }));
  await pass();
  expect(app.store.getState().reviewState.selectedOrderReciptData.id).toBe(RATED);
  expect(page.queryByText(/Thank you, Robin/)).toBeNull();

  page.unmount();
  await pass();
  expect(sent()).toEqual([
    ['POST', 'review', expect.objectContaining({ order_info_id: UNRATED, order_review: 4 })],
  ]);
  expect(listed()).toMatchObject({ value: 4 });
  expect(app.banners).toEqual([]);
});

// The post from the first closing takes 3000 ms and the screen is drawn again after 100, so the
// second one mounts while `isPosting` is true. When the post ends it loads the receipt, which now
// holds the 4 stars, and the button turns to UPDATE.
it('shows the stars that were being saved when it was opened again', async () => {
  const { app, page, draw, pass, press } = await open(UNRATED);
  await pass();
  await press('radio', '4 stars');
  app.service.local.setFault({ path: 'v2/review', delayMs: 3000 });
  page.unmount();
  await app.pass(100);
  const again = await draw();
  await again.act(() => app.pass(8000));
  expect(again.getByRole('radio', { name: '4 stars' }).props.accessibilityState).toMatchObject({
    checked: true,
  });
  expect(again.getByRole('button', { name: 'UPDATE' })).toBeTruthy();
});

// The service saves the review but its answer is lost. As the screen is still in front, the
// receipt is loaded again and brings the review's id, so the next submit is a PUT. The typed
// comment stays, because the customer's own choices go before the receipt.
it('keeps what was typed when a post fails, and sends one review for two presses', async () => {
  const { app, page, pass, press, button, isDisabled, sent, listed } = await open(UNRATED);
  await pass();
  expect(isDisabled('SUBMIT')).toBe(true);
  await press('radio', '3 stars');
  page.fireEvent.changeText(page.getByLabelText('Tell us more'), 'Cold.');
  app.service.local.setFault({ path: 'v2/review', mode: 'lost', times: 1 });
  page.fireEvent.press(button('SUBMIT'));
  page.fireEvent.press(button('SUBMIT'));
  await pass();
  // Emptying the list while counting keeps this banner out of later checks.
  expect(app.banners.splice(0)).toHaveLength(1);
  expect(page.getByLabelText('Tell us more').props.value).toBe('Cold.');

  // Only the answer was lost: the review is there, and is changed.
  await press('radio', '2 stars');
  await press('button', 'UPDATE');
  await pass();
  expect(sent().map(([method]) => method)).toEqual(['POST', 'PUT']);
  expect(listed()).toMatchObject({ value: 2, message: 'Cold.' });
});

// The single star differs from what was given, so closing would post it. Deleting marks the visit
// as done first, and that holds the post back.
it('deletes a review that failed to be changed, and posts nothing as it closes', async () => {
  const { page, pass, press, isDisabled, sent, listed } = await open(RATED);
  await pass();
  expect(page.getByText(/Thank you, Robin/)).toBeTruthy();
  expect(isDisabled('UPDATE')).toBe(true);
  await press('radio', '1 star');
  await press('button', 'DELETE');
  await press('button', 'YES');
  page.unmount();
  await pass();
  expect(sent()).toEqual([]);
  expect(listed()).toMatchObject({ is_ignored: 'YES' });
});

// The receipt takes 3000 ms, so UPDATE is pressed while the old comment is unknown. The payload
// then has no `message` at all, where an empty one would have replaced the comment.
it('leaves an old comment alone that had not come yet when the stars were changed', async () => {
  const { pass, press, listed } = await open(RATED, {}, {}, 3000);
  const { message } = listed() ?? {};
  expect(message).toBeTruthy();
  await press('radio', '1 star');
  await press('button', 'UPDATE');
  await pass();
  expect(listed()).toMatchObject({ value: 1, message });
});

// The 5 stars from the route leave only the dishes to hold SUBMIT back, and one Like isn't enough
// for all of them. The cancelled order has no rows, and `every` is true for an empty list, so it
// can be submitted at once.
it('waits for mandatory ratings of dishes, unless there are none to rate', async () => {
  const switches = { is_item_rating_mandatory: true, item_rating_threshold_value: 1 };
  const { pass, press, isDisabled } = await open(UNRATED, { orderRating: 5 }, switches);
  await pass();
  expect(isDisabled('SUBMIT')).toBe(true);
  await press('radio', 'Like');
  expect(isDisabled('SUBMIT')).toBe(true);

  const cancelled = await open(CANCELLED, { orderRating: 1 }, switches);
  await cancelled.pass();
  expect(cancelled.page.queryByText('Rate your dishes')).toBeNull();
  expect(cancelled.isDisabled('SUBMIT')).toBe(false);
});

it('only shows the review of an old order', async () => {
  const { page, pass } = await open(OLD);
  await pass();
  expect(page.queryByRole('button', { name: /UPDATE|SUBMIT|DELETE/ })).toBeNull();
  expect(page.getByText(/changed the buns/)).toBeTruthy();
});
