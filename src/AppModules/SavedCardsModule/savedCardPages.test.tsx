/*
 * Runs the saved card screens and their workers in a started app against a local service. A test
 * dispatches actions or presses buttons, lets the app's time pass, and then reads the page, the
 * store, the moves or the banners. The helpers build on one another: start gives the signed-in
 * app, press and drawCards work on it, and drawAddPage needs a move that an earlier press has
 * caused. Faults set on the service last until they are replaced, so their order within a test
 * matters.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { watchWebPage } from '#/testing/webPage';
import { DEMO_ID } from '../../../service/data/people';
import { savedAs, testCard } from '../../../service/data/testCards';
import { getCardDetailsAction } from '../ProfileModule/ProfileActions';
import { addNewCardAction } from './SavedCardsActions';

const web = watchWebPage();

const ADD_PAGE = expect.stringContaining('/add-card/');
const load = getCardDetailsAction('OPTOMANY');

/**
 * The card workers are loaded last, after the sign-in. Until app.load has taken them, a card
 * action dispatched by a test would find none of them listening.
 */
async function start(launch?: Launch) {
  const app = await startApp(launch);
  await app.signIn();
  const { savedCardsWorkers } = await import('./SavedCardsSaga');
  await app.load(savedCardsWorkers);
  return app;
}

/**
 * Digits become text, so that they compare with '4242' even where the store holds a number.
 */
const numbers = (app: App) =>
  app.store.getState().profileState.savedCardDetails.map((card) => String(card.last_4_digits));

/**
 * Dispatches all actions in one go and lets time pass only afterwards, so two equal actions meet
 * while the first is still at work.
 */
async function press(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(2000);
}

async function drawCards(app: App) {
  const { default: SavedCardDetails } = await import('./Screens/SavedCardDetails');
  const route = { key: 'cards', name: 'saved_card_details', params: undefined } as const;
  return drawInApp(app, <SavedCardDetails navigation={inFront} route={route} />);
}

/** The page that the app has opened for a new card. */
async function drawAddPage(app: App) {
  // The address is taken from the app's first move, so addNewCardAction must have been handled
  // before. Without a move the page would get the text "undefined".
  const { default: AddCardWebView } = await import('./Screens/AddCardWebView');
  const goBack = jest.fn();
  const route = { key: 'add', name: 'add_card_webview_screen' } as const;
  const page = await drawInApp(
    app,
    <AddCardWebView
      navigation={{ ...inFront, goBack }}
      route={{ ...route, params: { url: String(app.moves[0]?.payload?.params?.url) } }}
    />,
  );
  return { page, goBack };
}

it('tells nobody that he has no cards before that is known', async () => {
  const app = await start();
  // With each payment request failing, the page has to keep its progress bar and later offer
  // another try, but not claim an empty list.
  app.service.local.setFault({ path: 'consumer/payment', mode: 'error' });
  const page = await drawCards(app);
  expect(page.getByRole('progressbar')).toBeTruthy();
  await page.act(() => app.pass(60_000));
  // The fault goes before the button is pressed, or the second try would fail like the first.
  app.service.local.setFault({});
  page.fireEvent.press(page.getByText(enGb.TRY_AGAIN));
  await page.act(() => app.pass(2000));
  expect(page.getByText(/4242/)).toBeTruthy();
});

it('deletes the card that was asked about, down to the empty page', async () => {
  const app = await start();
  const page = await drawCards(app);
  await page.act(() => app.pass(2000));
  const says = () => textsOf(page.toJSON());
  const cards = () => says().filter((text) => text.startsWith('****'));
  // Presses the first button that fits, so /^Delete/ means the card at the top of the list.
  // getAllByRole throws when there is none, which fails the test at once.
  async function choose(name: string | RegExp) {
    const [button] = page.getAllByRole('button', { name });
    if (button) page.fireEvent.press(button);
    await page.act(() => app.pass(2000));
  }

  const all = cards();
  await choose(/^Delete/);
  // The question repeats the card that it is about: [a, b] on the page reads [a, b, a] while it is
  // open. This shows that the first card, and not another, was asked about.
  expect(cards()).toEqual([...all, all[0]]);
  await choose('NO');
  expect(cards()).toEqual(all);
  // With [a, b], the first round expects [b] and the second expects []. The loop ends when the
  // page shows no card, so a card that stays fails the check inside instead of looping on.
  for (let left = all.slice(1); cards().length > 0; left = left.slice(1)) {
    await choose(/^Delete/);
    await choose('YES');
    expect(cards()).toEqual(left);
  }
  expect(says()).toEqual([enGb.SAVED_CARDS_NO_CARD_AVAILABLE]);
});

it('adds a card on its own page, which closes once the card is stored', async () => {
  const app = await start();
  await press(app, load);
  const before = numbers(app);
  // Two requests for a new card in one go must open a single page. The match below also compares
  // the length of the list, so a second move would fail it.
  await press(app, addNewCardAction(), addNewCardAction());
  expect(app.moves).toMatchObject([
    { payload: { name: 'add_card_webview_screen', params: { url: ADD_PAGE } } },
  ]);

  const { page, goBack } = await drawAddPage(app);
  // The bank page's own address holds the one that stands for success.
  web.page().onAddress?.(web.page().url);
  // An address that merely contains the success address must not close the page.
  expect(goBack).not.toHaveBeenCalled();
  const address = await web.send(app, { answer: 'store', last4: '4242' });
  // The success address is reported twice, as a page may do, and still has to lead to one closing
  // and one banner.
  await page.act(async () => {
    web.page().onAddress?.(address);
    web.page().onAddress?.(address);
    await app.pass(7000);
  });
  expect([goBack.mock.calls.length, app.banners]).toEqual([1, [enGb.CARD_ADDED_SUCCESSFULLY]]);
  // Both lists are sorted because the order is not what is tested. Duplicates are kept, so a new
  // 4242 beside an older card with the same digits still counts as one more.
  expect(numbers(app).sort()).toEqual([...before, '4242'].sort());
});

describe('who has just added his first card waits until the service lists it', () => {
  const settings = { 'habits.lists_cards_after': 5 };
  // The two ways to come back with a new card. A site has been left for the other page, so the
  // card is put straight into the back end and the app starts anew; a phone keeps its app and
  // reports the success address. Later steps must use the returned app, as for a site it is not
  // the first one.
  const addAt: Record<'site' | 'phone', (app: App) => Promise<App>> = {
    async site(app) {
      const card = testCard('4242');
      if (card) app.service.backEnd.savedCards.add(DEMO_ID, savedAs(card));
      const next = await app.restart();
      next.store.dispatch(appInitialSetupAction());
      return next;
    },
    async phone(app) {
      const { page } = await drawAddPage(app);
      const address = await web.send(app, { answer: 'store', last4: '4242' });
      await page.act(() => web.page().onAddress?.(address));
      return app;
    },
  };

  it.each(['site', 'phone'] as const)('on a %s', async (kind) => {
    const first = await start({ kind, settings });
    // Emptied before the cards are loaded, so the list that the store learns first holds none and
    // the new card is the first.
    first.service.backEnd.savedCards.removeAll(DEMO_ID);
    await press(first, load, addNewCardAction());
    const app = await addAt[kind](first);
    const page = await drawCards(app);
    await page.act(() => app.pass(2000));
    // After 2000 the new card is not listed yet: the store is empty, but the page shows progress.
    // queryByRole gives null without a progress bar, which expect.anything() turns down. After
    // 5000 more the card must be there.
    expect([page.queryByRole('progressbar'), numbers(app)]).toEqual([expect.anything(), []]);
    await page.act(() => app.pass(5000));
    expect(page.getByText(/4242/)).toBeTruthy();
  });
});

it('sends a site to that page, and tells it the whole way back', async () => {
  const app = await start({ kind: 'site', page: { path: '/saved-card-details?from=a&to=b' } });
  await press(app, addNewCardAction());
  expect([app.left, app.opened()]).toEqual([[ADD_PAGE], '']);
  // The return address has its own "&". It has to arrive as one value, or "to=b" would become a
  // parameter of the request and be lost on the way back.
  const [request] = app.service.local.requests('tokenization');
  expect(request?.query).toMatchObject({
    redirectUrl: 'http://localhost:4000/saved-card-details?from=a&to=b',
  });
});

it('says so when there is no such page', async () => {
  const app = await start();
  jest.spyOn(console, 'warn').mockImplementation();
  // One fault gives no usable answer, the other an answer with an empty address. Each must show
  // one banner, which makes the two expected below.
  for (const fault of [{ mode: 'away' }, { mode: 'replaced', body: { url: '' } }] as const) {
    app.service.local.setFault({ ...fault, path: 'tokenization' });
    await press(app, addNewCardAction());
  }
  expect([app.banners.length, app.opened()]).toEqual([2, '']);
});
