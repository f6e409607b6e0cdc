import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectFranchiseId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  giftCardUrlBuilder,
  selectEnableMfeOnGiftCard,
  selectEnableWebviewOnGiftCard,
} from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { openLink } from '#/K3VBaseModule/Utils/openLink';

/** The shop for gift cards is a site of its own; some apps show it on a page of theirs. */
export function useGiftCardShop() {
  const url = useAppSelector(giftCardUrlBuilder);
  const hasPage = useAppSelector(selectEnableMfeOnGiftCard);
  const hasWebView = useAppSelector(selectEnableWebviewOnGiftCard);
  const franchiseId = useAppSelector(selectFranchiseId);
  const storeId = useAppSelector(selectStoreId);
  const userId = useAppSelector(selectUserResponse)?.id;

  function open(properties: object = {}) {
    if (hasPage || hasWebView) handleNavigation(SCREEN_OPTIONS.GIFT_CARDS.route_name, { url });
    else openLink(url);
    const route = getCurrentPageFromNavigation();
    const event = { route, franchiseId, storeId, userId, ...properties };
    trackEvent(SEGMENT_EVENTS.GIFT_CARD_OPTION_CLICKED, event);
  }
  return { url: url ?? '/', hasPage, open };
}
