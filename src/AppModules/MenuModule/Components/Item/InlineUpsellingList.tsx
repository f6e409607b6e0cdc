import { useIsFocused } from '@react-navigation/native';
import { memo, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  selectCartItemMap,
  selectIsInlineUpsell,
  selectIsUpsellForPreviousOrderItem,
  selectUpsellableItems,
  selectUpsellForItem,
} from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { UpsellingStrip } from './UpsellingStrip';

interface InlineUpsellingListProps {
  /** The ids of the items in the row above, joined by ",". */
  readonly items?: string;
  /** How many items a whole row has. */
  readonly columns?: number;
  /** The row lies in the category of previous orders. */
  readonly isPreviousOrderItem?: boolean;
  /** For the list to bring the strip into view. */
  readonly onShowUpsell?: () => void;
  readonly id?: string;
}

/** The place in the row of the item whose add has brought suggestions, once the basket has it; else -1. */
function columnOfAdded(state: RootState, items: string, isPreviousOrderItem: boolean): number {
  const added = selectUpsellForItem(state);
  if (!added || !selectIsInlineUpsell(state) || !selectUpsellableItems(state)?.length) return -1;
  if (selectIsUpsellForPreviousOrderItem(state) !== isPreviousOrderItem) return -1;
  return selectCartItemMap(state)[String(added)] ? items.split(',').indexOf(String(added)) : -1;
}

type OpenStripProps = Omit<InlineUpsellingListProps, 'items'> & { readonly column: number };

/** Waits until its page is in front, and then stays while a sheet lies over it. */
function StripInFront({ column, columns = 1, onShowUpsell, id }: OpenStripProps) {
  const suggestions = useAppSelector(selectUpsellableItems);
  const isFocused = useIsFocused();
  const [hasOpened, setHasOpened] = useState(isFocused);
  if (isFocused && !hasOpened) setHasOpened(true);
  if (!hasOpened || !suggestions) return null;
  return (
    <UpsellingStrip
      // Another add in this row opens a strip of its own.
      key={suggestions.map((item) => item.id).join()}
      id={id}
      suggestions={suggestions}
      column={column}
      columns={columns}
      onOpen={onShowUpsell}
    />
  );
}

/** Stands under every row of items, and opens under that of the item that was just added. */
export const InlineUpsellingList = memo(function InlineUpsellingList({
  items = '',
  isPreviousOrderItem = false,
  ...rest
}: InlineUpsellingListProps) {
  const column = useAppSelector((state) => columnOfAdded(state, items, isPreviousOrderItem));
  return column < 0 ? null : <StripInFront {...rest} column={column} />;
});
