/*
 * Follows one marketing screen from its first drawing to its removal, with a real store and a
 * pretended navigation. The banner's state goes into the store as a configuration result, and the
 * screen reads it from there. A local flag plays the part of the navigator, so that presses can be
 * tried both in front and behind.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

const url = 'https://pictures.yumvia.test/promotion/two-for-one-tall.svg';
const route = { key: 'marketing', name: 'marketing_screen', params: undefined } as const;

it('tells once that it shows, goes at a press anywhere, and is gone when it is switched off', async () => {
  const app = await startApp();
  // The spy has to be in place before the screen is drawn, because the event goes out on mounting.
  const events = jest.spyOn(require('#/K3VBaseModule/Analytics/AnalyticsHub'), 'trackEvent');
  const setBanner = (status: string) =>
    app.store.dispatch(s3ConfigSuccessAction({ marketing_promotion_banner: { status, url } }));
  setBanner('ENABLED');
  // Going back clears this flag, and isFocused reads it anew at every call, so the screen sees the
  // change without being drawn again.
  let isInFront = true;
  const goBack = jest.fn(() => {
    isInFront = false;
  });
  const { default: MarketingScreen } = await import('./MarketingScreen');
  const navigation = { ...inFront, isFocused: () => isInFront, goBack };
  const page = await drawInApp(app, <MarketingScreen navigation={navigation} route={route} />);
  const picture = page.getByTestId('AK_marketing_screen_marketing_banner_screen');
  page.fireEvent.press(page.getByRole('button', { name: 'CONTINUE' }));
  // The second press of an impatient user.
  page.fireEvent.press(picture);
  expect(goBack).toHaveBeenCalledTimes(1);
  // Back in front, a press on the picture itself closes the screen as the button did.
  isInFront = true;
  page.fireEvent.press(picture);
  expect(goBack).toHaveBeenCalledTimes(2);
  // The status in small letters counts as switched off here, and the mounted screen must then draw
  // nothing.
  page.act(() => void setBanner('enabled'));
  expect(page.toJSON()).toBeNull();
  // The lengths of the lists must match too, so a second event from any redraw above would fail
  // this.
  expect(events.mock.calls).toMatchObject([
    ['marketing_promotion_banner_displayed', { imageUrl: url }],
  ]);
});
