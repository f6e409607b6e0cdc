/*
 * Walks once through the search screen in a started app: the changing hint, a match, a miss,
 * clearing and leaving. The steps build on each other, as the same page and field are used
 * throughout.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

it('finds dishes as they are typed, opens their sheet, and leaves the menu as it is', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const { uiFilteredMenu } = app.store.getState().menuState;
  // Kept as text, since comparing the menu object with itself could not reveal a change made in
  // place.
  const before = JSON.stringify(uiFilteredMenu);
  const { default: SearchMenuView } = await import('./SearchMenuView');
  const goBack = jest.fn();
  const route = { key: 'search', name: 'menu_search_modal' } as const;
  const page = await drawInApp(
    app,
    <SearchMenuView navigation={{ ...inFront, goBack }} route={route} />,
  );
  // Found by its empty value, so this must come before the first typing; the field is then held
  // for later steps.
  const field = page.getByDisplayValue('');
  const type = (text: string) => page.act(() => page.fireEvent.changeText(field, text));

  // The hint goes from category to category.
  expect(textsOf(page.toJSON())).toContain('  "Pizzas"');
  await page.act(() => app.pass(2000));
  expect(textsOf(page.toJSON())).not.toContain('  "Pizzas"');

  type('  hot ho ');
  expect(field.props.value).toBe('hot ho ');
  page.fireEvent.press(page.getByText('Hot Honey'));
  expect(app.moves.at(-1)?.payload).toMatchObject({
    name: 'new_menu_item_detail_screen_modal',
    params: { fromSearchMenu: true, itemDetail: { name: 'Hot Honey' } },
  });

  type('xyzzy');
  expect(page.queryByText(/No dishes found/)).not.toBeNull();
  page.fireEvent.press(page.getByLabelText('Clear'));
  // Clearing empties the text, which makes the result null and takes the message away.
  expect(page.queryByText(/No dishes found/)).toBeNull();
  page.fireEvent.press(page.getByText('Cancel'));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(uiFilteredMenu)).toBe(before);
});
