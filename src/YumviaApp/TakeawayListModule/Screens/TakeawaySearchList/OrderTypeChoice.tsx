/*
 * Offers delivery or collection in two forms, a toggle within the page and a sheet that opens over
 * it. Both read the chosen type from the store and change it with the same action through
 * useOrderType, so they can't disagree.
 */
import type { RootState } from '#/App/rootReducer';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { showDeliveryCollectionPopup } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { OrderTypeSelectionModal } from '../../Components/OrderType/OrderTypeSelectionModal';
import { SelectOrderTypeView } from '../../Components/OrderType/SelectOrderTypeView';
import { updateTAOrderTypeAction } from '../../TakeawayListActions';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { selectIsSearching } from '../../TakeawayListSelectors';
import { selectHasOrderTypeToggle } from './listRequests';

/**
 * One list with entries is enough, takeaways or groceries, but the toggle must also be enabled by
 * selectHasOrderTypeToggle.
 */
export function selectShowsToggle(state: RootState): boolean {
  const { takeawayList, groceryList } = state.takeawayListReducer;
  return Boolean(takeawayList?.length || groceryList?.length) && selectHasOrderTypeToggle(state);
}

/**
 * The handler takes the bare type and wraps it for the action.
 */
function useOrderType() {
  const dispatch = useAppDispatch();
  const handleOrderTypeChange = (orderType: string) => {
    dispatch(updateTAOrderTypeAction({ orderType }));
  };
  // A fixed pair, so that callers get the value and the handler with their own types.
  return [useAppSelector(selectSelectedTAOrderType), handleOrderTypeChange] as const;
}

interface ListOrderTypeToggleProps {
  readonly screenName?: string;
}

export function ListOrderTypeToggle({
  screenName = SCREEN_NAME.TAKEAWAY_LIST_SCREEN,
}: ListOrderTypeToggleProps) {
  const [orderType, handleOrderTypeChange] = useOrderType();
  return (
    <SelectOrderTypeView
      screenName={screenName}
      orderType={orderType}
      onPress={handleOrderTypeChange}
      isLandscapeTabletWebDevice={useIsWide()}
      isFromTAList
    />
  );
}

export function ListOrderTypeSheet() {
  const dispatch = useAppDispatch();
  const [orderType, handleOrderTypeChange] = useOrderType();
  // The flag is kept in the home state, and closing the sheet sets it to false there.
  const isOpen = useAppSelector((state) =>
    Boolean(state.yumviaHomeState.getDeliveryCollectionPopup),
  );
  // Groceries don't count here, unlike for the toggle, and a running search takes the sheet away.
  const hasList = useAppSelector(
    (state) => !selectIsSearching(state) && !!state.takeawayListReducer.takeawayList?.length,
  );
  // The open flag alone doesn't show the sheet; without a list it isn't mounted at all.
  if (!hasList) return null;
  return (
    <OrderTypeSelectionModal
      selectedOrderType={orderType}
      openModal={isOpen}
      closeModal={() => dispatch(showDeliveryCollectionPopup(false))}
      onPress={handleOrderTypeChange}
    />
  );
}
