/*
 * Checks how catalogue groups become sections, and how sections are chained or listed in each menu
 * version. The tests for versions 2 and 3 start the app and put a small catalogue into its store,
 * because the functions under test read it there. The version 3.5 test hands its catalogue over as
 * an argument and needs no store. Expected objects are partial, but their arrays must match in
 * length, so an extra add-on or section fails the test.
 */
import { startApp } from '#/testing/startApp';
import type { AddOnGroup, AddOnGroupSection, CatalogueAddOn } from '../../AddOnModels';
import { getAddonsType, getAddonsTypeV3_5, hasAddOn } from './addOnKinds';
import { constructMenuV3_5 } from './sections';

const group = (category: AddOnGroup, ...addon: CatalogueAddOn[]) => ({ category, addon });
const radio = (id: number, more?: CatalogueAddOn) => ({
  id,
  name: `r${id}`,
  type: 'radio',
  ...more,
});
const idsOf = (sections: readonly AddOnGroupSection[]) => sections.map(({ id }) => id);

/**
 * The modules are imported after startApp, and the catalogue is dispatched before a test calls
 * them, since constructAddOnCategoryObject asks for the store's state on each call.
 */
async function withGroups(...groups: ReturnType<typeof group>[]) {
  const { store } = await startApp();
  const catalogue = Object.fromEntries(groups.map((one) => [one.category.id, one]));
  store.dispatch({ type: 'get_menu_add_on_group_success', payload: catalogue });
  return { store, ...(await import('./sections')), ...(await import('./sectionLists')) };
}

it.each([
  [{ item_addon_cat: '12' }, true],
  [{ item_addon_cat: '0', next_moves: [], selections: null }, false],
  [{ item_addon_cat: '', next_moves: [3] }, true],
  [{ item_addon_cat: 0, selections: [{}] }, true],
])('%j has add-ons: %s', (item, expected) => expect(hasAddOn(item)).toBe(expected));

// Version 2 keeps a radio add-on as radio even in a group of 0 to 3; later versions go by the
// limits and make it multi. The row with '1' and '1' shows that limits may come as strings, and
// the last row that an add-on without a type stays multi even at 1 to 1.
it.each([
  ['radio', 0, 3, 'radio', 'multi'],
  ['radio', 0, 1, 'radio', 'radio'],
  ['tick', '1', '1', 'radio', 'radio'],
  ['tick', 0, 1, 'multi', 'multi'],
  ['', 1, 1, 'multi', 'multi'],
])(
  'a "%s" add-on in a group of %s to %s is %s in V2, later %s',
  (type, minimum, maximum, v2, later) => {
    expect([
      getAddonsType(type, { minimum, maximum }, ''),
      getAddonsType(type, { minimum, maximum }, 'ENABLED'),
      getAddonsTypeV3_5({ addonType: type, minimum, maximum }),
    ]).toEqual([v2, later, later]);
  },
);

it('sets modifiers apart, and preselects the add-on of a coupon', async () => {
  // Each id is the position in this list. The second No is dropped as a duplicate name, while FREE
  // and the empty name end up neither as modifiers nor as add-ons.
  const names = ['No', 'less', 'No', 'FREE', '', 'Ham', 'Egg'];
  const rules = await withGroups(group({ id: 1 }, ...names.map((name, id) => ({ id, name }))));
  // Id 6 is Egg, which the catalogue itself doesn't preselect.
  rules.store.dispatch({ type: 'preselected_addon_id', payload: 6 });
  expect(rules.constructAddOnCategoryObject('1', 4)).toMatchObject({
    modifierList: [{ id: 0 }, { id: 1 }],
    data: [
      { name: 'Ham', isSelected: false, categoryIndex: 4, item_addon_cat: 1, dualPrice: 0 },
      { name: 'Egg', isSelected: true, preselected: 'YES', quantity: 1 },
    ],
    addOnQuantityTotal: 1,
    isAddOnCategoryGroupSelected: true,
  });
});

it('a coupon’s radio add-on takes the place of the one that is preselected', async () => {
  const rules = await withGroups(group({ id: 1 }, radio(10, { preselected: 'YES' }), radio(11)));
  rules.store.dispatch({ type: 'preselected_addon_id', payload: 11 });
  // Add-on 10 loses its own preselection to 11; if it kept it, the total would be 2.
  expect(rules.constructAddOnCategoryObject(1)).toMatchObject({
    data: [{ isSelected: false }, { isSelected: true }],
    addOnQuantityTotal: 1,
  });
});

it('a V2 chain follows a preselected choice, and ends at a loop or with its last branch', async () => {
  // Group 1 has no way on of its own, so the chain goes to 2 through the preselected add-on 10.
  // Ham's link to 4 is ignored because Ham is no radio add-on. Group 3 points back to 1, which is
  // already in the chain, so it ends there.
  const rules = await withGroups(
    group({ id: 1, next_move: '' }, radio(10, { preselected: 'YES', next_move: '2' }), radio(11)),
    group({ id: 2, next_move: '3' }, { id: 20, name: 'Ham', type: 'multi', next_move: '4' }),
    group({ id: 3, next_move: '1' }, radio(30)),
    group({ id: 4 }, radio(40)),
  );
  const chain = rules.constructCompleteMenuAddOns(1);
  expect(idsOf(chain)).toEqual([1, 2, 3]);
  const [first] = chain;
  // Add-on 11 has no link and neither has its group, so everything behind group 1 goes.
  expect(first && idsOf(rules.getUpdatedMenuAddonCategories(first, [], radio(11), chain))).toEqual([
    1,
  ]);
});

it('a V3 list ends at an unknown group, and a choice replaces the groups of the one before', async () => {
  const rules = await withGroups(...[1, 2, 3, 4, 5].map((id) => group({ id }, radio(id * 10))));
  // Group 9 is unknown, so 2 isn't placed either, although the catalogue has it.
  expect(idsOf(rules.constructCompleteV3MenuAddOns([1, 9, 2]))).toEqual([1]);

  const list = rules.constructCompleteV3MenuAddOns([1, 2, 3, 4]);
  // Group 1 had added 2, and 2 had added 3. A new choice in group 1 removes both, which leaves 1
  // and 4; then 5 goes in at position 1 and group 4 moves to index 2, together with its add-ons.
  const added = { 1: [2], 2: [3] };
  expect(
    rules.constructCompleteV3MenuAddOns([5], list, 1, { item_addon_cat: 1 }, added),
  ).toMatchObject(
    [1, 5, 4].map((id, categoryIndex) => ({ id, categoryIndex, data: [{ categoryIndex }] })),
  );
});

it('a V3.5 item overrides the catalogue, and loses its empty groups', () => {
  const shown = { show_online: 1, item_addon_cat_id: 1, price: '1.00' };
  // The item's own '0' wins over the 1 in the catalogue, so this group has no add-on left and is
  // omitted.
  const hidden = { item_addon_cat_id: 1, modifiers: [{ item_addon_id: 10, show_online: '0' }] };
  const sections = constructMenuV3_5({
    menuAddOnGroupResponse: {
      category: { 1: { id: 1, name: 'Sauce', maximum: 0 } },
      addon: { 10: radio(10, shown), 11: { id: 11, name: 'No', show_online: false } },
    },
    selections: [
      hidden,
      { item_addon_cat_id: 1, modifiers: [{ item_addon_id: 10 }, { item_addon_id: 11 }] },
      {
        item_addon_cat_id: 1,
        maximum: '1',
        modifiers: [{ item_addon_id: 10, price: '2.00', selections: [hidden] }],
      },
    ],
  });
  // The hidden first group takes no index, so the next one starts at 0. Its maximum of 0 becomes
  // 255, which makes add-on 10 multi; the last group's own maximum of '1' makes the same add-on
  // radio. The hidden No doesn't reach the modifier list.
  expect(sections).toMatchObject([
    { categoryIndex: 0, maximum: 255, modifierList: [], data: [{ type: 'multi', price: '1.00' }] },
    { maximum: 1, data: [{ type: 'radio', price: '2.00', categoryIndex: 1, selections: [] }] },
  ]);
});
