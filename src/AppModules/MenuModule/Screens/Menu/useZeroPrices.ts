import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { getMenuZeroPricedItem } from '../../MenuActions';
import { selectMenuAddOnGroupResponse } from '../../MenuSelectors';

/** Items without a price of their own are priced by their add-ons, once these have come. */
export function useZeroPrices() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [heldBefore] = useState(() => selectMenuAddOnGroupResponse(store.getState()));
  const groups = useAppSelector(selectMenuAddOnGroupResponse);
  const hasItems = useAppSelector(({ menuState }) => menuState.hasZeroPriceItem);
  const areNew = groups !== heldBefore && isValidObject(groups);
  useEffect(() => {
    if (hasItems && areNew) dispatch(getMenuZeroPricedItem());
  }, [hasItems, areNew, groups, dispatch]);
}
