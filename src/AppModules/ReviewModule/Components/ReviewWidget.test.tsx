/*
 * Draws the review card in a started app and checks when its owner can change it. `draw` sets the
 * feature gate, renders the card with a fixed review and gives back `press`, with which a test
 * walks through menus and questions. What the card did is read from the page, from the mocked
 * `goBack` and from the actions the app recorded.
 */
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import type { ReviewWidgetProps } from './ReviewWidget';

/**
 * The reply is white space only and `updated_at` lies in the year 1, so the tests expect no reply
 * and the date from `date`.
 */
const review = {
  id: 7,
  name: 'Robin',
  value: '5',
  delivery: 5,
  food: 4,
  message: 'Hot.',
  response: ' \n ',
  date: '2026-05-02 19:00:00',
  updated_at: '0001-11-30 00:00:00',
};

/**
 * With `noOfDays` 0 the gate is off. It is dispatched before the card is drawn, so the first
 * render sees it.
 */
async function draw(props: Partial<ReviewWidgetProps>, noOfDays = 14) {
  const app = await startApp();
  const gates = { review_management: { enable: noOfDays > 0, noOfDays } };
  app.store.dispatch(countryBaseFeatureGateSuccessAction(gates));
  const { ReviewWidget } = await import('./ReviewWidget');
  const own = { review, storeName: 'Tavola', screenName: 'view_order_review', orderId: 12 };
  const page = await drawInApp(app, <ReviewWidget {...own} {...props} />);
  async function press(name: string) {
    page.fireEvent.press(page.getByRole('button', { name }));
    await page.act(() => app.pass(1000));
  }
  return { app, page, press };
}

// `void` drops the spy, so that the hook returns nothing.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('the customer deletes his own review, after a question, and its page closes', async () => {
  const goBack = jest.fn();
  const store = { id: 819001 };
  const navigation = { ...inFront, goBack };
  const { app, page, press } = await draw({ isFromViewReview: true, store, navigation });
  expect(page.getByLabelText('5 stars')).toBeTruthy();
  expect(page.getByText('02 May 2026')).toBeTruthy();
  expect(page.queryByText(/Reply from/)).toBeNull();

  await press('More');
  await press('Delete feedback');
  await press('NO');
  await press('More');
  await press('Delete feedback');
  expect(goBack).not.toHaveBeenCalled();
  await press('YES');
  expect(goBack).toHaveBeenCalledTimes(1);
  // Exactly one deletion may be recorded, although the question came twice: NO must dispatch none.
  const deletions = app.actions.filter(({ type }) => type === 'delete_review');
  expect(deletions).toEqual([{ type: 'delete_review', id: 7, orderId: 12, storeID: 819001 }]);
});

test.each([
  ['among all reviews', {}, 14],
  ['once it is too old', { isFromViewReview: true, isReviewBlocked: true }, 14],
  ['without the gate', { isFromViewReview: true }, 0],
])('a review offers no change %s', async (_, props, days) => {
  const { page } = await draw(props, days);
  expect(page.queryByRole('button', { name: 'More' })).toBeNull();
});
