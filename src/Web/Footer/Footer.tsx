/*
 * Draws the foot of the site's pages and decides which of its parts a visitor sees. The choice
 * rests on the width, the app's flavour, the current route and whether the visitor orders at a
 * table. One press object from useFooterPress goes to the link columns and the language button,
 * and its openUnsubscribe sets the state that shows the dialog. The columns come ready from
 * useFooterColumns, so this code only lays them out.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { View } from 'react-native';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { HygienicRatingWidget } from '#/AppModules/TakeawayDetailsModule/Components/Hygiene/HygienicRatingWidget';
import { checkWebsiteHygieneRatingsEnabled } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWeb, selectLanguage } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getSelectedLanguage } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isUKTakeaway } from '#/K3VBaseModule/Utils/Postcodes';
import { useAppBadges } from '../AppDownload/AppBadges';
import { K3VAppDownload } from '../AppDownload/K3VAppDownload';
import { FooterList } from './FooterColumn';
import { FooterLogo, VerifiedPayment } from './FooterLogo';
import type { SetBtnClicked } from './NavigationFunction';
import SocialLinks from './SocialLinks';
import { UnsubscribeDialog } from './UnsubscribeDialog';
import { useFooterColumns } from './useFooterColumns';
import { type FooterPress, useFooterPress } from './useFooterPress';

const { ACCOUNT, LANGUAGE, ORDER_HISTORY, TAKEAWAY_DETAILS, UNSUBSCRIBE } = SCREEN_OPTIONS;

/**
 * Works out the language in use from the chosen one and those the S3 response offers, which may be
 * undefined until it is there. The spoken label begins with the visible code, so a code of "fr"
 * shows FR and is read with the same letters first.
 */
function LanguageSelector({ press }: { readonly press: FooterPress }) {
  const styles = useStyles();
  const texts = useTexts();
  const offered = useAppSelector(selectS3Response)?.language?.default;
  const { code } = getSelectedLanguage(useAppSelector(selectLanguage), offered);
  const label = code.toUpperCase();
  return (
    <View nativeID="footer_language">
      <K3VTouchableOpacity
        aria-label={`${label}, ${texts.APP_LANGUAGE}`}
        onPress={() => press.openRoute(LANGUAGE.route_name)}
        style={styles.language}
      >
        <K3VIcon icon={FONT_ICON.LANGUAGE} size={20} />
        <K3VText style={styles.code}>{label}</K3VText>
        <K3VIcon icon={FONT_ICON.DOWN_ARROW} size={20} />
      </K3VTouchableOpacity>
    </View>
  );
}

/**
 * Needs a UK country, the takeaway's toggle and a page other than the takeaway's details. The
 * three selectors run before the test, so the hooks keep their order whatever the outcome.
 */
function HygieneRating({ page }: { readonly page: string | undefined }) {
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const isUK = isUKTakeaway(useAppSelector(selectCountryId));
  const isShown =
    isUK &&
    checkWebsiteHygieneRatingsEnabled(takeaway?.website_hygiene_ratings_toggle) &&
    page !== TAKEAWAY_DETAILS.route_name;
  return isShown ? <HygienicRatingWidget isFromFooter /> : null;
}

/**
 * Draws nothing unless at least one value is a valid string, so that the heading does not stand
 * over an empty set. SocialLinks then makes its own, stricter choice of addresses.
 */
function FollowUs() {
  const styles = useStyles();
  const { FOLLOW_US } = useTexts();
  const socialMedia = useAppSelector(selectInitialConfigWeb)?.socialMedia;
  if (!socialMedia || !Object.values(socialMedia).some(isValidString)) return null;
  return (
    <View nativeID="footer_social_media" style={styles.followUs}>
      <K3VText screenName="footer" style={styles.code}>
        {FOLLOW_US}
      </K3VText>
      <SocialLinks socialMedia={socialMedia} />
    </View>
  );
}

/**
 * Both are optional: screenName falls back to an empty string, and setBtnClicked is handed on to
 * useFooterPress as it is, undefined included.
 */
interface FooterProps {
  readonly screenName?: string;
  readonly setBtnClicked?: SetBtnClicked;
}

/** The end of every page of the site: its other pages, its app, its language and its makers. */
export function Footer({ screenName = '', setBtnClicked }: FooterProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  // Read from the context and not with useRoute, which throws outside a screen. Here a footer
  // without a route just has an undefined page, which matches none of the route names below.
  const page = useContext(NavigationRouteContext)?.name;
  // The route counts only at the first draw: arriving on the unsubscribe route opens the dialog at
  // once. After that the state alone decides, so closing the dialog holds even though the route is
  // still the same.
  const [isUnsubscribing, setIsUnsubscribing] = useState(page === UNSUBSCRIBE.route_name);
  const press = useFooterPress({
    page,
    setBtnClicked,
    // Opens the dialog in place, so a press on the unsubscribe link needs no change of page.
    openUnsubscribe: () => setIsUnsubscribing(true),
  });
  const columns = useFooterColumns();
  // True with at least one badge to show, except on the order history page. It rules both the
  // download block and the spacer that takes its place on a wide page.
  const hasApp = useAppBadges().length > 0 && page !== ORDER_HISTORY.route_name;
  // Who orders at the table sees nothing of the site but the menu.
  const isAtTable = useAppSelector(selectIsNewDineInFlow);
  // Stands after all the hooks, since React needs the same ones at each draw. The account page is
  // the exception at a table: there the footer stays, but with only the language, the payment
  // badge and the dialog, as the other parts test isAtTable again.
  if (isAtTable && page !== ACCOUNT.route_name) return null;

  // Made once and placed in one of two spots: first in the row on a narrow page, inside the about
  // block on a wide one.
  const language = <LanguageSelector press={press} />;
  // On a narrow page this is false, which React draws as nothing. On a wide one the same element
  // may appear twice, after the download block and before the payment badge.
  const divider = isWide && <View nativeID="vertical_divider" style={styles.divider} />;
  // A takeaway's own site shows its hygiene rating here, the other flavours their social networks.
  const about = isCustomerApp() ? <HygieneRating page={page} /> : <FollowUs />;
  return (
    <View nativeID="main_footer" style={[styles.footer, isWide && styles.wideFooter]}>
      {!isAtTable && (
        <View style={isWide && !isCustomerApp() ? styles.columns : styles.stack}>
          {columns.map(({ key, sections }) => (
            <View
              key={key}
              nativeID={`footer_sub_sections_${key}`}
              style={isWide && !isCustomerApp() && styles.column}
            >
              <View nativeID={key} style={styles.stack}>
                {sections.map((section) => (
                  <FooterList
                    key={section.key}
                    section={section}
                    press={press}
                    screenName={screenName}
                  />
                ))}
              </View>
            </View>
          ))}
        </View>
      )}
      <View nativeID="footer_social_media_section" style={isWide ? styles.side : styles.stack}>
        {!isWide && language}
        {hasApp && !isAtTable && (
          <>
            <View nativeID="footer_download_app">
              <K3VAppDownload screenName={screenName} />
            </View>
            {divider}
          </>
        )}
        <View style={[styles.about, isWide && isCustomerApp() && styles.hygiene]}>
          {isWide && language}
          {!isAtTable && about}
        </View>
        {divider}
        <VerifiedPayment />
        {isWide && !hasApp && <View style={styles.spacer} />}
      </View>
      {!isAtTable && <FooterLogo />}
      <UnsubscribeDialog
        isVisible={isUnsubscribing}
        onClose={() => setIsUnsubscribing(false)}
        screenName={screenName}
      />
    </View>
  );
}

/**
 * Columns ask for a quarter of the row each and may shrink. Four fill it exactly; five ask for
 * 125% together and are squeezed to a fifth each, so they stay on one line.
 */
const useStyles = makeStyles((colors) => ({
  footer: { width: '100%', padding: 20, gap: 28, backgroundColor: colors.white },
  wideFooter: { paddingHorizontal: '4%', paddingVertical: 32 },
  stack: { gap: 24 },
  columns: { flexDirection: 'row' },
  // With the brands there is a column more.
  column: { flexShrink: 1, width: '25%', paddingRight: 24 },
  side: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  divider: { width: 1, height: 100, backgroundColor: colors.borderColor },
  // In the place of the badges.
  spacer: { width: '20%' },
  about: { gap: 16 },
  hygiene: { width: '30%' },
  language: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  code: typography('BOLD', 14, 20),
  followUs: { gap: 10 },
}));
