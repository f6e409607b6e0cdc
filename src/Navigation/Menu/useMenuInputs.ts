import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectGroupParticipant } from '#/AppModules/BasketModule/BasketSelectors';
import {
  selectSelectedEventOrderFlow,
  selectSelectedTableId,
  selectselectedEventEndTime,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isEventExpired } from '#/AppModules/EventOrderModule/Utils/isEventExpired';
import { selectOrderType } from '#/AppModules/OrderManagementModule/orderType';
import { isNewDineInFlowChecker } from '#/AppModules/OrderManagementModule/Utils/isNewDineInFlowChecker';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import { selectHideGroceryRoute } from '#/AppModules/TakeawayListModule/TakeawayListSelectors';
import { selectIsTop10ListEnabled } from '#/AppModules/Top10Module/Top10Selectors';
import { selectIsNewDineInFlowEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsGiftCardAvailable } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectIsGuestUser,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { showCustomerReview } from '#/K3VBaseModule/Utils/OrderUtils';
import { selectExtraPage } from '../Tabs/useTabKinds';
import type { MenuInputs } from './menuEntries';

/** How far the guest of an event is with choosing a table. */
export function selectEvent(state: RootState): MenuInputs['event'] {
  if (!selectSelectedEventOrderFlow(state)) return 'none';
  if (selectSelectedTableId(state)) return 'tableChosen';
  return isEventExpired(selectselectedEventEndTime(state), selectTimeZone(state))
    ? 'over'
    : 'noTable';
}

export const selectIsNewDineInFlow = (state: RootState) =>
  isNewDineInFlowChecker(selectOrderType(state), selectIsNewDineInFlowEnabled(state));

export function useMenuInputs(currentRoute: string): MenuInputs {
  const takeaway = useSelector(({ appState }: RootState) => appState.storeConfigResponse);
  const switches = useSelector((state: RootState) => state.appConfiguratorState);
  const isGuest = useSelector(selectIsGuestUser);
  const guestProfile = useSelector(selectGuestUserProfile);
  return {
    currentRoute,
    isSignedIn: useSelector(selectHasUserLoggedIn),
    hasGuestProfile: Boolean(isGuest && guestProfile),
    isGroupParticipant: useSelector(selectGroupParticipant),
    skipLocation: Boolean(switches.skip_location_for_takeaway_listing),
    showsGrocery: !useSelector(selectHideGroceryRoute),
    showsTop10: useSelector(selectIsTop10ListEnabled),
    showsOffers: switches.show_offer_tab_option !== false,
    showsGiftCard: Boolean(useSelector(selectIsGiftCardAvailable)),
    isNewDineInFlow: useSelector(selectIsNewDineInFlow),
    event: useSelector(selectEvent),
    hasTableBooking: isTableReservationEnabled(takeaway?.booking_page),
    hasReviews: Number(takeaway?.total_reviews) > 0 && showCustomerReview(takeaway?.feedback),
    extraPage: useSelector(selectExtraPage),
  };
}
