/*
 * Decides when the game's invitation opens for an order and what each answer does. Gaining focus
 * dispatches the two match fetches; once there are matches and the order has loaded, a timer opens
 * the invitation. The store's gameModalShown lists the orders already answered: closing and
 * playing add to it, which blocks later openings, while the phones' way to the terms only hides
 * the invitation.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isSameId, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  fetchMatchDetailsAction,
  fetchMatchPredictionsAction,
  updateGameModalShown,
} from '../../AroundOrderActions';
import { GUESS_SCORE_CONSTANTS } from '../../OrderScreenConstants';
import { getScorePredictionEventData } from '../../Utils/orderScreenProps';
import { selectHasMatches } from './gameSelectors';

const SHOW_DELAY = 500;

/** Invites to the score game once for an order, and takes the answer. */
export function useInvitation(orderId: string, timeZone: Text) {
  const store = useAppStore();
  // By order: the page may go on to another one.
  const [shownFor, setShownFor] = useState<string | null>(null);
  const isVisible = shownFor === orderId;
  const isFocused = useIsFocused();
  const hasMatches = useAppSelector(selectHasMatches);
  const isLoaded = useAppSelector(
    ({ uiState }) => uiState.orderStatusUIState === UI_STATE_TYPES.SUCCESS,
  );

  // Reads the profile from the store at the moment of the event, so the hook needs no subscription
  // to it.
  function getTrackingData() {
    const userId = selectProfileResponseState(store.getState())?.id;
    return getScorePredictionEventData({ orderId, userId, timeZone });
  }
  const invitedOrders = () => safeArray(store.getState().orderManagementState.gameModalShown);
  const isInvited = () => invitedOrders().some((id) => isSameId(id, orderId));

  // An effect event, so the timer runs it with the latest order and list without having it as a
  // dependency. The list is checked again here because isDue knows nothing of it.
  const show = useEffectEvent(() => {
    if (isInvited()) return;
    setShownFor(orderId);
    trackEvent(SEGMENT_EVENTS.EURO_POPUP_DISPLAYED, getTrackingData());
  });
  // Here, not with the order: at a site's start the game is switched on after the page is drawn.
  useEffect(() => {
    if (!isFocused) return;
    store.dispatch(fetchMatchDetailsAction());
    store.dispatch(fetchMatchPredictionsAction());
  }, [isFocused, store]);

  // Hiding the invitation makes this true again and starts another timer; for an answered order,
  // show then returns early.
  const isDue = hasMatches && isLoaded && isFocused && !isVisible;
  useEffect(() => {
    if (!isDue || getCurrentPageFromNavigation() !== SCREEN_OPTIONS.ORDER_TRACKING.route_name)
      return;
    // Losing focus or moving to another order within the half second cancels the pending
    // invitation.
    const timer = setTimeout(show, SHOW_DELAY, orderId);
    return () => clearTimeout(timer);
  }, [isDue, orderId]);

  function close() {
    // The check keeps an order from being listed twice, and a new array is dispatched so that the
    // one in the store isn't changed in place.
    if (!isInvited()) store.dispatch(updateGameModalShown([...invitedOrders(), orderId]));
    setShownFor(null);
  }
  return {
    isVisible,
    onClose() {
      close();
      trackEvent(SEGMENT_EVENTS.EURO_POPUP_DISMISSED, getTrackingData());
    },
    onPressPlay() {
      // Recorded before leaving, so coming back from the game doesn't invite again.
      close();
      trackEvent(SEGMENT_EVENTS.EURO_POPUP_CLICKED, getTrackingData());
      handleNavigation(SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name, { orderId });
    },
    /** On phones the invitation comes back after the terms. */
    onPressTerms() {
      if (isWeb()) {
        void openLink(GUESS_SCORE_CONSTANTS.TERMS_AND_CONDITIONS_URL);
        return;
      }
      // The order isn't added to the list here, so isDue can start the timer anew when the page
      // regains focus.
      setShownFor(null);
      handleNavigation(SCREEN_OPTIONS.GUESS_SCORE_TERMS_AND_CONDITIONS.route_name);
    },
  };
}
