/*
 * Plays the score game through its screen, against a started app with a back end of its own, and
 * checks what the customer sees, which requests go out and which guesses are kept. The helper draw
 * brings the app to an open game page with a signed-in customer and an order, and returns the
 * page's queries along with shortcuts for pressing and waiting. Time moves on only when a test
 * passes it, so the waits follow from the delays in the screen's code.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { placeOrder } from '#/testing/orders';
import { type Launch, startApp } from '#/testing/startApp';
import { fetchMatchDetailsAction } from '../../AroundOrderActions';

// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));

const ORDER = 770001;
const SENT = 'match/participant';

/**
 * The settings come after the spread, so they replace any settings of the launch and the game is
 * switched on in each test that uses this helper.
 */
async function draw(launch: Launch = {}, navigation = inFront) {
  const app = await startApp({
    ...launch,
    settings: { 'switches.show_guess_score_option': true },
  });
  app.store.dispatch(appInitialSetupAction());
  await app.until(({ appState }) => appState.policyLookupResponse !== null);
  await app.signIn();
  placeOrder(app, ORDER);
  const { orderPageWorkers } = await import('../../OrderManagementSaga');
  await app.load(orderPageWorkers);
  app.store.dispatch(fetchMatchDetailsAction());
  // Lets the match arrive before the page is drawn. In the browser an empty list of matches would
  // make the page leave again.
  await app.pass(1000);
  const { default: GuessTheScoreScreen } = await import('./GuessTheScoreScreen');
  const route = {
    key: 'game',
    name: 'guess_the_score_screen',
    params: { orderId: ORDER },
  } as const;
  const open = () => drawInApp(app, <GuessTheScoreScreen navigation={navigation} route={route} />);
  const page = await open();
  // Goes through act so that React has applied the updates before the next check.
  const wait = (ms: number) => page.act(() => app.pass(ms));
  const press = (name: string) => page.fireEvent.press(page.getByRole('button', { name }));
  // Sits out the entrance, during which nothing can be sent. Its last piece starts after 4 * 500
  // ms and takes 1200 ms, so it ends at 3200 ms.
  await wait(4000);
  const { orderManagementState, profileState } = app.store.getState();
  return {
    app,
    ...page,
    open,
    press,
    wait,
    submit: () => press(enGb.SUBMIT.toUpperCase()),
    matchId: Number(orderManagementState.matchData?.[0]?.id),
    customerId: Number(profileState.profileResponse?.id),
  };
}

it('sends one guess, once both scores are set, and then leads back', async () => {
  const { app, getByText, queryByText, press, submit, wait, matchId, customerId } = await draw();
  // The first press turns the unset score into 0; the other team is still unset, and the guess is
  // therefore refused. Taking the banners out with splice leaves the list empty for later checks.
  press('Add: Northmark');
  submit();
  expect(app.banners.splice(0)).toEqual([enGb.FORGOT_TO_PREDICT_ERROR]);
  // Northmark already has 0 and goes to 2; Sudlandia goes from unset over 0 to 1. That makes the
  // pair [2, 1] below.
  for (const team of ['Northmark', 'Northmark', 'Sudlandia', 'Sudlandia']) press(`Add: ${team}`);
  submit();
  // Pressed twice in a row on purpose: one request must go out, not two.
  submit();
  await wait(1000);
  expect(app.service.local.requests(SENT)).toHaveLength(1);
  const [newest] = app.service.backEnd.predictions.of(customerId);
  expect(newest).toEqual({ customerId, orderId: String(ORDER), matchId, scores: [2, 1] });
  getByText(enGb.PREDICTION_SUBMITTED);
  // The button comes 2000 ms after the thanks, so it can't be there yet within the first second.
  expect(queryByText(enGb.BACK_TO_ORDER)).toBeNull();
  await wait(2000);
  getByText(enGb.BACK_TO_ORDER);
});

it('never takes scores over to two other teams', async () => {
  const { app, queryByText, press, submit, wait, matchId, customerId } = await draw();
  // One press each makes both scores 0, which is why a leftover score would be found as '0'
  // further down.
  press('Add: Northmark');
  press('Add: Sudlandia');
  // Guessed meanwhile on another device.
  const guess = { customerId, orderId: String(ORDER), matchId, scores: [0, 0] } as const;
  app.service.backEnd.predictions.add(guess);
  submit();
  await wait(2000);
  expect(app.banners.splice(0)).toEqual([enGb.GAME_PREDICTION_SUBMISSION_FAILED]);
  // Another match has taken the place of the first, and neither figure shows the old 0.
  expect([queryByText('Westria'), queryByText('0')]).toEqual([expect.anything(), null]);
  // Both scores are unset again, so this press is stopped before sending and the count of requests
  // stays at 1.
  submit();
  expect(app.banners).toEqual([enGb.FORGOT_TO_PREDICT_ERROR]);
  expect(app.service.local.requests(SENT)).toHaveLength(1);
});

// Each row gives the kind of fault, a text that must then be on the page, and the banners
// expected. The fault strikes one request only.
it.each([
  ['lost', enGb.PREDICTION_SUBMITTED, []],
  ['away', enGb.SUBMIT.toUpperCase(), [enGb.GAME_PREDICTION_SUBMISSION_FAILED]],
] as const)(
  'without an answer (%s) goes by the guesses that are kept',
  async (mode, text, told) => {
    const { app, getByText, press, submit, wait } = await draw();
    for (const team of ['Northmark', 'Sudlandia']) press(`Add: ${team}`);
    app.service.local.setFault({ mode, path: SENT, times: 1 });
    submit();
    await wait(2000);
    getByText(text);
    expect(app.banners).toEqual(told);
  },
);

it('thanks for no guess that was accepted after its page was closed', async () => {
  const { app, unmount, open, press, submit } = await draw();
  for (const team of ['Northmark', 'Sudlandia']) press(`Add: ${team}`);
  submit();
  unmount();
  await app.pass(1000);
  // With its page gone, nobody has cleared the flag. Opening the game anew must reset it rather
  // than take it for an answer to a new guess.
  expect(app.store.getState().orderManagementState.isMatchScoreUpdateSuccess).toBe(true);
  const next = await open();
  await next.act(() => app.pass(4000));
  expect(next.queryByText(enGb.PREDICTION_SUBMITTED)).toBeNull();
});

it('lists the guesses as well when the game is switched on after the page came', async () => {
  const app = await startApp({
    kind: 'site',
    settings: { 'switches.show_guess_score_option': true },
  });
  await app.signIn();
  const { orderPageWorkers } = await import('../../OrderManagementSaga');
  await app.load(orderPageWorkers);
  const { default: MatchPredictionResult } = await import('./MatchPredictionResult');
  // The page is drawn before the configuration has run, so the guesses have to appear through a
  // later change of state, not through the first render alone.
  const page = await drawInApp(app, <MatchPredictionResult />);
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await page.act(async () => {
    await app.run(appConfigurator);
    await app.pass(1000);
  });
  expect(page.queryAllByText(enGb.CONGRATS_PREDICTED_CORRECTLY)).toHaveLength(2);
});

it('finds the order in the browser’s history when the page was loaded anew', async () => {
  // The app's own navigation has nowhere to go back to, while the browser's history is made to say
  // that it has.
  const navigation = { ...inFront, canGoBack: () => false };
  const { app, press } = await draw({ kind: 'site', flavour: 'customer' }, navigation);
  const { browserPage } = await import('#/platform/page/browserPage');
  jest.spyOn(browserPage, 'hasHistory').mockReturnValue(true);
  const goBack = jest.spyOn(browserPage, 'goBack').mockReturnValue();
  // Forgets the moves made while the page was set up, so that the empty list below speaks for this
  // press alone.
  app.moves.length = 0;
  press('Back');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(app.moves).toEqual([]);
});
