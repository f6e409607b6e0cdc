/*
 * Draws the front page of a single takeaway: banner, logo, name, a button to the menu, facts, a
 * possible order under way and the current offers, with the later sections at the end. It can be
 * drawn before the store's record is there: the name falls back to the site's, and the room for
 * logo and details is held, so that little moves when the record comes. Wide and narrow windows
 * use the same logo, heading, button and order elements, built once and placed differently. The
 * button and links inside the offers both lead to the menu screen.
 */
import { StyleSheet, View } from 'react-native';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { untilFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useEarlyWords } from '#/K3VBaseModule/Navigation/useEarlyWords';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { useAccountLabel } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/SiteParts';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { HtmlBlock } from '#/platform/ui/htmlBlock';
import { FrontButton } from './FrontButton';

/** Below what is seen first, whose code must not wait for this. */
const FrontSections = lateWidget(
  async () => (await import('./FrontSections')).FrontSections,
  untilFirstScreen,
);

/**
 * Not held back until the first screen, unlike the sections above, since an order under way stands
 * high on the page. It is drawn just for those who may have one.
 */
const FrontOrder = lateWidget(async () => (await import('./FrontOrder')).FrontOrder);

/**
 * Loaded apart from this page, and drawn from factsOf for a store with a phone number.
 */
const StorePhone = lateWidget(async () => (await import('./StorePhone')).StorePhone);

/**
 * Missing and empty parts are dropped before joining, so no separator is left over. With number
 * "12", no street and town "Leeds", the inner call gives "12" and the outer one "12, Leeds". If
 * all parts are missing the result is an empty string, which factsOf then filters out.
 */
const joined = (parts: readonly (string | undefined)[], between: string) =>
  parts.filter(Boolean).join(between);

/**
 * Gives the facts in the order they are shown, leaving out those without text, so no icon stands
 * alone. An empty store gives an empty list.
 */
function factsOf(store: StoreConfiguration) {
  const { cuisines, number, street, town, postcode, phone } = store;
  // A cuisine comes either as a plain string or as an object with a name, and both may stand in
  // one list.
  const names = safeArray(cuisines).map((one) => (typeof one === 'string' ? one : one.name));
  return [
    { icon: FONT_ICON.FORK_SPOON, text: joined(names, ', ') },
    { icon: FONT_ICON.MAP, text: joined([joined([number, street], ' '), town, postcode], ', ') },
    { icon: FONT_ICON.CALL, text: phone && <StorePhone {...store} /> },
  ].filter(({ text }) => text);
}

/**
 * With an empty store this still draws its containers, and the narrow one keeps its minimum
 * height, so the offers below stay put when the facts arrive. The icon serves as the key, so two
 * facts must not share one.
 */
function Details({ store, isWide }: { store: StoreConfiguration; isWide: boolean }) {
  const styles = useStyles();
  const { textGrey } = useColors();
  return (
    <View style={[styles.details, !isWide && styles.narrowDetails]}>
      {store.description ? <K3VText style={styles.description}>{store.description}</K3VText> : null}
      <View style={[styles.facts, isWide && styles.wideFacts]}>
        {factsOf(store).map(({ icon, text }) => (
          <View key={icon} style={styles.fact}>
            <K3VIcon icon={icon} size={18} color={textGrey} />
            <K3VText style={styles.factText}>{text}</K3VText>
          </View>
        ))}
      </View>
    </View>
  );
}

/** "/order-now" and what lies below it: the app has that page already. */
function openMenu(path: string) {
  // The result tells whether the path was taken over. What follows the prefix isn't handed on: a
  // longer path below it opens the same menu screen.
  if (!path.startsWith(redirectURL.ORDER_NOW)) return false;
  handleNavigation(SCREEN_OPTIONS.MENU_SCREEN.route_name);
  return true;
}

/** What the takeaway offers at the moment, in its own words and looks. */
function Offers() {
  const styles = useStyles();
  const isWide = useIsWide();
  const banners = useAppSelector((state) => state.takeawayDetailsState.offerBannerResponse);
  // Without offers there is no container either, which would otherwise add its gap or bottom
  // padding to the page.
  if (banners.length === 0) return null;
  return (
    <View style={[styles.offers, isWide && styles.wideOffers]}>
      {banners.map((html) => (
        <View key={html} style={isWide ? styles.wideOffer : undefined}>
          <HtmlBlock html={html} openPath={openMenu} />
        </View>
      ))}
    </View>
  );
}

/** A takeaway's own site: who it is, and the way to its menu. */
export function TakeawayFront({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const siteName = useAppSelector(({ appState }) => appState.appName) || AppConfig.APP_NAME;
  // Kept apart from "store", because the empty object can't tell a record that hasn't come from
  // one that has no logo.
  const known = useAppSelector(selectStoreConfigResponse);
  const store = known ?? {};
  // An empty name counts as missing here, so the heading has the site's name until the record
  // brings a better one.
  const name = store.name || siteName;
  // Signed in, or with a guest order on record: either is enough to draw FrontOrder, which doesn't
  // mean that an order is under way. The selector gives a plain boolean, so other changes to the
  // guest orders don't redraw the page.
  const mayHaveOrder = useAppSelector(
    (state) => selectHasUserLoggedIn(state) || state.authState.guestOrders.length > 0,
  );
  const isAtStart = useAppSelector(({ appState }) => isLandingHome(appState.initialConfigWeb));
  // The object is built on every draw, even where it isn't used, because useAccountLabel is a hook
  // and must not be called conditionally. "front_page_name" is also the id of the heading below,
  // so a new name has to go into both places.
  const words = {
    login_button: useAccountLabel(),
    front_page_name: name,
    front_page_button_title: texts.VIEW_MENU,
  };
  useEarlyWords(SCREEN_OPTIONS.HOME_SCREEN.route_name, isAtStart ? words : null);
  // The store's own logo goes before the one in its settings. While neither is known, the image is
  // drawn without a source and its style keeps the box: 104 square, or 168 in a wide window.
  const logoUrl = store.logo_url || store.setting?.logo_url;
  // The logo's place is kept until it is known that there is none.
  const logo =
    known && !logoUrl ? null : (
      <K3VImage source={logoUrl} style={[styles.logo, isWide && styles.wideLogo]} />
    );
  const heading = (
    <K3VText
      screenName={screenName}
      id="front_page_name"
      role="heading"
      aria-level={1}
      style={isWide ? styles.wideName : styles.name}
    >
      {name}
    </K3VText>
  );
  // The address makes the button a link to the menu, while a press goes through the app's own
  // navigation.
  const button = (
    <FrontButton
      screenName={screenName}
      title={texts.VIEW_MENU}
      icon={FONT_ICON.FOOD_MENU}
      href={redirectURL.ORDER_NOW}
      onPress={() => handleNavigation(SCREEN_OPTIONS.MENU_SCREEN.route_name)}
    />
  );

  // False when there can be no order, which React draws as nothing in either layout.
  const order = mayHaveOrder && <FrontOrder />;

  return (
    <View style={styles.page}>
      <View style={[styles.banner, isWide && styles.wideBanner]}>
        <K3VImage
          source={store.banner_url || store.setting?.banner_url}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {isWide ? (
        <View style={styles.wideAbout}>
          {logo}
          <View style={styles.wideWords}>
            {heading}
            <Details store={store} isWide />
          </View>
          {button}
        </View>
      ) : (
        // The button stands clear of the page's foot, where the app is offered.
        <View style={styles.about}>
          <View style={styles.named}>
            {logo}
            {heading}
          </View>
          {button}
          {order}
          <Details store={store} isWide={false} />
          <Offers />
        </View>
      )}
      {isWide && order}
      {isWide && <Offers />}
      <FrontSections />
    </View>
  );
}

/**
 * The minimum heights are sums of the styles they reserve. Narrow: 25 for the description, 14
 * between, three facts of 18 with two gaps of 14, together 121. Wide: paddings of 28 and 40, a
 * name of 54, a gap of 8, then 25, 14 and 18 for details with one row of facts, together 187.
 * Change a line height, gap or icon size and these need changing too.
 */
const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, backgroundColor: colors.white },
  banner: { height: 240, backgroundColor: colors.primaryColor },
  wideBanner: { height: 340 },
  about: { gap: 24, paddingHorizontal: 20, paddingBottom: 40 },
  wideAbout: {
    width: '100%',
    maxWidth: 1200,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 32,
    paddingHorizontal: 40,
  },
  offers: { gap: 12 },
  wideOffers: {
    width: '100%',
    maxWidth: 1200,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 40,
    paddingBottom: 40,
  },
  wideOffer: { flexGrow: 1, flexBasis: 320 },
  logo: {
    width: 104,
    height: 104,
    marginTop: -44,
    borderRadius: 24,
    backgroundColor: colors.smoothDark,
    boxShadow: `0 0 0 4px ${colors.white}, 0 8px 24px rgba(0,0,0,0.3)`,
  },
  wideLogo: { width: 168, height: 168, marginTop: -48, alignSelf: 'flex-start', borderRadius: 36 },
  named: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  // With room for a line about the takeaway and one of facts, which come later than its name.
  wideWords: { flex: 1, gap: 8, minHeight: 187, paddingTop: 28, paddingBottom: 40 },
  name: { ...typography('BLACK', 32, 38), flex: 1, paddingTop: 16, letterSpacing: -0.5 },
  wideName: { ...typography('BLACK', 46, 54), letterSpacing: -0.5 },
  details: { gap: 14 },
  // With room for a line about the takeaway and its three facts, which come later than its name.
  narrowDetails: { minHeight: 121 },
  description: typography('REGULAR', 17, 25),
  facts: { rowGap: 14, columnGap: 24 },
  wideFacts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  factText: { ...typography('REGULAR', 15), flexShrink: 1, color: colors.textGrey },
}));
