/*
 * Follows the strip of suggestions through one visit to the menu: an item is added, its strip
 * opens under the right row, scrolls away and back, leads to a suggested item, and is cleared when
 * the page goes. Three rows are drawn at once, so that each step also shows which of them stay
 * shut.
 */
import {
  addToCartLookupMapAction,
  fetchUpsellableCategoriesForItem,
} from '#/AppModules/UpsellingModule/UpsellingActions';
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

const TITLE = 'Goes well with';

it('opens under the row of the item that was added, and ends with its list', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const idOf = (name: string) => String(dishNamed(app, name).id);
  const margherita = idOf('Margherita');

  const { InlineUpsellingList } = await import('./InlineUpsellingList');
  const { useStripReset } = await import('./useStripReset');
  const shows = { own: jest.fn(), other: jest.fn(), previous: jest.fn() };
  // Margherita comes second, so the strip has to find it inside the joined ids and not only as the
  // whole string.
  const own = `${idOf('Pepperoni')},${margherita}`;
  // Leaving out the first row stands for a list that unmounts rows out of view, while
  // useStripReset stays mounted with Rows.
  function Rows({ isScrolledAway = false }) {
    useStripReset();
    return (
      <>
        {!isScrolledAway && (
          <InlineUpsellingList items={own} columns={3} onShowUpsell={shows.own} />
        )}
        <InlineUpsellingList items={idOf('Fries')} onShowUpsell={shows.other} />
        <InlineUpsellingList items={margherita} isPreviousOrderItem onShowUpsell={shows.previous} />
      </>
    );
  }
  const page = await drawInApp(app, <Rows />);

  app.store.dispatch(fetchUpsellableCategoriesForItem(dishNamed(app, 'Margherita')));
  // By now the suggestions have been asked for, but the basket doesn't hold the item yet, so no
  // strip may open.
  await page.act(() => app.pass(500));
  expect(page.queryByText(TITLE)).toBeNull();
  page.act(() => app.store.dispatch(addToCartLookupMapAction(margherita, 1)));
  expect(page.queryAllByText(TITLE)).toHaveLength(1);
  // The third row holds the same id but belongs to the previous orders, and this add didn't come
  // from there, so it stays shut.
  expect([shows.own, shows.other, shows.previous].map(({ mock }) => mock.calls.length)).toEqual([
    1, 0, 0,
  ]);

  // It comes back as it was, and doesn't pull the list to itself.
  page.rerender(<Rows isScrolledAway />);
  expect(page.queryByText(TITLE)).toBeNull();
  page.rerender(<Rows />);
  expect(page.queryByText(TITLE)).not.toBeNull();
  expect(shows.own).toHaveBeenCalledTimes(1);

  page.act(() => app.store.dispatch(addToCartLookupMapAction(idOf('Garlic Bread'), 2)));
  page.fireEvent.press(page.getByText('2x Garlic Bread'));
  expect(app.moves.at(-1)?.payload).toMatchObject({ params: { upsold: true } });

  page.unmount();
  // Unmounting Rows also ends useStripReset, and with it the item that the suggestions were for is
  // forgotten.
  expect(app.store.getState().upsellingState.upsellFor).toBeNull();
});
