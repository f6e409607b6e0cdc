import { useContext } from 'react';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getGiftCardPurchaseUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { useHeadingCase } from '#/K3VBaseModule/Localization/useHeadingCase';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { giftCardUrlBuilder } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ELEMENT_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/ElementTypes';
import { K3VUniversalView } from '#/K3VBaseModule/UI/CustomUI/K3VUniversalView/K3VUniversalView';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { NavLink } from '#/K3VBaseModule/UI/CustomUI/NavLink/NavLink';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { getAppNameForWeb } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { FaqSectionComponent } from '../Components/FaqSectionComponent';
import { GiftCardRouteValidation } from '../Components/GiftCardRouteValidation';
import { HowItWorksStepComponent } from '../Components/HowItWorksStepComponent';
import {
  ACCESSIBILITY_LABELS,
  giftCardCDNImages,
  giftCardHrefLinks,
  giftCardSteps,
  VIEW_ID,
} from '../GiftCardConstants';
import { useGiftCardLandingStyle } from '../Styles/GiftCardLandingStyle';

const screenName = SCREEN_OPTIONS.GIFT_CARDS.route_name;

/** Each word with a capital, as it stands in the texts. */
const useAppName = () => {
  // As the header names it until the site has told its own.
  const name = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  return firstLetterUppercase(getAppNameForWeb(name), true);
};

function Buttons() {
  const styles = useGiftCardLandingStyle();
  const texts = useTexts();
  const purchaseUrl = useAppSelector(giftCardUrlBuilder);
  const balanceUrl = useAppSelector((state) => getGiftCardPurchaseUrl(selectEnvConfig(state)));
  return (
    <K3VView screenName={screenName} id={VIEW_ID.BUTTONS_ROW} style={styles.buttons}>
      <NavLink
        screenName={screenName}
        id={VIEW_ID.BUY_NOW_BUTTON}
        to={giftCardHrefLinks.purchase}
        style={styles.button}
        onPress={() => handleNavigation('gift_card_purchase_screen', { url: purchaseUrl })}
      >
        <K3VText style={styles.buttonText}>{texts.BUY_NOW}</K3VText>
      </NavLink>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.REDEEM_BUTTON}
        role="link"
        style={styles.button}
        onPress={() => handleNavigation('giftcard_redeem_popup_modal')}
      >
        <K3VText style={styles.buttonText}>{texts.REDEEM_CTA}</K3VText>
      </K3VTouchableOpacity>
      <NavLink
        screenName={screenName}
        id={VIEW_ID.CHECK_BALANCE_BUTTON}
        to={giftCardHrefLinks.checkBalance}
        style={styles.button}
        onPress={() => handleNavigation('gift_card_view_balance_screen', { url: balanceUrl })}
      >
        <K3VText style={styles.buttonText}>{texts.CHECK_BALANCE}</K3VText>
      </NavLink>
    </K3VView>
  );
}

function Intro({ appName }: { readonly appName: string }) {
  const styles = useGiftCardLandingStyle();
  const texts = useTexts();
  const [title, subtitle, occasions] = isYumviaApp()
    ? [texts.GIFT_CARD_LANDING_TITLE, texts.GIFT_CARD_LANDING_SUB_TITLE, texts.GIFT_CARD_VACATION]
    : [
        texts.GIFT_CARD_LANDING_TITLE_FOR_CUSTOMER,
        texts.GIFT_CARD_LANDING_SUB_TITLE_FOR_CUSTOMER,
        texts.GIFT_CARD_VACATION_FOR_CUSTOMER,
      ];
  const paragraph = { screenName, id: VIEW_ID.PARAGRAPH_TEXT };
  return (
    <K3VView screenName={screenName} id={VIEW_ID.INTRO_SECTION} style={styles.intro}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.PAGE_HEADING}
        role="heading"
        aria-level={1}
        style={styles.introTitle}
      >
        {texts.formatString(title, appName)}
      </K3VText>
      <K3VText {...paragraph} style={styles.introSubtitle}>
        {texts.formatString(subtitle, appName)}
      </K3VText>
      <K3VImage
        screenName={screenName}
        id={VIEW_ID.INTRO_IMAGE}
        source={giftCardCDNImages.introImage}
        resizeMode="contain"
        alt={ACCESSIBILITY_LABELS.INTRO_SECTION_BANNER}
        style={styles.introImage}
      />
      <K3VText {...paragraph} style={styles.introText}>
        {occasions}
      </K3VText>
      <Buttons />
      <K3VText {...paragraph} style={styles.introText}>
        {texts.GIFT_CARD_SLOGAN}
      </K3VText>
    </K3VView>
  );
}

function HowItWorks() {
  const styles = useGiftCardLandingStyle();
  const texts = useTexts();
  return (
    <K3VView screenName={screenName} id={VIEW_ID.HOW_IT_WORKS_SECTION} style={styles.howItWorks}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.HOW_IT_WORKS_TITLE_STEP}
        role="heading"
        aria-level={1}
        style={[styles.heading, useHeadingCase()]}
      >
        {texts.HOW_IT_WORKS}
      </K3VText>
      <K3VView
        screenName={screenName}
        id={VIEW_ID.HOW_IT_WORKS_WRAPPER}
        style={styles.howItWorksWrapper}
      >
        <K3VView screenName={screenName} id={VIEW_ID.HOW_IT_WORKS_BANNER} style={styles.half}>
          <K3VImage
            screenName={screenName}
            id={VIEW_ID.HOW_IT_WORKS_BANNER_IMAGE}
            source={giftCardCDNImages.howItWorks}
            resizeMode="contain"
            alt={ACCESSIBILITY_LABELS.HOW_IT_WORKS_BANNER}
            style={styles.howItWorksImage}
          />
        </K3VView>
        <K3VView screenName={screenName} id={VIEW_ID.HOW_IT_WORKS_LIST} style={styles.half}>
          <K3VView style={styles.steps}>
            {giftCardSteps.map(({ title, description, image }, at) => (
              <HowItWorksStepComponent
                key={title}
                title={texts[title]}
                description={texts[description]}
                image={image}
                step={at + 1}
              />
            ))}
          </K3VView>
        </K3VView>
      </K3VView>
    </K3VView>
  );
}

/** Presents gift cards, and leads to buying one, redeeming one and asking what is left on one. */
export default function GiftCardsLandingScreen() {
  const styles = useGiftCardLandingStyle();
  const appName = useAppName();
  const Footer = useContext(PageFooter);
  return (
    <K3VUniversalView
      type={ELEMENT_TYPE.SCROLL_VIEW}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <MetaTagsWeb page={screenName} />
      <GiftCardRouteValidation />
      <Intro appName={appName} />
      <HowItWorks />
      <FaqSectionComponent
        appName={appName}
        screenName={screenName}
        isAccordian
        showAccordianIcon
      />
      {isWeb() && Footer && (
        <K3VView screenName={screenName} id={VIEW_ID.FOOTER}>
          <Footer />
        </K3VView>
      )}
    </K3VUniversalView>
  );
}
