/*
 * Draws an invitation with a title, a subtitle and a link to the sign-up page. The words come from
 * the app's texts, while a configuration can change the looks through the custom styles. Nothing
 * is kept in state, and the one action is opening the link.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { YUMVIA_BECAME_A_PARTNER } from '#/Web/Footer/footerLinks';
import { VIEW_ID } from '../PromotionConstants';
import type { PartnerStyles, SectionHost } from '../PromotionModels';
import { usePromotionsDealsStyle } from '../promotionsDealsStyle';

/**
 * All are optional, because they come from a configuration that may leave any of them out; an
 * undefined style in a style list is skipped.
 */
type PartnerProps = Partial<PartnerStyles & Pick<SectionHost, 'screenName'>>;

/** Invites restaurants to sign up. */
export function BecomeAPartnerComponent({ screenName, ...custom }: PartnerProps) {
  const styles = usePromotionsDealsStyle();
  const texts = useTexts();
  // Custom styles stand last in their lists and so win property by property: a custom colour
  // replaces the built-in colour and leaves the built-in size alone. The link gets the same
  // address twice, as its target and for the action that opens it, and the two have to stay equal.
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.BECOME_A_PARTNER}
      style={[styles.partner, custom.customWrapperStyle]}
    >
      <K3VText
        screenName={screenName}
        id={VIEW_ID.BECOME_A_PARTNER_TITLE}
        role="heading"
        aria-level={2}
        style={[styles.partnerTitle, custom.customTitleTextStyle]}
      >
        {texts.LOWEST_COMMISSION_FEE}
      </K3VText>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.BECOME_A_PARTNER_SUBTITLE}
        style={[styles.partnerSubtitle, custom.customSubTitleTextStyle]}
      >
        {texts.HELPING_LOCAL_TAKEAWAYS}
      </K3VText>
      <K3VLinkButton
        screenName={screenName}
        id={VIEW_ID.BECOME_A_PARTNER_BUTTON}
        to={YUMVIA_BECAME_A_PARTNER}
        action={() => void openLink(YUMVIA_BECAME_A_PARTNER)}
        style={styles.partnerLink}
      >
        <K3VText
          screenName={screenName}
          id={VIEW_ID.BECOME_A_PARTNER_BUTTON_TEXT}
          style={[styles.partnerButton, custom.customButtonStyle]}
        >
          {texts.BECOME_A_PARTNER.toUpperCase()}
        </K3VText>
      </K3VLinkButton>
    </K3VView>
  );
}
