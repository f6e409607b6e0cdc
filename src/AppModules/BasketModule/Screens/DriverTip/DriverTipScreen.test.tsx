/*
 * Closes the tip page of a wide site under different route params, and checks four things: the tip
 * is declined, the page steps back once, the right page opens, and the start of the checkout is
 * logged or not. A last case checks that coming from a site's basket declines the tip without a
 * press.
 */
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

/**
 * Large screen mode is forced on because the page draws its Close button only when wide.
 */
async function openWide(params: ParamsOf<'driver_tip_modal'>) {
  const app = await startApp({ kind: 'site' });
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const { default: DriverTipScreen } = await import('./DriverTipScreen');
  const goBack = jest.fn();
  const page = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isLargeScreenMode: true }}>
      <DriverTipScreen
        navigation={{ ...inFront, goBack }}
        route={{ key: 'tip', name: 'driver_tip_modal', params }}
      />
    </MyResponsiveContext>,
  );
  await page.act(() => app.pass(300));
  // Index 0 is the entry for no tip; before any choice the optional chain gives undefined, which
  // counts as not declined.
  const declined = () => app.store.getState().basketState.selectedDriverTips?.itemIndex === 0;
  return { ...page, app, goBack, declined };
}

it.each([
  [{ isFromEditTip: true }, '', undefined],
  [{ isFromReOrder: true }, 'basket', true],
  [{}, 'basket', false],
])('declines the tip when it is closed, and leads on (%j)', async (params, opened, fromReorder) => {
  const { app, goBack, declined, ...page } = await openWide(params);
  expect(declined()).toBe(false);
  page.fireEvent.press(page.getByRole('button', { name: 'Close' }));
  // Longer than the 1500 ms the page waits before it logs the checkout.
  await page.act(() => app.pass(2000));
  expect([declined(), goBack.mock.calls.length, app.opened()]).toEqual([true, 1, opened]);
  const begun = app.actions.find(({ type }) => type === 'log_begin_checkout');
  expect(begun && 'fromReorder' in begun ? begun.fromReorder : undefined).toBe(fromReorder);
});

it('starts without a tip when the basket of a site opens it', async () => {
  const { declined } = await openWide({ isFromWebBasket: true });
  expect(declined()).toBe(true);
});
