import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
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
  selectEnableWebviewOnGiftCard,
} from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { openLink } from '#/K3VBaseModule/Utils/openLink';

interface GiftCardLinkProps {
  readonly style: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Leads to the gift-card shop, which is a site of its own. */
export function GiftCardLink({ style, children }: GiftCardLinkProps) {
  const url = useAppSelector(giftCardUrlBuilder);
  const opensInApp = useAppSelector(selectEnableWebviewOnGiftCard);
  const franchiseId = useAppSelector(selectFranchiseId);
  const storeId = useAppSelector(selectStoreId);
  const userId = useAppSelector(selectUserResponse)?.id;

  function open() {
    if (opensInApp) handleNavigation(SCREEN_OPTIONS.GIFT_CARDS.route_name, { url });
    else openLink(url);
    const route = getCurrentPageFromNavigation();
    trackEvent(SEGMENT_EVENTS.GIFT_CARD_OPTION_CLICKED, { route, franchiseId, storeId, userId });
  }
  return (
    <K3VLinkButton
      screenName={SCREEN_OPTIONS.GIFT_CARDS.route_name}
      id="gift_card_link"
      to={url ?? '/'}
      action={open}
      isHoverEnable
      style={style}
    >
      {children}
    </K3VLinkButton>
  );
}
