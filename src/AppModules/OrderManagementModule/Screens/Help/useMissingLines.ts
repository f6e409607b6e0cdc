/*
 * Keeps the ticks on a receipt's lines in one state object, together with the receipt they were
 * made from. A tick makes new lines through `updateMissingItems`, and `change` stores them unless
 * a claim exists.
 */
import { useState } from 'react';
import { UPDATE_MISSING_ITEMS as MODE } from '#/AppModules/SupportModule/SupportConstants';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { OrderReceipt } from '../../OrderManagementModels';
import {
  isAllSelectedItems,
  type MissingAddOn,
  type MissingLine,
  setRefundData,
  updateMissingItems,
} from '../../Utils/missingItems';

type Lines = readonly MissingLine[] | undefined;

/** What of a receipt can be ticked; with a claim it is only looked at. */
const sourceOf = (receipt: OrderReceipt | null) => ({
  items: receipt?.item,
  claims: receipt?.refund_request?.length ? receipt.refund_request : undefined,
});

type Source = ReturnType<typeof sourceOf>;

const linesOf = ({ items, claims }: Source): Lines =>
  claims ? setRefundData(items, claims) : updateMissingItems(items);

/** The lines of a receipt with their ticks, which stay when the same receipt comes again. */
export function useMissingLines(receipt: OrderReceipt | null) {
  const [list, setList] = useState(() => {
    const source = sourceOf(receipt);
    return { receipt, source, lines: linesOf(source), isAllTicked: false };
  });
  // Setting state while rendering replaces the lines before an outdated list is shown. Both
  // branches store the new receipt, so the next pass finds them equal and the loop ends.
  if (list.receipt !== receipt) {
    const source = sourceOf(receipt);
    setList(
      isDeepEqual(source, list.source)
        ? { ...list, receipt }
        : { receipt, source, lines: linesOf(source), isAllTicked: false },
    );
  }
  const { lines, isAllTicked } = list;
  const isRefundItems = list.source.claims !== undefined;

  function change(next: Lines, isAll = isAllSelectedItems(next)) {
    if (!isRefundItems) setList({ ...list, lines: next, isAllTicked: isAll });
  }
  return {
    lines,
    isAllTicked,
    isRefundItems,
    tick(line: MissingLine) {
      const next = updateMissingItems(lines, MODE.SELECTED_ITEM, line);
      // A press while everything counts as ticked clears that mark whatever the lines say;
      // otherwise the mark is set once the last line is ticked.
      change(next, !isAllTicked && isAllSelectedItems(next));
    },
    tickAddOn: (line: MissingLine, addOn: MissingAddOn) =>
      change(updateMissingItems(lines, MODE.SELECTED_ADDON_ITEMS, line, line.id, addOn)),
    // The new mark is passed along, not worked out from the lines, so that it flips with every
    // press.
    tickAll: () =>
      change(updateMissingItems(lines, MODE.SELECTED_ALL_ITEMS, !isAllTicked), !isAllTicked),
  };
}
