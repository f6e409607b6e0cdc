/*
 * Tests built menus mostly through what goes out to the app: ids, links between groups, the order
 * of questions, sizes and local prices. Helpers first bring the add-on catalogue into one list of
 * groups with their add-ons, because its shape differs between versions; the soundness and chain
 * tests then work on that list. Menus come from menuOf, which hands the same object out again, so
 * a test must not alter one.
 */
import type { GroupSelection, GroupWithAddOns } from '#/AppModules/MenuModule/AddOnModels';
import { knownStore } from '../../requestedStore.ts';
import { bigCityStores } from '../bigCity.ts';
import { STORES } from '../stores.ts';
import { BIG_MENU_STORE_ID, EMPTY_MENU_STORE_ID, V2_STORE_ID } from '../storesAllNight.ts';
import { itemNamed, type Menu, storeIdOf } from './buildMenu.ts';
import { menuOf } from './menus.ts';
import { wireAddOns } from './wireAddOns.ts';
import { wireItem, wireMenu } from './wireMenu.ts';

/** The catalogue that goes out, in one shape for all versions. */
function sentGroups(menu: Menu): GroupWithAddOns[] {
  const sent = wireAddOns(menu);
  // A catalogue keyed by group already holds entries of the wanted shape. The other kind keeps
  // groups and add-ons in two flat lists, which next_moves joins by id.
  if (!Array.isArray(sent.categories) || !Array.isArray(sent.addons)) return Object.values(sent);
  const addOns = new Map(sent.addons.map((addOn) => [addOn.id, addOn]));
  return sent.categories.map((category) => ({
    category,
    addon: category.next_moves.map((id: number) => addOns.get(id)),
  }));
}

/**
 * Goes down through selections within selections; null or absent ones end it with an empty list.
 */
const selected = (selections?: readonly GroupSelection[] | null): unknown[] =>
  (selections ?? []).flatMap(({ item_addon_cat_id, modifiers = [] }) => [
    item_addon_cat_id,
    ...modifiers.flatMap((addOn) => selected(addOn.selections)),
  ]);

/**
 * Gives one line of text for each rule broken and an empty list for a sound menu, so a failure
 * names the takeaway and version.
 */
function faultsOf(menu: Menu) {
  const categories = wireMenu(menu);
  const subcategories = categories.flatMap(({ subcat = [] }) => subcat);
  const items = subcategories.flatMap(({ item = [] }) => item);
  const entries = sentGroups(menu);
  const groups = entries.map(({ category }) => category);
  const addOns = entries.flatMap(({ addon }) => addon);

  const ids = [categories, subcategories, items, groups, addOns].flat().map(({ id }) => Number(id));
  const groupIds = new Set(groups.map(({ id }) => id));
  // Some of these fields hold one id and some a list, which flat() evens out. Empty links are
  // skipped in the check below.
  const links = [
    ...items.flatMap((item) => [item.item_addon_cat, item.next_moves, selected(item.selections)]),
    ...groups.map((group) => group.next_move),
    ...addOns.flatMap((addOn) => [addOn.next_move, addOn.next_moves]),
  ].flat();
  return [
    items.length === 0 && menu.store.id !== EMPTY_MENU_STORE_ID && 'no items',
    new Set(ids).size < ids.length && 'an id twice',
    ids.some((id) => storeIdOf(id) !== menu.store.id) && "an id of another takeaway's",
    links.some((link) => link && !groupIds.has(Number(link))) && 'a link to no group',
  ].flatMap((fault) => (fault ? `${menu.store.name} ${menu.version}: ${fault}` : []));
}

it.each(['2', '3', '3.5'] as const)(
  'gives every takeaway a sound menu in version %s',
  (version) => {
    const stores = [...STORES, ...bigCityStores().slice(0, 30)];
    expect(stores.flatMap((store) => faultsOf(menuOf(store, version)))).toEqual([]);
  },
);

it('goes back to the rest of a chain after the groups that an add-on opens', () => {
  const menu = menuOf(knownStore(V2_STORE_ID));
  const groups = new Map(sentGroups(menu).map((entry) => [String(entry.category.id), entry]));
  // The chosen add-on's link goes first; the group's own takes over when nothing was chosen or
  // that link is empty. A link to no group ends the walk.
  const asked = (link: unknown, choices: string[]): unknown[] => {
    const entry = groups.get(String(link));
    if (!entry) return [];
    const chosen = entry.addon.find(({ name = '' }) => choices.includes(name));
    return [entry.category.name, ...asked(chosen?.next_move || entry.category.next_move, choices)];
  };
  const first = wireItem(menu, itemNamed(menu, 'Cheeseburger')).item_addon_cat;

  expect(asked(first, ['On its own']).join(', ')).toBe('Make it a meal?, Salad and sauce, Extras');
  expect(asked(first, ['As a meal', 'Fries']).join(', ')).toBe(
    'Make it a meal?, Your side, Seasoning, Your drink, Salad and sauce, Extras',
  );
});

it('has the sizes that the measurements count on', () => {
  const big = menuOf(knownStore(BIG_MENU_STORE_ID));
  // Thirty stalls of five portions of ten dishes make 1500 items; thirty times ten groups of ten
  // options make 3000 add-ons.
  expect([big.items.size, big.addOns.size]).toEqual([1500, 3000]);
  const { groups } = itemNamed(menuOf(knownStore(V2_STORE_ID), '3'), 'Party Box');
  expect([groups.length, groups.flatMap(({ addOns }) => addOns).length]).toEqual([12, 150]);
});

it('asks local prices abroad', () => {
  const priceIn = (town: string, name: string) =>
    STORES.filter((store) => store.town === town).map(
      (store) => itemNamed(menuOf(store), name).price,
    )[0];
  expect(priceIn('queretaro', 'Orden de tacos')).toBe(85);
  // From 1.6 pounds: 1.6 × 1.9 × 100 = 304 cents, and the nearest step of 50 is 300.
  expect(priceIn('geelong', 'Cola')).toBe(3);
});
