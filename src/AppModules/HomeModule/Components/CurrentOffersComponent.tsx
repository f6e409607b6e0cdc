/*
 * Draws offers as a row of picture cards that scrolls sideways. A press is logged first and then
 * handed to the parent, which decides where the offer leads. The cards follow the window's width,
 * so they are sized anew when the device is turned.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isValidURL } from '#/K3VBaseModule/Utils/Guards';
import type { CurrentOffer } from '../HomeModels';
import { VIEW_ID } from '../HomeViewIds';

interface CurrentOffersComponentProps {
  /**
   * Null or undefined draws nothing at all; an empty list still draws the empty row.
   */
  readonly response?: readonly CurrentOffer[] | null;
  readonly itemClicked: (offer: CurrentOffer) => void;
  readonly screenName: string;
}

/**
 * The room beside a card, both sides together. In a window 390 wide a card is 370 wide and runs
 * from 10 to 380; after the gap of 10 the next one starts at 390, just out of sight.
 */
const SIDES = 20;

/** The takeaway's offers side by side, each as wide as the page. */
export function CurrentOffersComponent({
  response,
  itemClicked,
  screenName,
}: CurrentOffersComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { width } = useWindowDimensions();
  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!response) return null;

  // The event is always logged under HOME_SCREEN, whatever screenName is, as that prop serves the
  // ids of the views.
  function press(offer: CurrentOffer) {
    logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.CURRENT_OFFERS_ITEM_CLICK);
    itemClicked(offer);
  }
  // An offer whose image isn't a valid URL leaves `false` in the row, which React skips. The
  // picture is hidden from screen readers, so the card speaks for it with the offer's category, or
  // with VIEW_MENU if there is none. The arrow is meant for cards that have another offer after
  // them, so a single offer has none.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={styles.strip}
    >
      {response.map(
        (offer, index) =>
          isValidURL(offer.image) && (
            <K3VTouchableOpacity
              key={index}
              screenName={screenName}
              id={VIEW_ID.CURRENT_OFFERS}
              aria-label={offer.category ?? texts.VIEW_MENU}
              activeOpacity={0.9}
              style={[styles.card, { width: width - SIDES }]}
              onPress={() => press(offer)}
            >
              <K3VFastImage
                screenName={screenName}
                id={VIEW_ID.OFFER_IMAGE_VIEW}
                source={{ uri: offer.image }}
                accessible={false}
                style={styles.picture}
              />
              {index < response.length - 1 && (
                <View style={styles.more}>
                  <K3VIcon icon={FONT_ICON.RIGHT_ARROW_2} size={25} />
                </View>
              )}
            </K3VTouchableOpacity>
          ),
      )}
    </ScrollView>
  );
}

/**
 * `overflow: 'hidden'` cuts the picture to the card's round corners. The arrow has no `top`, so
 * the card's justifyContent centres it in the height of 160.
 */
const useStyles = makeStyles((colors) => ({
  // A short page has room that isn't for the offers.
  frame: { flexGrow: 0 },
  strip: { gap: 10, paddingHorizontal: SIDES / 2 },
  card: { height: 160, justifyContent: 'center', borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  more: {
    position: 'absolute',
    right: 8,
    ...circle(25),
    backgroundColor: colors.white,
  },
}));
