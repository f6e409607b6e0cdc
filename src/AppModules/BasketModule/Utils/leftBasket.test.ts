/*
 * Drives a running app to checkout, takes its basket away in several ways and checks what the user
 * is told. Each entry of the table pairs the expected banner with the steps that empty the basket,
 * and one shared test runs them all. A separate test restarts the app after its user has joined a
 * group, since that loss comes from the launch and not from a tap.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { COUNTRY_DATA } from '#/K3VBaseModule/Config/CountryData';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout } from '#/testing/checkout';
import { joinGroup } from '#/testing/groups';
import { inTheUK } from '#/testing/links';
import { openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { chooseCountryAction } from '#/YumviaApp/LandingPage/LandingActions';
import { V3_STORE_ID } from '../../../../service/data/storesAllNight';
import { knownStore } from '../../../../service/requestedStore';

const REPLACED = `Your basket from ${knownStore(V3_STORE_ID).name} was replaced`;
const dishesIn = ({ store }: App) => store.getState().basketState.cartItems.length;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const WAYS: Record<string, [news: string, go: (app: App) => Promise<unknown>]> = {
  'another country': [
    REPLACED,
    async (app) => {
      // The first country of the list is skipped, because the case needs a change to another one.
      const [, ireland] = COUNTRY_DATA.data;
      if (!ireland) throw new Error('There is no other country');
      // The list goes into the store before the choice is made, so that the chosen country is one
      // the app already holds.
      app.store.dispatch({ type: 'get_country_list_success', payload: COUNTRY_DATA });
      await act(app, chooseCountryAction(ireland));
    },
  ],
  'a time at which nothing is sold': [
    enGb.BASKET_NONE_AVAILABALE_MESSAGE,
    async (app) => {
      const { showEmptyMenu } = await import('../../MenuModule/Workers/basketAgainstMenu');
      await app.run(showEmptyMenu, V3_STORE_ID);
    },
  ],
  'another account, which a link opens': [
    REPLACED,
    async (app) => {
      const { enterAccount } = await import('../../AuthModule/Workers/enterAccount');
      await app.run(enterAccount, { id: 99 });
    },
  ],
};

it.each(Object.entries(WAYS))('%s empties the basket, and says so', async (_, [news, go]) => {
  const app = await atCheckout();
  await go(app);
  // Other banners may appear beside the expected one here, while the group test below allows
  // exactly one.
  expect([dishesIn(app), app.banners]).toEqual([0, expect.arrayContaining([news])]);
});

it('a phone that forgets the group that its user has joined tells him', async () => {
  const first = inTheUK(await startApp());
  await first.signIn();
  await openMenu(first, V3_STORE_ID);
  await joinGroup(first);
  const app = await first.restart();
  await act(app, appInitialSetupAction());
  // Time has to pass after the setup action before the group state and the banners are read.
  await app.pass(8000);
  expect(app.store.getState().basketState.groupOrdering).toBe(false);
  expect(app.banners).toEqual([enGb.GO_LEFT_GROUP]);
});
