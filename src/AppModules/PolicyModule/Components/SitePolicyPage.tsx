import { ScrollView, useWindowDimensions, View } from 'react-native';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectAllergyRedirectLink } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { HtmlBlock } from '#/platform/ui/htmlBlock';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { CookieDocument } from '../Cookies/CookieDocument';
import { CookieSettings } from '../Cookies/CookieSettings';
import type { PolicyParams } from '../policyPages';
import { policyPageCss } from '../Utils/policyHtml';
import { whereLinkLeads } from '../Utils/whereLinkLeads';
import type { usePolicy } from '../usePolicy';
import { AllergyFrame } from './AllergyFrame';
import { MissingPolicy } from './MissingPolicy';
import { ON_WIDE_PAGE, policyCard } from './policyCard';

const { ALLERGY_INFORMATION, COOKIES, COOKIE_DOCUMENT } = SCREEN_OPTIONS;

interface SitePolicyPageProps {
  readonly route: { readonly name: string; readonly params?: PolicyParams };
  readonly policy: ReturnType<typeof usePolicy>;
}

/** The texts know some pages by older addresses. */
function openPage(path: string) {
  const goal = whereLinkLeads(path);
  if (goal === 'terms') handleNavigation('terms-and-use');
  else if (goal === 'privacy') handleNavigation('privacy');
  else if (goal === 'support') handleNavigation('Support');
  else return false;
  return true;
}

function SiteLogo() {
  const uri = useAppSelector(({ appState }) => appState.initialConfigWeb?.images?.websiteLogoUrl);
  return uri ? (
    <K3VFastImage
      source={{ uri }}
      resizeMode="contain"
      accessible={false}
      style={{ width: 100, height: 50 }}
    />
  ) : null;
}

function PolicyText({ route: { name, params }, policy }: SitePolicyPageProps) {
  const colors = useColors();
  if (policy.isMissing) return <MissingPolicy policy={policy} />;
  if (name === COOKIE_DOCUMENT.route_name) return <CookieDocument group={params?.policyname} />;
  const text = (
    <HtmlBlock
      html={policy.html}
      look={{ className: 'webViewScreen', css: policyPageCss(colors) }}
      openPath={openPage}
    />
  );
  return name === COOKIES.route_name ? <CookieSettings>{text}</CookieSettings> : text;
}

/** A page of text on the site, in a card over the footer. */
export function SitePolicyPage({ route, policy }: SitePolicyPageProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  const allergyPage = useAppSelector(selectAllergyRedirectLink);
  const isFramed =
    route.name === ALLERGY_INFORMATION.route_name &&
    !route.params?.urlToLoad &&
    isWebAddress(allergyPage);
  if (isFramed && isWide && route.params?.isFromFooter)
    return (
      <AccountWrapper screenName={ALLERGY_INFORMATION.route_name}>
        <AllergyFrame address={allergyPage} />
      </AccountWrapper>
    );
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.grows}>
      <K3VWebContainer fullWidth contentStyle={[styles.area, isWide && styles.roomy]}>
        {isFramed ? (
          <AllergyFrame address={allergyPage} />
        ) : (
          <View style={[styles.card, isWide && styles.wide, { minHeight: height * 0.8 }]}>
            <PolicyText route={route} policy={policy} />
            <SiteLogo />
          </View>
        )}
      </K3VWebContainer>
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  grows: { flexGrow: 1 },
  area: { alignItems: 'center' },
  roomy: { paddingVertical: 40 },
  card: { ...policyCard(colors), padding: 16, gap: 24 },
  wide: { ...ON_WIDE_PAGE, padding: 40 },
}));
