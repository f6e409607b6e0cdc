/*
 * Gathers from the store what menuEntries needs to choose the sections, and turns it into plain
 * flags. Configuration values that may be absent get their defaults here, so the builder itself
 * never deals with missing data. selectEvent condenses three event selectors into one state.
 */
import type { RootState } from '#/App/rootReducer';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import {
  selectSelectedEventExpired,
  selectSelectedTableId,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import { selectIsTop10ListEnabled } from '#/AppModules/Top10Module/Top10Selectors';
import { selectHideGroceryRoute } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectIsGiftCardAvailable } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import {
  selectGuestUserProfile,
  selectHasUserLoggedIn,
  selectIsGuestUser,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { selectExtraPage } from '../Tabs/useTabKinds';
import type { MenuInputs } from './menuEntries';

/** How far the guest of an event is with choosing a table. */
export function selectEvent(state: RootState): MenuInputs['event'] {
  if (!selectSelectedEventOrderFlow(state)) return 'none';
  // A chosen table is checked before expiry, so an expired event with a table id still counts as
  // tableChosen. Only without a table does expiry decide between over and noTable.
  if (selectSelectedTableId(state)) return 'tableChosen';
  return selectSelectedEventExpired(state) ? 'over' : 'noTable';
}

export function useMenuInputs(currentRoute: string): MenuInputs {
  // May be absent. The review count then becomes NaN, which is not above 0, so the reviews section
  // stays hidden; a count of 0 hides it too.
  const takeaway = useAppSelector(({ appState }) => appState.storeConfigResponse);
  // The two switches default differently when unset: skip_location_for_takeaway_listing counts as
  // off, while show_offer_tab_option counts as on, because only an explicit false hides the
  // offers.
  const switches = useAppSelector((state) => state.appConfiguratorState);
  const isGuest = useAppSelector(selectIsGuestUser);
  const guestProfile = useAppSelector(selectGuestUserProfile);
  // Several of these values call useAppSelector in place. They are hooks, so none may move behind
  // a condition or an early return.
  return {
    currentRoute,
    isSignedIn: useAppSelector(selectHasUserLoggedIn),
    hasGuestProfile: Boolean(isGuest && guestProfile),
    isGroupParticipant: useAppSelector(selectGroupParticipant),
    skipLocation: Boolean(switches.skip_location_for_takeaway_listing),
    showsGrocery: !useAppSelector(selectHideGroceryRoute),
    showsTop10: useAppSelector(selectIsTop10ListEnabled),
    showsOffers: switches.show_offer_tab_option !== false,
    showsGiftCard: Boolean(useAppSelector(selectIsGiftCardAvailable)),
    isNewDineInFlow: useAppSelector(selectIsNewDineInFlow),
    event: useAppSelector(selectEvent),
    hasTableBooking: isTableReservationEnabled(takeaway?.booking_page),
    hasReviews: Number(takeaway?.total_reviews) > 0 && showCustomerReview(takeaway?.feedback),
    extraPage: useAppSelector(selectExtraPage),
  };
}
