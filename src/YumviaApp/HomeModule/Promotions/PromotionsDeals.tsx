/*
 * Lays out the offers page: page tags, a bar, a header, the configured sections and, on the web, a
 * footer. The sections come from DynamicComponent, which gets the allowed kinds, the layout and
 * the function to call for "order now". That function opens the search for a place and then
 * reports the press, and it lives outside the component because it needs nothing from the page's
 * state.
 */
import { useContext } from 'react';
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VAppBar, K3VText, K3VView } from '#/K3VBaseModule/UI/CustomUI';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getAppNameForWeb } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { FILTER_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { DynamicComponent } from './DynamicComponent';
import { DYNAMIC_COMPONENT, VIEW_ID } from './PromotionConstants';
import { pageAddress } from './pageAddress';
import { usePromotionsDealsStyle } from './promotionsDealsStyle';

/**
 * These are the kinds passed as showOnly. A slider section in the same configuration is therefore
 * left out here, even when it is enabled.
 */
const SECTIONS = [
  DYNAMIC_COMPONENT.OFFER_SECTION,
  DYNAMIC_COMPONENT.PARTNER_SECTION,
  DYNAMIC_COMPONENT.FAQ_SECTION,
];

const SEARCH = SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name;

/** Opens the search for a place. The small print tells a first order's coupon from other offers. */
function handleOrderNowButtonPress(description = '') {
  // The decision rests on the wording of the small print: the marker anywhere in it makes the
  // offer a coupon. A missing description becomes an empty text, so that includes can still be
  // called.
  const isCoupon = description.includes(FILTER_TYPE.MIN_ORDER);
  // Exactly one of the two flags is sent, never both and never one set to false, so a receiver can
  // test for its presence.
  handleNavigation(SEARCH, {
    viewType: ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY,
    formLocationFetch: true,
    ...(isCoupon ? { isFromPromotionCoupon: true } : { isFromPromotionOffer: true }),
  });
  // Chosen by the same isCoupon as the flag above, so the event and the opened search agree about
  // the kind of offer.
  trackEvent(
    isCoupon ? SEGMENT_EVENTS.FIRST_ORDER_BUTTON : SEGMENT_EVENTS.OFFER_BUTTON,
    pageAddress(),
  );
}

/** The marketplace's page of offers and discounts. */
export default function PromotionsDeals({ route }: ScreenProps<'promotions_deals'>) {
  const styles = usePromotionsDealsStyle();
  const texts = useTexts();
  // Handed on to the sections, so that they follow the same choice of layout as the page.
  const isWide = useIsWide();
  const appName = useAppSelector((state) => state.appState.appName);
  // The context holds a component, not an element, and may hold nothing. The capital letter
  // matters, since JSX would take a lower-case name for a built-in tag.
  const Footer = useContext(PageFooter);
  const screenName = route.name;
  // Used twice, in the bar and in the header, so both carry the same words.
  const title = texts.OFFERS_DISCOUNTS;

  // Everything sits in one scroll view, the footer included, so the footer is reached after the
  // last section. It needs both the web and a component from the context. An app without a web
  // name gets an empty text in the subtitle.
  return (
    <K3VUniversalView
      type={ELEMENT_TYPE.SCROLL_VIEW}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <MetaTagsWeb page="promotions_deals" />
      <K3VAppBar
        screenName={screenName}
        id={VIEW_ID.PROMOTIONS_DEALS_BACK_BUTTON}
        title={title}
        showElevation={false}
      />
      <K3VView screenName={screenName} id={VIEW_ID.HEADER} style={styles.header}>
        {/* The bar above has it as the page's heading. */}
        <K3VText style={styles.title}>{title}</K3VText>
        <K3VText style={styles.subtitle}>
          {texts.formatString(texts.OFFERS_DISCOUNTS_SUBTITLE, getAppNameForWeb(appName) ?? '')}
        </K3VText>
      </K3VView>
      <DynamicComponent
        showOnly={SECTIONS}
        screenName={screenName}
        isLandscapeTabletWebDevice={isWide}
        handleButtonPress={handleOrderNowButtonPress}
      />
      {isWeb() && Footer && (
        <K3VView screenName={screenName} id={VIEW_ID.FOOTER} style={styles.footer}>
          <Footer />
        </K3VView>
      )}
    </K3VUniversalView>
  );
}
