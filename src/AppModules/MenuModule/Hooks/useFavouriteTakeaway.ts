/*
 * Tells whether the open takeaway is a favourite and handles a press on its heart. The answer
 * normally comes from the list in the store; right after a press it comes from local state, until
 * the list, the takeaway or the sign-in changes. A press by a signed-out user posts nothing and
 * leads to signing in, with what is needed to return to this menu.
 */
import { useState } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_CONSTANTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { postFavouriteTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { FAVOURITE_TAKEAWAY } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { logFavouritesSegment } from '#/YumviaApp/TakeawayListModule/Utils/listEvents';
import { isTakeawayFavorite } from '../Utils/isTakeawayFavorite';
import { routePlace } from '../Utils/routePlace';

/** The heart of the takeaway that is open. */
export function useFavouriteTakeaway() {
  const dispatch = useAppDispatch();
  const store = useAppSelector(selectStoreConfigResponse);
  const favourites = useAppSelector((state) => state.takeawayListReducer.favouriteTakeaways);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const storeId = store?.id;

  // A press goes ahead of the answer. After that, or a failure, there is a new list to go by.
  const listed = { storeId, favourites, isSignedIn };
  const [pressed, setPressed] = useState({ ...listed, isFavorite: false, isAhead: false });
  // The list is compared by identity, so a new one ends the lead even if its content is the same,
  // and nothing has to reset the state. Pressing an unliked heart gives true until then;
  // afterwards the list decides.
  const isAhead =
    pressed.isAhead &&
    pressed.storeId === storeId &&
    pressed.favourites === favourites &&
    pressed.isSignedIn === isSignedIn;
  const isFavorite = isAhead
    ? pressed.isFavorite
    : isTakeawayFavorite(storeId, favourites, isSignedIn);

  /** `beforeSignIn` runs when the user has to sign in first. */
  function press(beforeSignIn?: () => void) {
    // Logged before the checks, so presses without a valid store id or a sign-in count too.
    logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.FAVORITE_ICON_CLICKED);
    if (!isValidString(storeId)) return;
    if (!isSignedIn) {
      beforeSignIn?.();
      // `storeId` comes after the spread, so it wins over one from the route. `isFavorite` is sent
      // as it was before the press.
      const place = { ...routePlace(store), storeId };
      openAfterSignIn('menu_screen', { ...place, isFromFavourite: true, isFavorite });
      return;
    }
    const { YES, NO } = FAVOURITE_TAKEAWAY;
    const { ADD, REMOVE } = SEGMENT_CONSTANTS;
    // All three steps go by the `isFavorite` of this drawing: a liked takeaway is shown as
    // unliked, posted with `NO` and logged as `REMOVE`.
    setPressed({ ...listed, isFavorite: !isFavorite, isAhead: true });
    dispatch(postFavouriteTakeawayAction(storeId, isFavorite ? NO : YES));
    logFavouritesSegment(store?.name, isFavorite ? REMOVE : ADD, favourites, true);
  }
  return { isFavorite, hasStore: isValidString(storeId), press };
}
