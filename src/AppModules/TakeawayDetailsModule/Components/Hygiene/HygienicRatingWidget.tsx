/*
 * Shows the hygiene rating held in the store, under a band with the heading and the date of the
 * last inspection. The widget itself decides whether there's enough to draw and how the band is
 * laid out. Body then picks one form for the rating, from the most telling to the least: badge,
 * scale, link to the authority, or nothing. Each part gets the whole rating or just the value it
 * needs, and none of them changes it.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsSpanishLanguage } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidElement, isValidURL, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCHEME, SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import type { HygieneRating } from '../../TakeawayDetailsModels';
import { getDateOfInspection, getHygienicRatingValueAndId } from '../../Utils/hygieneTexts';
import { HygieneScale } from './HygieneScale';

const screenName = SCREEN_NAME.HYGENIC_RATING_WIDGET;
const { SCHEME_TYPE_FHIS: FHIS, SCHEME_TYPE_FHRS: FHRS } = SCHEME;

interface HygienicRatingWidgetProps {
  /** Behind the rating. */
  readonly color?: string;
  /**
   * Turns the frame green, drops the limit on its width and puts the inspection under the heading,
   * with its label and date on one line.
   */
  readonly isFromFooter?: boolean;
}

interface OfRating {
  readonly rating: HygieneRating;
}

function Badge({ rating }: OfRating) {
  const styles = useStyles();
  const texts = useTexts();
  const { scheme_type, image_url, rating_value } = rating;
  // Goes into the test id only, where a rating of '4' ends up as 4Good. A rating in words still
  // gets a badge, as the picture itself doesn't depend on this value.
  const value = getHygienicRatingValueAndId(safeIntValue(rating_value), texts);
  return (
    <View style={scheme_type === FHIS && styles.roomy}>
      <K3VFastImage
        screenName={screenName}
        id={`${VIEW_ID.HYGENIC_RATING_IMAGE_}${value}`}
        aria-label={scheme_type}
        source={{ uri: image_url }}
        resizeMode="contain"
        style={styles.badge}
      />
    </View>
  );
}

/**
 * The address is both the text shown and the link opened. Body passes it on only after isValidURL
 * has accepted it.
 */
function AuthorityLink({ url }: { readonly url: string }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={styles.visit}>
      <Text style={styles.visitText} {...setTestId(screenName, VIEW_ID.HYGENIC_RATING_HOST_TEXT)}>
        {texts.YUMVIA_HYGIENE_RATING_PLEASE_VISIT}
      </Text>
      <Text
        {...setTestId(screenName, VIEW_ID.HYGENIC_RATING_HOST_LINK_TEXT)}
        role="link"
        onPress={() => void openLink(url)}
        style={[styles.visitText, styles.link]}
      >
        {url}
      </Text>
    </View>
  );
}

/**
 * The order of the checks matters: a rated takeaway with a usable picture would also pass the test
 * for the scale, so the badge has to come first.
 */
function Body({ rating }: OfRating) {
  const { scheme_type, image_url, rating_value, url } = rating;
  // Number turns '4' into 4, which counts as rated. 'AwaitingInspection' becomes NaN, and NaN > 0
  // is false, so words are unrated just like '0'.
  const isRated = scheme_type === FHRS && Number(rating_value) > 0;
  // FHIS needs no figure, since its rating can be a word such as 'Pass'. FHRS does: a '0' with a
  // picture gets no badge and falls through to the link.
  if ((scheme_type === FHIS || isRated) && isValidURL(image_url)) return <Badge rating={rating} />;
  if (isRated) return <HygieneScale value={safeIntValue(rating_value)} />;
  // Other schemes end up here too, even with a picture. Without a usable address only the band
  // with the heading remains.
  return isValidURL(url) ? <AuthorityLink url={url} /> : null;
}

function Inspection({ rating, isFromFooter }: OfRating & { readonly isFromFooter: boolean }) {
  const styles = useStyles();
  const texts = useTexts();
  const { isTabletLandscapeMode } = useScreenModes();
  // An empty or missing date leaves out the label as well, so the heading then has the band to
  // itself.
  const date = getDateOfInspection(rating, texts);
  if (!date) return null;
  return (
    <View style={[isFromFooter && styles.beside, isWeb() && isTabletLandscapeMode && styles.atEnd]}>
      <Text
        {...setTestId(screenName, VIEW_ID.LAST_INSPECTION_HEADING_VIEW)}
        style={styles.inspection}
      >
        {texts.LAST_INSPECTION}
      </Text>
      <Text {...setTestId(screenName, `${VIEW_ID.RATING_HEADING_VIEW}${date}`)} style={styles.date}>
        {date}
      </Text>
    </View>
  );
}

/** A takeaway's official hygiene rating, as the badge of its scheme, a scale or a link. */
export function HygienicRatingWidget({ color, isFromFooter = false }: HygienicRatingWidgetProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { hygenicRatingGreen } = useColors();
  const { isTabletLandscapeMode } = useScreenModes();
  const isSpanish = useAppSelector(selectIsSpanishLanguage);
  const rating = useAppSelector((state) => state.takeawayDetailsState.rating);
  // Stands above the check for missing values, so the screen is logged once per mount even if no
  // rating is drawn.
  useEffect(() => logScreen(ANALYTICS_SCREENS.TAKEAWAY_DETAILS), []);

  const { scheme_type, status, rating_value } = rating;
  // One missing value of the three hides the whole widget, heading included. The status is checked
  // only for being there; what it says plays no part. The return has to stay below the hooks, as
  // the rating may arrive on a later draw.
  if (![scheme_type, status, rating_value].every(isValidElement)) return null;
  // Colours the band and the body. In the footer the frame around them stays green whatever colour
  // is given.
  const backgroundColor = color ?? hygenicRatingGreen;
  // Decides between column and row for the band. The heading's flex: 1 belongs to the row, where
  // it pushes the inspection to the far end, so it's left out when stacked.
  const isStacked = isFromFooter || (isWeb() && isTabletLandscapeMode);
  return (
    <View
      style={[styles.card, isFromFooter ? { backgroundColor: hygenicRatingGreen } : styles.block]}
    >
      <View style={[styles.band, { backgroundColor }, isStacked ? styles.stacked : styles.beside]}>
        <Text
          {...setTestId(screenName, VIEW_ID.FOOD_HYGENIC_HEADING_VIEW)}
          role="heading"
          aria-level={2}
          style={[styles.heading, !isStacked && styles.fills, isSpanish && styles.spanish]}
        >
          {texts.FOOD_HYGIENE_RATING}
        </Text>
        <Inspection rating={rating} isFromFooter={isFromFooter} />
      </View>
      <View style={{ backgroundColor }}>
        <Body rating={rating} />
      </View>
    </View>
  );
}

// The green is light in both themes.
const useStyles = makeStyles((colors) => ({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.white },
  // On an upright tablet the badge would be a poster.
  block: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  band: { padding: 12, gap: 8 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stacked: { flexDirection: 'column' },
  atEnd: { alignSelf: 'flex-end' },
  heading: { ...typography('BOLD', 14), color: colors.defaultBlack },
  fills: { flex: 1 },
  spanish: { fontSize: 11 },
  inspection: { ...typography('REGULAR', 10), color: colors.defaultBlack },
  date: { ...typography('BOLD', 12), color: colors.defaultBlack },
  badge: { width: '100%', aspectRatio: 4, backgroundColor: 'transparent' },
  roomy: { paddingVertical: 10 },
  visit: {
    minHeight: 70,
    padding: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.defaultBlack,
  },
  visitText: { ...typography('REGULAR', 15), color: colors.defaultBlack },
  link: { textDecorationLine: 'underline' },
}));
