/*
 * Plays the item sheet against sample stores of three menu versions, without drawing it.
 * `openShop` starts the app, opens a menu and loads the rules; its `open` then gives a small
 * driver for one dish. The driver holds the groups with their choices in `sections` and the nested
 * choices in `records`, and works out texts, totals and warnings afresh from both on each
 * question. Taps therefore have to come in the order a customer would make them, because a group
 * or a parent must be on offer before something in it can be chosen.
 */
import { dishNamed, openMenu } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import {
  V2_STORE_ID,
  V3_5_STORE_ID,
  V3_STORE_ID,
} from '../../../../../service/data/storesAllNight';
import type { AddOnGroupSection, AddOnOption, NestedAddonRecord } from '../../AddOnModels';

type Sections = readonly AddOnGroupSection[];

const STORES = { V2: V2_STORE_ID, V3: V3_STORE_ID, 'V3.5': V3_5_STORE_ID };
type Version = keyof typeof STORES;

/**
 * A rule that writes to its input throws here instead of quietly changing the menu. The walk goes
 * through every nested value, so the data must not contain a circle.
 */
function frozen<Value>(value: Value): Value {
  if (typeof value === 'object' && value) Object.values(Object.freeze(value)).forEach(frozen);
  return value;
}

/**
 * The first group with that name wins. It throws when there is none, so a test can't pass by
 * tapping something that isn't offered.
 */
function find(sections: Sections, name: string) {
  for (const section of sections) {
    const addOn = section.data.find((one) => one.name === name);
    if (addOn) return { section, addOn };
  }
  throw new Error(`"${name}" is not offered`);
}

/** A sample menu, whose dishes are put together by the rules in the order of the item sheet. */
async function openShop(version: Version, launch?: Launch) {
  const app = await startApp(launch);
  const menu = frozen(await openMenu(app, STORES[version]));
  const rules = {
    ...(await import('./sections')),
    ...(await import('./sectionLists')),
    ...(await import('./taps')),
    ...(await import('./nestedAddOns')),
    ...(await import('./validation')),
    ...(await import('./addOnPrices')),
    ...(await import('./basketAddOns')),
    ...(await import('./addOnLooks')),
    ...(await import('../itemPrices')),
  };
  const { selectStoreV3Status } = await import('#/K3VBaseModule/Selectors/StoreConfigSelectors');
  const status = selectStoreV3Status(app.store.getState());

  function open(name: string) {
    const itemDetail = dishNamed(app, name);
    // Functions, so that only the builder for this version runs; each version links a dish to its
    // groups through a different field.
    let sections: Sections = {
      V2: () => rules.constructCompleteMenuAddOns(itemDetail.item_addon_cat),
      V3: () => rules.constructCompleteV3MenuAddOns(itemDetail.next_moves),
      'V3.5': () => rules.constructMenuV3_5({ ...menu, selections: itemDetail.selections }),
    }[version]();
    // Nested choices aren't part of `sections`; they are kept in the order of the taps.
    const records: NestedAddonRecord[] = [];
    // Those from the sections come first, whatever the order of the taps.
    const chosen = () => [
      ...rules.getUpdatedSelectedAddons(sections),
      ...records.map(rules.addOnOfRecord),
    ];
    const pathOf = ({ nestedId, id }: AddOnOption) => nestedId ?? `${id}#`;

    return {
      groups: () => sections.map((section) => section.name),
      offered: (group: string) => sections.find((section) => section.name === group),
      texts: () => chosen().map(rules.getAddonText),
      sent: () => rules.filterAddonToRequireFields(chosen()),
      // -1 stands for no index, and reading it gives `undefined`: nothing is lacking.
      lacks: () => sections[rules.getUnselectedAddonIndex(sections, status) ?? -1]?.name,

      /** False when the tap is refused. */
      tap(addOnName: string, { modifier = 'NONE', half }: Record<string, string> = {}) {
        const { section, addOn } = find(frozen(sections), addOnName);
        // The modifier is put on a copy of the section, and the result is kept only after the
        // check of the maximum, so a refused tap leaves everything as it was.
        const next = rules.tapAddOn({ ...section, modifier }, addOn, status, half);
        if (rules.exceedsMaximum(next)) return false;
        sections = frozen(sections.map((one) => (one === section ? next : one)));
        // In V2 a choice can bring further groups or take them away. `sections` must already hold
        // the new choice here, since `chosen()` reads it.
        if (version === 'V2')
          sections = rules.getUpdatedMenuAddonCategories(section, chosen(), addOn, sections);
        return true;
      },
      tapUnder(parentName: string, addOnName: string) {
        // Looks among nested choices too, so a tap can go under one made by an earlier `tapUnder`.
        // No maximum is checked on this way.
        const parent = chosen().find((one) => one.name === parentName) ?? {};
        const { section, addOn } = find(rules.nestedGroupsOf(parent), addOnName);
        const place = { itemId: parent.id, level: 0, parentId: pathOf(parent) };
        const isV3_5Enabled = version === 'V3.5';
        records.push(
          rules.createNestedRecord(addOn, section.categoryIndex ?? 0, { ...place, isV3_5Enabled }),
        );
      },
      // Children are matched by the parent's whole path, not its id. `some` stops at the first
      // parent that lacks a choice.
      warnsOfNested: () =>
        chosen().some((parent) => {
          const children = chosen().filter((one) => one.selAddon?.parentId === pathOf(parent));
          return rules.checkChildAddonsSelected(children, parent, null, status);
        }),
      total(qty = 1, userSelectedPreorderSlot?: string) {
        const addOn = chosen();
        const set = { addOn, addOnTotal: rules.handleAddOnTotal(addOn), itemQuantity: qty };
        return rules.calculateTotalPriceOfItem({
          itemDetail,
          selectedAddons: addOn.length > 0 ? [set] : [],
          qty,
          timeZone: 'Europe/London',
          userSelectedPreorderSlot,
        });
      },
    };
  }
  return { app, open };
}

describe.each<Version>(['V2', 'V3', 'V3.5'])('a %s menu', (version) => {
  it('makes a pizza of a size, preselected add-ons, modifiers and halves', async () => {
    const pizza = (await openShop(version)).open('Margherita');
    expect(pizza.groups().slice(0, 4)).toEqual(['Size', 'Crust', 'Comes with', 'Extra toppings']);
    expect(pizza.offered('Crust')?.data.map(({ name }) => name)).not.toContain('Gluten free');
    expect(pizza.offered('Comes with')?.modifierList).toMatchObject([
      { name: 'No' },
      { name: 'Less' },
    ]);
    expect(pizza.texts()).toEqual(['Classic', 'Cheese', 'Onion']);
    expect(pizza.lacks()).toBe('Size');

    pizza.tap('14 inch');
    pizza.tap('Cheese stuffed');
    // Onion is preselected, so a plain tap takes it off and it is sent as "NO".
    pizza.tap('Onion');
    pizza.tap('Cheese', { modifier: 'Less' });
    pizza.tap('Ham');
    pizza.tap('Jalapeños', { half: 'LEFT' });
    // Another size keeps what was chosen after it.
    pizza.tap('12 inch');
    expect(pizza.lacks()).toBeUndefined();
    // The lists must be equally long, so this also shows that the first size and the preselected
    // "Classic" are gone.
    expect(pizza.sent()).toMatchObject([
      { name: '12 inch', price: '2.00', modifier: 'NONE', quantity: 1, parent_path: null },
      { name: 'Cheese stuffed', price: '2.50' },
      { name: 'Cheese', modifier: 'LESS' },
      { name: 'Onion', modifier: 'NO' },
      {
        name: 'Ham',
        price: '1.50',
        position: 'WHOLE',
        cat_id: pizza.offered('Extra toppings')?.id,
      },
      { name: 'Jalapeños', price: '0.48', position: 'LEFT' },
    ]);
    // 2.00 + 2.50 + 1.50 + 0.48 = 6.48 for the priced choices above, which leaves 8.50 for the
    // rest.
    expect([pizza.total(), pizza.total(3)]).toEqual(['14.98', '44.94']);
  });

  it('holds groups to their limits, by quantities', async () => {
    const { open } = await openShop(version);
    const tub = open('Ice Cream Tub');
    tub.tap('Vanilla');
    expect(tub.lacks()).toBe('Pick two flavours');
    // The third flavour would exceed the maximum, so it is refused and the total below still
    // covers two.
    expect([tub.tap('Pistachio'), tub.tap('Chocolate')]).toEqual([true, false]);
    expect([tub.lacks(), tub.total()]).toEqual([undefined, '4.00']);

    // One dip is preselected twice, which is the group's minimum.
    const wings = open('Buffalo Wings');
    wings.tap('10 wings');
    expect([wings.lacks(), wings.total()]).toEqual([undefined, '8.50']);
  });

  it('prices offers, a dish without the offer field, and a timed discount', async () => {
    const { open } = await openShop(version);
    const totals = (dish: ReturnType<typeof open>) => [1, 2, 3].map((qty) => dish.total(qty));
    // Two cost as much as one, and the third is paid in full again.
    expect(totals(open('Garlic Bread'))).toEqual(['4.00', '4.00', '8.00']);
    // The second costs half: 3.50 + 1.75 = 5.25, and a third adds 3.50.
    expect(totals(open('Onion Rings'))).toEqual(['3.50', '5.25', '8.75']);

    const [halfPrice, plain] = [open('Hot Honey'), open('Four Cheeses')];
    for (const pizza of [halfPrice, plain]) pizza.tap('Olives');
    // The add-on is halved with the pizza: 12.75 / 2 = 6.375 goes up to 6.38, which makes 19.13
    // for two.
    expect(totals(halfPrice)).toEqual(['12.75', '19.13', '31.88']);
    expect(totals(plain)).toEqual(['12.25', '24.50', '36.75']);

    const nuggets = open('Nuggets');
    const slots = [undefined, '2026-06-06 17:00', '2026-06-05 19:00'];
    // The last slot falls outside the discount and pays the full 5.00.
    expect(slots.map((slot) => nuggets.total(1, slot))).toEqual(['4.00', '4.00', '5.00']);
  });
});

it('a V2 chain turns off with a choice, and drops that branch with another', async () => {
  const burger = (await openShop('V2')).open('Cheeseburger');
  expect(burger.groups()).toEqual(['Make it a meal?']);
  burger.tap('As a meal');
  expect(burger.lacks()).toBe('Your side');
  burger.tap('Fries');
  const rest = ['Salad and sauce', 'Extras'];
  // "Fries" has brought in "Seasoning" right behind its own group, ahead of the drink.
  expect(burger.groups()).toEqual([
    'Make it a meal?',
    'Your side',
    'Seasoning',
    'Your drink',
    ...rest,
  ]);
  burger.tap('Peri salt');
  burger.tap('Vanilla shake');
  expect([burger.lacks(), burger.total()]).toEqual([undefined, '12.30']);

  burger.tap('On its own');
  // The choices made in the dropped groups go with them: the total falls by 4.80.
  expect(burger.groups()).toEqual(['Make it a meal?', ...rest]);
  expect(burger.total()).toBe('7.50');
});

it.each<Version>(['V3', 'V3.5'])('%s asks for every required nested group', async (version) => {
  const { app, open } = await openShop(version);
  const burger = open('Cheeseburger');
  burger.tap('As a meal');
  // The groups of the sheet itself are complete; what is missing under the meal shows only in
  // `warnsOfNested`.
  expect(burger.lacks()).toBeUndefined();

  const warnings = [burger.warnsOfNested()];
  for (const [parent, addOn] of [
    ['As a meal', 'Fries'],
    ['Fries', 'Peri salt'],
    ['As a meal', 'Vanilla shake'],
  ] as const) {
    burger.tapUnder(parent, addOn);
    warnings.push(burger.warnsOfNested());
  }
  // Fries ask for a seasoning in turn and the drink is still open, so only the last choice ends
  // the warnings. Each of the three raised one banner.
  expect(warnings).toEqual([true, true, true, false]);
  expect(app.banners).toEqual(Array(3).fill('Please make 1 more choice'));
  expect(burger.total(2)).toBe('24.60');

  // Three choices from the sections come first, then the nested ones as they were tapped.
  const [meal, , , fries, salt] = burger.sent();
  expect(salt?.parent_path).toBe(
    `${meal?.id}#${fries?.cat_id}-${fries?.id}#${salt?.cat_id}-${salt?.id}#`,
  );
});

it('offers an add-on that stands for a dish only while the dish is sold', async () => {
  const { app, open } = await openShop('V2');
  // Opens the burger anew each time, so the second call sees the menu as filtered for collection.
  const sides = () => {
    const burger = open('Cheeseburger');
    burger.tap('As a meal');
    return burger.offered('Your side')?.data.map(({ name }) => name);
  };
  expect(sides()).toContain('Coleslaw');
  const { filterMenu } = await import('../../Workers/filterMenu');
  await app.run(filterMenu, { selectedOrderType: 'collection' });
  expect(sides()).toEqual(['Fries', 'Onion rings']);
});
