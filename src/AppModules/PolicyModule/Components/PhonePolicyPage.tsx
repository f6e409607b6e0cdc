import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectAllergyRedirectLink } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { lightPalette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import type { WebViewHandle } from '#/platform/ui/webView';
import { POLICY_PAGES, type PolicyParams } from '../policyPages';
import {
  generateInjectedJavaScript,
  getAllergyRedirectUrl,
  wrapHtmlTag,
} from '../Utils/policyHtml';
import { useLinkPress } from '../useLinkPress';
import type { usePolicy } from '../usePolicy';
import { AboutUsLogos } from './AboutUsLogos';
import { MissingPolicy } from './MissingPolicy';

const { ABOUT_US, ALLERGY_INFORMATION } = SCREEN_OPTIONS;

interface PolicyPageProps {
  readonly route: { readonly name: string; readonly params?: PolicyParams };
  readonly policy: ReturnType<typeof usePolicy>;
}

/** Somebody else's page that stands in place of our text. A takeaway's own isn't changed by us. */
function useOutsidePage({ name, params }: PolicyPageProps['route']) {
  const ownLink = useAppSelector(selectAllergyRedirectLink);
  const given = params?.urlToLoad;
  if (isWebAddress(given)) return { address: given, isTakeaways: false };
  return name === ALLERGY_INFORMATION.route_name && isWebAddress(ownLink)
    ? { address: getAllergyRedirectUrl(ownLink, false), isTakeaways: true }
    : undefined;
}

/** A page of text in the phone app. */
export function PhonePolicyPage({ route, policy }: PolicyPageProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const view = useRef<WebViewHandle>(null);
  const outsidePage = useOutsidePage(route);
  const [height, setHeight] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const pressLink = useLinkPress(route, policy.showPage);

  // The allergy page's pictures are on the product's site.
  const isAllergyPage = route.name === ALLERGY_INFORMATION.route_name;
  const base = isAndroid() && isAllergyPage ? `https://${WEB_HOST.YUMVIA_LIVE}/` : undefined;
  const title = texts[policy.titleKey ?? 'COOKIES'];
  const hasLogos = hasLoaded && route.name === ABOUT_US.route_name && isNonCustomerApp();

  function mayLoad(address: string) {
    const screen = POLICY_PAGES[route.name]?.analyticsScreen;
    logAction(screen, ANALYTICS_EVENTS.LINK_PRESSED_IN_WEBVIEW, { event: address });
    // Phones also ask about the text itself, and about the places in it.
    const isOwnText = address.split('#')[0] === (base ?? 'about:blank');
    if (outsidePage || isOwnText) return true;
    const isLeft = pressLink(address);
    if (isLeft) view.current?.stopLoading();
    return !isLeft;
  }

  if (policy.isMissing && !outsidePage) return <MissingPolicy policy={policy} />;
  // Somebody else's page knows nothing of a dark theme.
  const { primaryColor } = colors;
  const pageColors = outsidePage ? { ...lightPalette, primaryColor } : colors;
  const page = (
    <KeyboardAvoidWebView
      ref={view}
      screenName={title}
      id="web_view"
      title={title}
      url={outsidePage?.address ?? base}
      html={outsidePage ? undefined : wrapHtmlTag(policy.html, colors)}
      script={outsidePage?.isTakeaways ? undefined : generateInjectedJavaScript(pageColors)}
      scalesToFit={outsidePage?.isTakeaways}
      onLoadRequest={mayLoad}
      onMessage={(text) => setHeight(Number(text) || 0)}
      onLoadEnd={() => setHasLoaded(true)}
      style={styles.view}
    />
  );
  if (!hasLogos) return <View style={styles.page}>{page}</View>;
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      <View style={{ height }}>{page}</View>
      <AboutUsLogos />
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  view: { backgroundColor: colors.white },
}));
