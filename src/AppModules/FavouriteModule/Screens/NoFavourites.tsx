/*
 * Fills the favourites page when there is nothing to list, in two variants chosen by `isSearch`.
 * Both share the title; the search variant has the search icon and nothing more, while the other
 * adds a heart, a message and a button that leads home.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { SCREEN_NAME } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';

/**
 * It needs no props or state, so it stands outside the component and stays the same function
 * across renders.
 */
const openHome = () => handleNavigation(SCREEN_OPTIONS.HOME.route_name);

/** Who has pressed no heart yet learns how; who searches only learns that nothing has the name. */
export function NoFavourites({ isSearch }: { readonly isSearch: boolean }) {
  const texts = useTexts();
  return (
    <EmptyView
      role="status"
      icon={isSearch ? FONT_ICON.SEARCH : FONT_ICON.HEART_STROKE}
      screenName={SCREEN_NAME.FAVOURITE_TAKEAWAY_LIST}
      title={texts.NO_FAVOURITE_TA_TEXT}
      titleId={VIEW_ID.NO_FAVOURITES}
      message={isSearch ? undefined : texts.NO_FAVOURITES}
      button={isSearch ? undefined : { title: texts.ORDER_NOW.toUpperCase(), onPress: openHome }}
    />
  );
}
