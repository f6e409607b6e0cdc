/*
 * Draws the last two pieces of the footer: the card badge and the link to whoever made the site.
 * The badge depends on a country, which comes from a different place in each flavour. The maker
 * comes from poweredBy, and without one the whole block is left out, its divider included.
 */
import { View } from 'react-native';
import { BRANDS } from '#/K3VBaseModule/Images/Logo/brands';
import { Logo } from '#/K3VBaseModule/Images/Logo/Logo';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp, isUSApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { Vector } from '#/platform/ui/vector';
import { paymentBadge } from './footerPictures';
import { poweredBy } from './poweredBy';

/**
 * Fixed words, not taken from the text table, so they are the same in each language.
 */
const ACCESSIBILITY_LABEL = { VERIFY_PAYMENT: 'Verified by Visa', YUMVIA_LOGO: 'Logo' } as const;

/** The badge of the card firms, which says that they check each payment. */
export function VerifiedPayment() {
  const isWide = useIsWide();
  const ownCountry = useAppSelector(selectCountryId);
  const countryOfTakeaway = useAppSelector(selectStoreConfigResponse)?.country_id;
  // A takeaway's own site uses the app's country. The other flavours use that of the takeaway in
  // the store config, which is undefined as long as there is no config.
  const countryId = isCustomerApp() ? ownCountry : countryOfTakeaway;
  // Holds the answer for countries other than the UK, which is tested below and wins. So the UK
  // gives "uk", the US "usa" and the rest "other".
  const elsewhere = isUSApp(countryId) ? 'usa' : 'other';
  return (
    <View
      nativeID="footer_visa_section"
      {...setTestId('footer', 'Cards_image')}
      style={{ width: isWide ? 310 : 200 }}
    >
      <Vector
        svg={paymentBadge(isUKApp(countryId) ? 'uk' : elsewhere)}
        width={135}
        height={25}
        aria-label={ACCESSIBILITY_LABEL.VERIFY_PAYMENT}
      />
    </View>
  );
}

/**
 * The flavour is fixed, so this shows the YUMVIA logo whichever app it is drawn in.
 */
function ProductLogo() {
  const { POWERED_BY } = useTexts();
  const styles = useStyles();
  return (
    <View style={styles.product}>
      <K3VText style={styles.words}>{POWERED_BY}</K3VText>
      <Logo flavour="YUMVIA" name={BRANDS.YUMVIA.name} size={32} />
    </View>
  );
}

/** Who has made a takeaway's own site, with the way to its page there. */
export function FooterLogo() {
  const styles = useStyles();
  const isWide = useIsWide();
  const countryId = useAppSelector(selectCountryId);
  // Worked out from the store config as well as the country, so it can change once the config
  // arrives.
  const maker = poweredBy(useAppSelector(selectStoreConfigResponse), countryId);
  if (!maker) return null;
  // For a reseller the link gets a spoken label, since the picture inside has an empty alt and
  // says nothing itself. For the product the label is left undefined, and the words and logo
  // inside name the link. The picture is drawn only if there is one, so the image never gets an
  // empty source.
  const { address, isReseller, resellerLogo } = maker;
  return (
    <View nativeID="footer_last_section" style={styles.last}>
      <K3VDivider />
      <K3VLinkButton
        to={address}
        action={() => openLinkInNewTab(address)}
        screenName="footer"
        id="Web_logo"
        aria-label={isReseller ? ACCESSIBILITY_LABEL.YUMVIA_LOGO : undefined}
        style={[styles.logo, isWide && styles.wideLogo]}
      >
        {isReseller ? (
          resellerLogo && (
            <K3VImage source={resellerLogo} resizeMode="contain" style={styles.picture} alt="" />
          )
        ) : (
          <ProductLogo />
        )}
      </K3VLinkButton>
    </View>
  );
}

/**
 * The picture fills the link's box and is fitted into it whole: a square one is drawn 50 by 50 on
 * a narrow page and 80 by 80 on a wide one. The widths are capped at the parent's, so the box
 * cannot stick out of a very narrow one.
 */
const useStyles = makeStyles((colors) => ({
  last: { gap: 8 },
  // In the middle of a narrow page, since the way back to the top floats at its left.
  logo: {
    width: 100,
    height: 50,
    maxWidth: '100%',
    alignSelf: 'center',
    justifyContent: 'center',
  },
  wideLogo: { width: 200, height: 80, alignSelf: 'flex-start' },
  picture: { width: '100%', height: '100%' },
  product: { alignItems: 'flex-start', gap: 2 },
  words: { ...typography('REGULAR', 12), color: colors.textGrey },
}));
