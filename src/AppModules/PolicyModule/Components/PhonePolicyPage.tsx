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
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import type { WebViewHandle } from '#/platform/ui/webView';
import { POLICY_PAGES, type PolicyParams } from '../policyPages';
import { isWebAddress } from '../Utils/isWebAddress';
import {
  generateInjectedJavaScript,
  getAllergyRedirectUrl,
  wrapHtmlTag,
} from '../Utils/policyHtml';
import { useLinkPress } from '../useLinkPress';
import type { usePolicy } from '../usePolicy';
import { AboutUsLogos } from './AboutUsLogos';

const { ABOUT_US, ALLERGY_INFORMATION } = SCREEN_OPTIONS;

interface PolicyPageProps {
  readonly route: { readonly name: string; readonly params?: PolicyParams };
  readonly policy: ReturnType<typeof usePolicy>;
}

/** Somebody else's page that stands in place of our text. */
function useOutsidePage({ name, params }: PolicyPageProps['route']): string | undefined {
  const ownLink = useAppSelector(selectAllergyRedirectLink);
  if (params?.urlToLoad) return params.urlToLoad;
  return name === ALLERGY_INFORMATION.route_name && isWebAddress(ownLink)
    ? getAllergyRedirectUrl(ownLink, false)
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
  const title = policy.titleKey ? texts[policy.titleKey] : '';
  const hasLogos = hasLoaded && route.name === ABOUT_US.route_name && isNonCustomerApp();

  function mayLoad(address: string) {
    const screen = POLICY_PAGES[route.name]?.analyticsScreen;
    logAction(screen, ANALYTICS_EVENTS.LINK_PRESSED_IN_WEBVIEW, { event: address });
    if (outsidePage || address === base) return true;
    const isLeft = pressLink(address);
    if (isLeft) view.current?.stopLoading();
    return !isLeft;
  }

  const page = (
    <KeyboardAvoidWebView
      ref={view}
      screenName={title}
      id="web_view"
      title={title}
      url={outsidePage ?? base}
      html={outsidePage ? undefined : wrapHtmlTag(policy.html, colors)}
      script={
        route.params?.urlToLoad || !outsidePage
          ? generateInjectedJavaScript(colors, outsidePage !== undefined)
          : undefined
      }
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
