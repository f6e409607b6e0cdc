/*
 * Fills the offers route when there are no bands to draw and no first search to wait for.
 * OfferErrorPage logs the error screen and puts the picture and message inside NothingFound, which
 * can show something else in their place, such as a request for an address or a button to try
 * again.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { NothingFound } from '#/YumviaApp/TakeawayListModule/Components/NothingFound';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';
import noOffer from '../../Utils/Images/NoOffer.png';

const screenName = SCREEN_NAME.HOME_SCREEN;

/** Stands in place of the offers: there are none, or nobody knows. */
export function OfferErrorPage() {
  // The empty dependency list ties the log entry to mounting, so redrawing the page doesn't log it
  // again.
  useEffect(() => logScreen(ANALYTICS_SCREENS.OFFER_SCREEN_ERROR), []);
  return (
    <NothingFound>
      <NoOffers />
    </NothingFound>
  );
}

/**
 * As a component of its own, its hooks run only if NothingFound really draws its children. The
 * status role lets screen readers announce the message, and the heading is level one because
 * OffersHeading isn't on this page.
 */
function NoOffers() {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View role="status" style={styles.page}>
      <K3VImage
        screenName={screenName}
        id={VIEW_ID.NO_TAKEAWAY_IMAGE}
        source={noOffer}
        resizeMode="contain"
        style={styles.picture}
      />
      <K3VText
        role="heading"
        aria-level={1}
        screenName={screenName}
        id={VIEW_ID.NO_TAKEAWAY_TEXT}
        style={styles.message}
      >
        {texts.NO_OFFERS_FOUND}
      </K3VText>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: colors.white,
  },
  picture: { width: 250, height: 250 },
  message: { ...typography('SEMI_BOLD', 20, 28), maxWidth: 420, textAlign: 'center' },
}));
