import type { BasketAddOn, BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { UPDATE_MISSING_ITEMS } from '#/AppModules/SupportModule/SupportConstants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { MISSING_ITEM } from '../OrderScreenConstants';
import type { MissingItemClaim, RefundRequestEntry } from '../RefundModels';

/** The chat is told by `isSelected`, the claim by `type`; both always say the same. */
interface Marks {
  readonly isSelected?: boolean;
  readonly type?: string | null;
}

export type MissingAddOn = BasketAddOn;

/** A line of a receipt, with what the customer says is missing. Its add-ons have the same marks. */
export type MissingLine = BasketLine & Marks;

type Lines = readonly MissingLine[];

const MODE = UPDATE_MISSING_ITEMS;

type Change =
  | readonly [mode?: typeof MODE.INITIAL]
  | readonly [mode: typeof MODE.SELECTED_ITEM, line: MissingLine]
  | readonly [
      mode: typeof MODE.SELECTED_ADDON_ITEMS,
      line: MissingLine,
      lineId: LooseNumber | Missing,
      addOn: MissingAddOn,
    ]
  | readonly [mode: typeof MODE.SELECTED_ALL_ITEMS, isSelected: boolean];

const marked = (isSelected: boolean) => ({ isSelected, type: isSelected ? MISSING_ITEM : '' });

const toggled = <Entry extends Marks>(entry: Entry): Entry => ({
  ...entry,
  ...marked(!entry.isSelected),
});

const markAll = (lines: Lines, marks: Marks): Lines =>
  lines.map((line) => ({
    ...line,
    ...marks,
    addons: (line.addons ?? []).map((addOn) => ({ ...addOn, ...marks })),
  }));

export const isSelectedItem = (
  one: { readonly id?: LooseNumber } | Missing,
  other: { readonly id?: LooseNumber } | Missing,
): boolean => isSameId(one?.id, other?.id);

/** The lines after a change of their marks; by default they lose them all. */
export function updateMissingItems(lines: Lines | Missing, ...change: Change): Lines | undefined {
  if (!lines?.length) return undefined;
  switch (change[0]) {
    case undefined:
    case MODE.INITIAL:
      return markAll(lines, { isSelected: false, type: null });
    case MODE.SELECTED_ITEM: {
      const [, tapped] = change;
      return lines.map((line) => (isSelectedItem(line, tapped) ? toggled(line) : line));
    }
    case MODE.SELECTED_ADDON_ITEMS: {
      const [, , lineId, tapped] = change;
      const toggledIn = (addOns: readonly MissingAddOn[] | undefined) =>
        addOns?.map((addOn) => (isSelectedItem(addOn, tapped) ? toggled(addOn) : addOn));
      return lines.map((line) =>
        isSameId(line.id, lineId) ? { ...line, addons: toggledIn(line.addons) } : line,
      );
    }
    case MODE.SELECTED_ALL_ITEMS:
      return markAll(lines, marked(change[1]));
  }
}

export const getMissingAddonItems = (
  addOns: readonly MissingAddOn[] | Missing,
): readonly MissingAddOn[] => (addOns ?? []).filter(({ isSelected }) => isSelected);

export const isMissingItemsAvailable = (lines: Lines | Missing): boolean =>
  !!lines?.some(({ isSelected, addons }) => isSelected || getMissingAddonItems(addons).length > 0);

export const isAllSelectedItems = (lines: Lines | Missing): boolean =>
  (lines ?? []).every(
    ({ isSelected, addons }) => isSelected && (addons ?? []).every((addOn) => addOn.isSelected),
  );

const chatLine = (number: number, { name, menu_price, isSelected }: MissingLine | MissingAddOn) =>
  `${number}. ${name} - ${getRoundedAmount(menu_price)} ${isSelected ? '- (Missing)' : ''}\n`;

/** The lines as the chat is told them; add-ons count from 2 below each line. */
export const getMissingItems = (lines: Lines | Missing): string =>
  (lines ?? [])
    .flatMap((line, at) => [
      chatLine(at + 1, line),
      ...(line.addons ?? []).map((addOn, place) => chatLine(place + 2, addOn)),
    ])
    .join('');

const isClaimed = ({ type }: Marks) => type === MISSING_ITEM;

/** What a refund is asked for. A line goes in whole, also for a single add-on. */
export const filterMissingItems = (lines: Lines | Missing): MissingItemClaim => ({
  item: (lines ?? []).filter((line) => isClaimed(line) || !!line.addons?.some(isClaimed)),
});

type Claims = readonly RefundRequestEntry[] | Missing;

/** Whether the line, or one of its add-ons, was claimed before. */
export function isMissingItem(
  { item_id, addons }: MissingLine,
  claims: Claims,
  addOnId?: LooseNumber | null,
  isForAddOn = false,
): boolean {
  // One dish can stand in several lines, which their add-ons tell apart.
  const claim = claims?.find(({ item_id: claimed, order_item_addon_refund_log: log }) => {
    return isSameId(claimed, item_id) && (!log?.length || log.length === (addons?.length ?? 0));
  });
  if (!claim) return false;
  if (!isForAddOn) return isClaimed(claim);
  const addOn = claim.order_item_addon_refund_log?.find(({ item_addon_id }) =>
    isSameId(item_addon_id, addOnId),
  );
  return isValidElement(addOn) && isClaimed(addOn);
}

/** The lines with the marks of an earlier claim, to be looked at. */
export const setRefundData = (lines: Lines | Missing, claims: Claims): Lines =>
  (lines ?? []).map((line) => {
    const isSelected = isMissingItem(line, claims);
    const addons = (line.addons ?? []).map((addOn) => ({
      ...addOn,
      isSelected: isSelected || isMissingItem(line, claims, addOn.item_addon_id, true),
    }));
    return { ...line, isSelected, addons };
  });
