import { useState } from 'react';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { useSteady } from '#/K3VBaseModule/Utils/useSteady';
import { isPressedByArrow } from '#/platform/ui/roleKeys';
import { selectShowTwoColumnItemDetail } from '../../MenuSelectors';
import { getScrollOffsetTime } from '../../Utils/AddOns/addOnLooks';
import { getItemImageForBasket } from '../../Utils/menuAndCart';
import { unsentChoice } from '../../Utils/unsentDish';
import { selectIsItemUnavailable, selectIsTakeawayClosed } from './availability';
import { closeSheet } from './closeSheet';
import type { SHEET, SheetItem, SheetParams } from './sheetItem';
import { priceOf } from './sheetPrices';
import { useAddOnChoice } from './useAddOnChoice';
import { useAddPress } from './useAddPress';
import { useGroupWarning } from './useGroupWarning';
import { useItemNote } from './useItemNote';
import { useItemQuantity } from './useItemQuantity';
import { useMenuItemTagedData } from './useMenuItemTagedData';
import { useSheetScroll } from './useSheetScroll';

/** All that the sheet's blocks share. */
export function useItemSheet(
  navigation: ScreenNavigation<typeof SHEET>,
  item: SheetItem,
  params: SheetParams,
) {
  const isEditing = params.isFromBasketScreen ?? false;
  const isWide = useIsWide();
  const image = useAppSelector(({ menuState }) =>
    isNonEmptyString(item.image)
      ? item.image
      : getItemImageForBasket(menuState.uiFilteredMenu, item),
  );
  const isTwoColumn =
    useAppSelector(selectShowTwoColumnItemDetail) && isWide && isNonEmptyString(image);

  const [unsent] = useState(() => (isEditing ? undefined : unsentChoice(item)));
  const scroll = useSheetScroll(isTwoColumn);
  const warning = useGroupWarning();
  const choice = useAddOnChoice(item, isEditing, unsent, {
    onChange: warning.hide,
    showGroup(next, count, oldCount) {
      // Who walks through a group with the arrows would lose sight of where he is.
      if (!isPressedByArrow()) scroll.showGroup(next, getScrollOffsetTime(next, count, oldCount));
    },
  });
  const amount = useItemQuantity(item, params, unsent?.quantity);
  const { quantity, inCart } = amount;
  const { sections, chosen } = choice;
  const priced = { item, isEditing, sections, chosen, held: amount.heldAtFirst };
  const price = useAppSelector((state) => priceOf(state, priced, 1));
  const total = useAppSelector((state) => priceOf(state, priced, quantity));

  const isUnavailable = useAppSelector((state) => selectIsItemUnavailable(state, item, params));
  const isClosed = useAppSelector(selectIsTakeawayClosed) || isUnavailable;
  const note = useItemNote(item, unsent?.note);
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const close = useSteady(() => closeSheet(navigation, params, isWide));
  const add = useAddPress({
    order: { item, params, takeaway, quantity, inCart, chosen, note: note.note },
    choice,
    isClosed,
    isUnavailable,
    isAtMaximum: amount.isAtMaximum,
    close,
    pointAtGroup(index) {
      scroll.showGroup(index, 0);
      warning.show(index);
    },
  });
  return {
    item,
    params,
    isEditing,
    image: image ?? undefined,
    isTwoColumn,
    isWide,
    scroll,
    warning,
    choice,
    amount,
    tagged: useMenuItemTagedData(item, quantity, !isEditing),
    price,
    total,
    isClosed,
    isUnavailable,
    note,
    add,
    close,
    /** With what the customer had chosen when this dish couldn't be added. */
    unsent,
  };
}

export type Sheet = ReturnType<typeof useItemSheet>;
