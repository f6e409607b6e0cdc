import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isNewDineInFlowChecker } from '#/AppModules/OrderManagementModule/Utils/isNewDineInFlowChecker';
import { selectNextAvailableDaysSlots } from '#/AppModules/PreorderModule/PreorderSelectors';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectIsNewDineInFlowEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { isDineInOrderType, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  isCollectionAvailableForStore,
  isDeliveryAvailableForStore,
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import type { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isEventOrderFlow } from '#/K3VBaseModule/Utils/isEventOrderFlow';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { isValidUserLoggedIn } from '../../Utils/customers';
import { isStoreClosed } from '../../Utils/storeStatus';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** What the basket's presses go by. */
export interface BasketVisit {
  readonly store: ReturnType<typeof useAppStore>;
  readonly params: Partial<ParamsOf<'basket'>>;
  /** The checkout stands beside the basket. */
  readonly isWide: boolean;
  /** The customer's instructions, as they are on the screen. */
  readonly notes: string;
}

export function useIsWideBasket(): boolean {
  const modes = useScreenModes();
  return isLandscapeMode(modes) && !modes.isSmallScreenMode && !modes.isTabletPortraitMode;
}

// The shown takeaway is the basket's own.

/** It takes no order, neither for now nor for later. */
export function isTakeawayClosed(state: RootState): boolean {
  const takeaway = selectStoreConfigResponse(state);
  return isStoreClosed({
    storeConfigShowDelivery: takeaway?.show_delivery,
    storeConfigShowCollection: takeaway?.show_collection,
    nextNearBySlot: selectNextAvailableDaysSlots(state),
    storeStatusDelivery: selectDeliveryStatus(state),
    storeStatusCollection: selectCollectionStatus(state),
  });
}

const hasSlot = (state: RootState, orderType: string) =>
  isPreorderAvailable({ orderType, nextNearBySlot: selectNextAvailableDaysSlots(state) });

/** Now or for later. */
export const deliveryAvailable = (state: RootState): boolean =>
  isDeliveryAvailableForStore(
    selectStoreConfigResponse(state)?.show_delivery,
    selectDeliveryStatus(state),
  ) || hasSlot(state, DELIVERY);

export const collectionAvailable = (state: RootState): boolean =>
  isCollectionAvailableForStore(
    selectStoreConfigResponse(state)?.show_collection,
    selectCollectionStatus(state),
  ) || hasSlot(state, COLLECTION);

/** Signed in with an account of his own. */
export const isSignedInCustomer = (state: RootState): boolean =>
  isValidUserLoggedIn(Boolean(selectIsGuestUser(state)), Boolean(selectHasUserLoggedIn(state)));

export const isEventOrder = (state: RootState): boolean =>
  isEventOrderFlow(selectSelectedEventOrderFlow(state));

export const isNewDineIn = (state: RootState): boolean =>
  isNewDineInFlowChecker(selectOrderType(state), selectIsNewDineInFlowEnabled(state));

export function needsAddress(state: RootState): boolean {
  const orderType = selectOrderType(state);
  return orderType !== COLLECTION && !isDineInOrderType(orderType);
}
