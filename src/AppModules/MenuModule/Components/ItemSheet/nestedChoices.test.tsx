/*
 * Checks the choices that open under an add-on, in a started app and for two stores. One helper
 * finds the meal of a burger in the store's menu, the other draws its row and returns ways to tap,
 * to redraw and to read what was recorded. The tests then compare the screen with the store's
 * nestedAddons, which has to outlive a closed row but not a reset. Redrawing the same row with a
 * changed add-on stands for what the sheet around it would do.
 */
import { resetNestedAddonData } from '#/AppModules/MenuModule/MenuActions';
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_5_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import type { AddOnOption } from '../../AddOnModels';

const noPress = () => {};

/** A burger's "As a meal", chosen: a side and a drink have to be picked under it. */
async function chosenMeal(app: App) {
  const { menuState, appState } = app.store.getState();
  const { constructMenuV3_5 } = await import('../../Utils/AddOns/sections');
  const { constructCompleteV3MenuAddOns } = await import('../../Utils/AddOns/sectionLists');
  const { selections, next_moves } = dishNamed(app, 'Cheeseburger');
  // A dish with selections is built from those, one without from its next_moves. Both ways give
  // sections with a name and data, so the search below serves either.
  const sections = selections
    ? constructMenuV3_5({ ...menuState, selections })
    : constructCompleteV3MenuAddOns(next_moves);
  const group = sections.find(({ name }) => name === 'Make it a meal?');
  const meal = group?.data.find(({ name }) => name === 'As a meal');
  if (!group || !meal) throw new Error(`No meal at ${appState.storeConfigResponse?.name}`);
  // A copy is marked as chosen, which leaves the option inside the group as the menu built it.
  return { group, meal: { ...meal, isSelected: true, quantity: 1 } };
}

async function openMeal(storeId: number) {
  const app = await startApp();
  await openMenu(app, storeId);
  const { AddOnRow } = await import('./AddOnRow');
  const { group, meal } = await chosenMeal(app);
  // The spy still calls the real AddOnItem. It has to be set before the drawing, or the count
  // would miss rows.
  const drawings = jest.spyOn(await import('./AddOnItem'), 'AddOnItem');
  const row = (addOn: AddOnOption) => (
    <AddOnRow
      addOn={addOn}
      group={group}
      index={1}
      itemId={addOn.id}
      parentId={`${addOn.id}#`}
      level={0}
      currency="£"
      onPress={noPress}
      onQuantity={noPress}
    />
  );
  const page = await drawInApp(app, row(meal));
  return {
    app,
    meal,
    page,
    // Goes by the beginning of the name, so whatever follows it in the label doesn't matter.
    tap: (name: RegExp) => page.fireEvent.press(page.getByRole('radio', { name })),
    chosen: () =>
      app.store
        .getState()
        .menuState.nestedAddons.map(({ level, selectedAddonItem }) => [
          level,
          selectedAddonItem?.name,
        ]),
    /** How many rows were drawn since the last question. */
    drawn: () => drawings.mock.calls.splice(0).length,
    // Draws the same row in place, so its hooks live on and see a changed add-on rather than a new
    // one.
    redraw: (addOn: AddOnOption) => page.rerender(row(addOn)),
  };
}

it.each([V3_STORE_ID, V3_5_STORE_ID])('choices within choices, at %s', async (storeId) => {
  const { app, meal, page, tap, chosen, drawn, redraw } = await openMeal(storeId);
  const texts = () => textsOf(page.toJSON());
  expect(texts()).toEqual(expect.arrayContaining(['Your side', 'Your drink', 'Choose 1']));
  expect(texts()).not.toContain('Seasoning');

  tap(/^Fries/);
  tap(/^Truffle salt/);
  // Empties the count, so that the next one covers the tap on Cola alone.
  drawn();
  tap(/^Cola/);
  // A single row for the tap: Fries and Truffle salt must not be drawn again because a drink was
  // chosen.
  expect(drawn()).toBe(1);
  expect(chosen()).toEqual([
    [0, 'Fries'],
    [1, 'Truffle salt'],
    [0, 'Cola'],
  ]);
  // An id is the path down to the choice. Under a meal with id 7, fries could be '7#3-4#' and the
  // salt on them '7#3-4#5-6#', so the parent's path is how the salt's begins.
  const [fries, salt] = app.store.getState().menuState.nestedAddons;
  expect(fries?.id).toMatch(new RegExp(`^${meal.id}#\\d+-\\d+#$`));
  expect(salt?.id).toMatch(new RegExp(`^${fries?.id}\\d+-\\d+#$`));

  // Closed and opened again, as when the row is scrolled away.
  redraw({ ...meal, isSelected: false });
  expect(texts()).not.toContain('Your side');
  redraw(meal);
  // The query throws when nothing matches, so it is a check in itself.
  page.getByRole('radio', { name: /^Truffle salt/, checked: true });

  // A side can be chosen once, so Fries go, the salt under them goes too, and Onion rings are
  // recorded after Cola.
  tap(/^Onion rings/);
  expect(chosen()).toEqual([
    [0, 'Cola'],
    [0, 'Onion rings'],
  ]);
  page.act(() => {
    app.store.dispatch(resetNestedAddonData());
  });
  expect(chosen()).toEqual([]);
  // The meal is still selected here. The modifier alone closes its groups.
  redraw({ ...meal, modifier: 'No' });
  expect(texts()).not.toContain('Your side');
});

it('records what is preselected when it opens, and never again for a sheet that closes', async () => {
  const { app, meal, page, chosen, redraw } = await openMeal(V3_5_STORE_ID);
  // Copies in which Cola is preselected. Both redraws below must get this same array, because a
  // new one would count as groups opening again.
  const selections = meal.selections?.map((group) => ({
    ...group,
    data: group.data.map((one) => (one.name === 'Cola' ? { ...one, preselected: 'YES' } : one)),
  }));
  redraw({ ...meal, selections });
  expect(chosen()).toEqual([[0, 'Cola']]);
  page.act(() => {
    app.store.dispatch(resetNestedAddonData());
  });
  // A changed quantity redraws the row over an emptied list. Cola must stay out, although it is
  // still preselected.
  redraw({ ...meal, selections, quantity: 2 });
  expect(chosen()).toEqual([]);
});
