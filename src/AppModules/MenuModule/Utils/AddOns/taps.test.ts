/*
 * Runs plain group objects through the real add-on rules and compares the outcome as short text.
 * `section` builds a group, taps or quantity changes produce a new one, and `chosenIn` sums up
 * what is chosen in it. Where a case has several steps, each result goes into the next call,
 * because a tap's effect depends on the state left before it.
 */
import type { AddOnGroupSection, AddOnOption, NestedAddonRecord } from '../../AddOnModels';
import { constructHalfAndHalfSequence } from './addOnLooks';
import { handleNestedAddonSelected } from './nestedAddOns';
import { constructAddOnsQuantity, constructAddOnsQuantityTotal } from './quantities';
import { exceedsMaximum, tapAddOn } from './taps';
import {
  checkChildAddonsSelected,
  getRemainingAddonsCount,
  getUnselectedAddonIndex,
} from './validation';

/**
 * Ids follow the place in the list. `one` and `more` are spread last, so a case can replace the
 * defaults.
 */
const section = (data: AddOnOption[], more?: Partial<AddOnGroupSection>): AddOnGroupSection => ({
  data: data.map((one, id) => ({ id, item_addon_cat: 7, type: 'multi', modifier: 'NONE', ...one })),
  modifierList: [],
  modifier: 'NONE',
  addOnQuantityTotal: 0,
  isAddOnCategoryGroupSelected: false,
  ...more,
});

const RADIO = { type: 'radio' };
const KEPT = { preselected: 'YES', isSelected: true, quantity: 2 };
const HALVES = { isHalfAndHalf: true, position: null };

/**
 * Without `armed` the modifier is NONE; without `half` the tap is on the whole row.
 */
type Tap = [id: number, armed?: string, half?: string];

/** "0 2xNo": add-on 0 is chosen twice and marked "No". */
const chosenIn = ({ data }: AddOnGroupSection) =>
  data
    .filter(({ isSelected }) => isSelected)
    .map(({ id, quantity, modifier, position }) =>
      `${id} ${quantity}x${modifier} ${position ?? ''}`.trim(),
    )
    .join(', ');

// In "modified", Less differs from NONE and chooses the add-on with its own minimum of 2; NONE
// then replaces Less, and only a tap with the same modifier removes it. A preselected add-on is
// marked "No" instead of removed. In "mixed, preselected", the radio tap clears add-on 1 and its
// quantity of 2, so it returns with 1. In "half-and-half", removal also clears RIGHT, which lets
// the last tap set WHOLE.
it.each<[string, AddOnGroupSection, Tap[], string[]]>([
  ['radio', section([RADIO, RADIO]), [[0], [0], [1]], ['0 1xNONE', '0 1xNONE', '1 1xNONE']],
  // The service also sends limits as text.
  ['one of', section([{}, {}], { minimum: '1', maximum: 1 }), [[0], [1]], ['0 1xNONE', '1 1xNONE']],
  ['modified', section([{ minimum: 2 }]), [[0, 'Less'], [0], [0]], ['0 2xLess', '0 2xNONE', '']],
  ['preselected', section([KEPT]), [[0], [0, 'Less'], [0]], ['0 2xNo', '0 2xLess', '0 2xNONE']],
  [
    'mixed',
    section([RADIO, {}]),
    [[0], [1, 'Less'], [0], [1]],
    ['0 1xNONE', '1 1xLess', '0 1xNONE', '1 1xNONE'],
  ],
  ['mixed, preselected', section([RADIO, KEPT]), [[0], [1]], ['0 1xNONE', '1 1xNONE']],
  [
    'half-and-half',
    section([HALVES]),
    [[0, 'NONE', 'LEFT'], [0, 'NONE', 'RIGHT'], [0], [0]],
    ['0 1xNONE LEFT', '0 1xNONE RIGHT', '', '0 1xNONE WHOLE'],
  ],
])('taps in a %s group', (_, first, taps, expected) => {
  let now = first;
  const states = taps.map(([id, modifier = 'NONE', half]) => {
    // Each tap sets the section's modifier back to NONE, so it has to be armed again here.
    now = tapAddOn({ ...now, modifier }, { id }, 'ENABLED', half);
    return chosenIn(now);
  });
  expect(states).toEqual(expected);
});

it('keeps a group’s total in step with its quantities', () => {
  const one = tapAddOn(section([{}, {}], { minimum: 2, maximum: 0 }), { id: 0 }, '');
  expect(exceedsMaximum(one)).toBe(false);
  const two = {
    ...one,
    data: constructAddOnsQuantity(one, { id: 0 }, 'ADD', 2),
    addOnQuantityTotal: constructAddOnsQuantityTotal(one, 'ADD'),
  };
  expect([chosenIn(two), two.addOnQuantityTotal]).toEqual(['0 2xNONE', 2]);
  // Less differs from the add-on's NONE, so it stays chosen, but a tap on the row drops the
  // quantity from 2 to its least, 1.
  const again = tapAddOn({ ...two, modifier: 'Less' }, { id: 0 }, '');
  expect([chosenIn(again), again.addOnQuantityTotal]).toEqual(['0 1xLess', 1]);
});

// Limits are compared with the total: 1 is below 2, 4 is above 3, and a maximum of 0 lets 9 pass.
// The last row passes with a total of 0 against a minimum of 2, because such a radio group is
// judged by whether it is marked as selected.
it.each<[AddOnOption, Partial<AddOnGroupSection>, string, boolean]>([
  [{}, { minimum: '2', maximum: 3, addOnQuantityTotal: 1 }, '', true],
  [{}, { maximum: 3, addOnQuantityTotal: 4 }, '', true],
  [{}, { minimum: 1, maximum: 0, addOnQuantityTotal: 9 }, '', false],
  [{}, { minimum: 0, maximum: 0 }, '', false],
  [RADIO, { minimum: 0, maximum: 1 }, '', true],
  [RADIO, { minimum: 0, maximum: 1 }, 'ENABLED', false],
  [RADIO, { minimum: 2, maximum: 2, isAddOnCategoryGroupSelected: true }, '', false],
])('a group of %j with %j (V3 "%s") stops the item: %s', (addOn, fields, status, stops) => {
  // The answer is the group's `categoryIndex`, not its place in the list, so it must be set for a
  // stop to show.
  const sections = [section([addOn], { ...fields, categoryIndex: 0 })];
  expect(getUnselectedAddonIndex(sections, status)).toBe(stops ? 0 : undefined);
});

// The radio group needs one choice whatever its minimum, hence 1 and not 2.
it.each([
  [3, 1, [{}], 2],
  [2, 3, [{}], 0],
  [2, 0, [RADIO], 1],
])('of at least %s, with %s chosen among %j, %s remain', (minimum, total, addOns, count) => {
  const { remainingAddonsCount, validationMessage } = getRemainingAddonsCount(
    minimum,
    total,
    addOns,
    '',
  );
  expect([remainingAddonsCount, validationMessage !== '']).toEqual([count, count > 0]);
});

describe('nested groups', () => {
  const groups = [section([{ ...KEPT, ...RADIO, minimum: 2 }, RADIO], { minimum: 1, maximum: 1 })];

  // Visits both add-ons in order and hands the sections of one answer to the next call, as a later
  // add-on may change an earlier one. A record belongs to an add-on by its id: the parent's "5#",
  // the category 7, then the index.
  function reopen(nestedAddons: NestedAddonRecord[], itemDetail: AddOnOption = {}, built = groups) {
    const place = { itemId: 5, level: 0, parentId: '5#', isV3_5Enabled: true, catIndex: 0 };
    let fetchedAddons: readonly AddOnGroupSection[] = built;
    const made = [0, 1].flatMap((addOnIndex) => {
      const hasData = nestedAddons.find(({ id }) => id === `5#7-${addOnIndex}#`);
      const request = { ...place, fetchedAddons, addOnIndex, hasData, nestedAddons, itemDetail };
      const answer = handleNestedAddonSelected(request);
      fetchedAddons = answer.fetchedAddons;
      return answer.nestedData ?? [];
    });
    return { made, chosen: fetchedAddons.map(chosenIn).join() };
  }

  it('record what is preselected, but not under an add-on that is left out', () => {
    expect(reopen([])).toMatchObject({
      made: [{ id: '5#7-0#', parentId: '5#', itemId: 5, quantity: 2 }],
      chosen: '0 2xNONE',
    });
    expect(reopen([], { modifier: 'No' })).toEqual({ made: [], chosen: '' });
    // The "No" on the parent ends the check before anything is counted, though no child is chosen
    // and the group asks for 1.
    expect(checkChildAddonsSelected([], { modifier: 'No', selections: groups }, null, '')).toBe(
      false,
    );
  });

  it('open again with what was chosen, in place of what is preselected', () => {
    const selectedAddonItem = { modifier: 'Less', position: 'WHOLE' };
    const record = { id: '5#7-1#', isSelected: true, quantity: 3, selectedAddonItem };
    expect(reopen([record])).toEqual({ made: [], chosen: '1 3xLess WHOLE' });
    // Here the preselected add-on is no radio, yet the record for the other one still keeps it
    // from being chosen.
    expect(reopen([record], {}, [section([KEPT, RADIO])]).chosen).toBe('1 3xLess WHOLE');
  });
});

it('lists halves after the plain add-ons', () => {
  const addOns = ['WHOLE', 'right', null, 'LEFT', undefined].map((position, id) => ({
    id,
    position,
  }));
  expect(constructHalfAndHalfSequence(addOns).map(({ id }) => id)).toEqual([2, 4, 3, 1, 0]);
});
