/*
 * Tests the category page inside an app started by `startApp`, checking the texts on the page and
 * the calls to `goBack`. `launch` starts the app and opens a takeaway's menu; `drawPage` then
 * draws the page with the given route params. Each drawn page gets a `goBack` mock of its own, so
 * the calls of one don't count for another.
 */
import type { CategoryPageProps } from '#/AppModules/MenuModule/Components/Lists/useCategoryPage';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';

const OUSE_BRIDGE = { town: 'york', slug_name: 'ouse-bridge-pizza-grill' };

async function drawPage(app: App, params: CategoryPageProps['route']['params']) {
  // Imported at the time of drawing, so the page's module isn't evaluated before an app has been
  // started.
  const { default: NewMenuItemList } = await import('./NewMenuItemList');
  const navigation = { ...inFront, goBack: jest.fn() };
  const route = { key: 'item-1', name: 'item', params };
  const page = await drawInApp(app, <NewMenuItemList navigation={navigation} route={route} />);
  // `says` is a function so that it reads the tree as it is when asked, not as it was first drawn.
  return { ...page, navigation, says: () => textsOf(page.toJSON()) };
}

async function launch(storeId = V3_STORE_ID, options?: Launch) {
  const app = await startApp(options);
  await openMenu(app, storeId);
  return app;
}

it('shows the items of the category, and of one of its parts', async () => {
  const app = await launch();
  const sides = await drawPage(app, { ...OUSE_BRIDGE, categoryName: 'sides' });
  expect(sides.says()).toEqual(expect.arrayContaining(['Sides', 'Fries', 'Chilli Oil']));
  const part = { categoryName: 'pizzas', subCategoryName: 'specials' };
  const specials = await drawPage(app, { ...OUSE_BRIDGE, ...part });
  expect(specials.says()).toEqual(expect.arrayContaining(['Specials', 'Hot Honey']));
  expect(specials.queryByText('Pepperoni')).toBeNull();
});

it('opened by a link, waits for its takeaway’s menu and shows no other', async () => {
  // The menu that is open belongs to another takeaway than the one the link names, so its dishes
  // must not pass for the linked ones.
  const app = await launch(V2_STORE_ID);
  const page = await drawPage(app, { ...OUSE_BRIDGE, categoryName: 'sides' });
  expect(page.queryByText('Fries')).toBeNull();
  // Looks for the notice at each poll, not just at the end, as the page should be waiting in the
  // meantime.
  const hasItems = () => {
    expect(page.queryByText(/can’t show this menu/)).toBeNull();
    return page.queryByText('Fries');
  };
  await page.act(() => app.until(hasItems));
  expect(app.store.getState().appState.storeConfigResponse?.id).toBe(V3_STORE_ID);
  expect(page.navigation.goBack).not.toHaveBeenCalled();
});

it('says that the menu can’t be shown, and can be left', async () => {
  const app = await startApp({ kind: 'site' });
  // Set before the page is drawn, so that the page's own requests already meet the fault.
  app.service.local.setFault({ mode: 'lost' });
  const page = await drawPage(app, { ...OUSE_BRIDGE, categoryName: 'sides' });
  await page.act(() => app.until(() => page.queryByText(/can’t show this menu/)));
  page.fireEvent.press(page.getByLabelText('Back'));
  expect(page.navigation.goBack).toHaveBeenCalled();
});

it.each([{ categoryName: 'nothing' }, { categoryName: 'pizza', subCategoryName: 'nothing' }])(
  'leaves what the menu doesn’t have: %o',
  async (params) => {
    const app = await launch(CUSTOMER_STORE_ID, { flavour: 'customer' });
    // Makes sure that a menu is there: the page must leave because the category is missing from
    // it, not because nothing has loaded.
    expect(dishNamed(app, 'Margherita')).toBeDefined();
    const page = await drawPage(app, params);
    // Exactly once, since a second call would close the page below as well.
    expect(page.navigation.goBack).toHaveBeenCalledTimes(1);
  },
);

it('stays below another page, which going back would close', async () => {
  const app = await launch();
  // Has to come before `drawPage`, which copies the methods of `inFront` into the page's
  // navigation; a spy set afterwards wouldn't be in that copy.
  jest.spyOn(inFront, 'isFocused').mockReturnValue(false);
  const page = await drawPage(app, { ...OUSE_BRIDGE, categoryName: 'nothing' });
  expect(page.navigation.goBack).not.toHaveBeenCalled();
});
