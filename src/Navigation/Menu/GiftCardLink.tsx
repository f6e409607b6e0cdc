/*
 * Wraps its children in a link button whose address and press handler both come from
 * useGiftCardShop, which lets the wide menu lead to the shop when the selectEnableMfeOnGiftCard
 * switch is off and the in-app gift-card route isn't used.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useGiftCardShop } from '#/AppModules/GiftCardModule/useGiftCardShop';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';

interface GiftCardLinkProps {
  readonly style: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Leads to the gift-card shop. */
export function GiftCardLink({ style, children }: GiftCardLinkProps) {
  const { url, open } = useGiftCardShop();
  return (
    <K3VLinkButton
      screenName={SCREEN_OPTIONS.GIFT_CARDS.route_name}
      id="gift_card_link"
      to={url}
      action={() => open()}
      isHoverEnable
      style={style}
    >
      {children}
    </K3VLinkButton>
  );
}
