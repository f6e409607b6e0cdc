/*
 * Runs the feedback screen in a started site and checks which actions it dispatches when a review
 * is sent, changed or left unsent. `open` draws the screen in its wide layout and returns helpers
 * that rate, send and leave. The actions are read after leaving, because unmounting can itself
 * dispatch that the review was declined.
 */
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

/**
 * The scores are strings here, while the action that changes the review carries numbers.
 */
const review = { id: 5, value: '4', delivery: '5', food: '3', message: 'Hot.', is_ignored: 'NO' };

async function open(params: ParamsOf<'post_review_modal'>) {
  const app = await startApp({ kind: 'site' });
  await app.signIn();
  const { default: PostReviewScreen } = await import('./PostReviewScreen');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const route = { key: 'r', name: 'post_review_modal' as const, params };
  // The wide layout is needed, because the button that `send` looks for is drawn only there.
  const page = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isLargeScreenMode: true }}>
      <PostReviewScreen navigation={inFront} route={route} />
    </MyResponsiveContext>,
  );
  const send = () => page.getByRole('button', { name: /(SEND|UPDATE) FEEDBACK/ });
  const actions = (type: string) => app.actions.filter((action) => action.type === type);
  return {
    app,
    page,
    send,
    actions,
    rate(stars: number, ...names: string[]) {
      for (const name of names) {
        const group = page.within(page.getByLabelText(name));
        // Each group of stars has the same radio names, so the search stays within the labelled
        // one. The pattern has no end, so it fits both '1 star' and '5 stars'.
        page.fireEvent.press(group.getByRole('radio', { name: new RegExp(`^${stars} star`) }));
      }
    },
    leave: () => page.act(async () => page.unmount()),
  };
}

// With the food score missing, the first press brings only a banner. Once it is set, two quick
// presses lead to one `post_review`, and leaving after that adds no `ignore_review`.
it('sends one review, once all is rated, and then doesn’t call the order declined', async () => {
  const { app, send, page, rate, leave, actions } = await open({ order_id: 9, storeID: 819001 });
  rate(5, 'Value for money', 'Speed of service');
  page.fireEvent.press(send());
  expect(app.banners).toEqual(['Please rate value, speed and quality']);
  await page.act(() => app.pass(400));
  rate(4, 'Food quality');
  page.fireEvent.press(send());
  page.fireEvent.press(send());
  await page.act(() => app.pass(300));
  expect(app.opened()).toBe('POP');
  await leave();
  expect(actions('post_review')).toMatchObject([
    { storeID: 819001, payload: { order_info_id: 9, value: 5, delivery: 5, food: 4 } },
  ]);
  expect(actions('ignore_review')).toEqual([]);
});

// Only the food score goes from 3 to 1, but the action carries the whole review, with the old
// value, delivery and message.
it('changes a review only when something is new, and leaves without a trace otherwise', async () => {
  const { send, page, rate, leave, actions } = await open({ order_id: 9, review, isEdit: true });
  const isDisabled = () => send().props.accessibilityState?.disabled === true;
  expect(isDisabled()).toBe(true);
  rate(1, 'Food quality');
  expect(isDisabled()).toBe(false);
  page.fireEvent.press(send());
  await leave();
  const payload = { id: 5, orderId: 9, value: 4, delivery: 5, food: 1, message: 'Hot.' };
  expect(actions('edit_review')).toMatchObject([{ payload }]);

  // Leaving a new review unsent counts as declining it, and does so once.
  const declining = await open({ order_id: 9 });
  await declining.leave();
  expect(declining.actions('ignore_review')).toHaveLength(1);
});
