/*
 * Draws the wide menu from a started app's own data and checks folding, subcategory titles and how
 * little is drawn again. A small component does the page's part: it makes the rows from the store,
 * keeps the open categories and provides the lists that the heads call. Each menu is drawn in a
 * new app, so open categories don't carry over from one to the next.
 */
import { updateBasketItemsAction } from '#/AppModules/BasketModule/BasketResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed, openMenu } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

const FOLDING = { 'switches.menu_category_collapsed': true };

/**
 * The configurator runs and the menu is opened before anything is drawn, so the first drawing
 * already has its rows. `linked` is a category's name, not its id or slug.
 */
async function drawMenu(storeId: number, options: Launch, linked?: string) {
  const app = await startApp({ kind: 'site', ...options });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await openMenu(app, storeId);
  const { MenuList } = await import('./MenuList');
  const { MenuListsContext } = await import('../../Hooks/menuLists');
  const { useMenuRows, useMenuSections } = await import('../../Screens/Menu/useMenuSections');
  const { useWideLists } = await import('../../Screens/Menu/useWideLists');
  function Menu() {
    const rows = useMenuRows(useMenuSections().sections);
    const categories = rows.filter((row) => row.type === 'category');
    // Without a linked name no category matches, the target is undefined, and a folding menu
    // starts closed.
    const target = categories.find(({ props }) => props.name === linked)?.props.id;
    const { expandedItemId, lists } = useWideLists(categories, target);
    return (
      <MenuListsContext value={lists}>
        <MenuList rows={rows} expandedItemId={expandedItemId} hasBackground={false} />
      </MenuListsContext>
    );
  }
  return { app, page: await drawInApp(app, <Menu />) };
}

it('folds its categories only on a takeaway’s own site, and all but the one that a link names', async () => {
  const own = await drawMenu(CUSTOMER_STORE_ID, { flavour: 'customer', settings: FOLDING });
  // The head is a link, so the press brings an event with a `preventDefault` that can be called.
  const press = () =>
    own.page.fireEvent.press(own.page.getByText('Pizza'), { preventDefault() {} });
  expect(own.page.queryByText('Margherita')).toBeNull();
  // Opening Pizza must leave the other categories closed, hence the look for a dessert too; the
  // second press closes it again.
  press();
  expect(own.page.queryByText('Margherita')).not.toBeNull();
  expect(own.page.queryByText('Tiramisu')).toBeNull();
  press();
  expect(own.page.queryByText('Margherita')).toBeNull();

  const opened = await drawMenu(
    CUSTOMER_STORE_ID,
    { flavour: 'customer', settings: FOLDING },
    'Desserts',
  );
  expect(opened.page.queryByText('Tiramisu')).not.toBeNull();
  expect(opened.page.queryByText('Margherita')).toBeNull();

  // The same folding setting, but not on a takeaway's own site: the items are there without a
  // press.
  const { page } = await drawMenu(V3_STORE_ID, { settings: FOLDING });
  expect(page.queryByText('Margherita')).not.toBeNull();
});

it('titles the subcategories that have a name of their own, and draws only the added item again', async () => {
  const { app, page } = await drawMenu(V3_STORE_ID, {});
  expect(page.queryAllByText('Specials')).toHaveLength(1);
  expect(page.queryAllByText('Sides')).toHaveLength(1);

  // The spy is set after the first drawing, so it counts just what the basket's change draws
  // again. A single "Fries" means that no other dish worked out its facts anew.
  const facts = jest.spyOn(await import('../Item/useItemFacts'), 'useItemFacts');
  const { id } = dishNamed(app, 'Fries');
  page.act(() =>
    app.store.dispatch(updateBasketItemsAction([{ id, item_id: id, quantity: 2 }], [])),
  );
  expect(facts.mock.calls.map(([{ name }]) => name)).toEqual(['Fries']);
  expect(page.queryByText('2x Fries')).not.toBeNull();
});
