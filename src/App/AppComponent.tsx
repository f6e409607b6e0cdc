/*
 * Lays out the whole app: a page with the status bar, then either the fallback screen or the
 * navigation, and over them banners and parts whose code is loaded lazily. Those parts differ by
 * platform and flavour, and sit in error boundaries of their own, so that a failure there doesn't
 * reach the screens. The start steps run once from effects after the first render.
 */
import { type ComponentType, lazy, type ReactNode, Suspense, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { watchConnection } from '#/AppModules/OfflineNoticeModule/watchConnection';
import { resetReCaptchaToken } from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { analyticsInitialize, inAppNotification } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import {
  cleanupApplePayEventTracking,
  initializeApplePayEventTracking,
} from '#/K3VBaseModule/Analytics/ApplePayEvents';
import { deepLinkToPage, getCustomerCSSURL } from '#/K3VBaseModule/AppState/StartupActions';
import { setGlobalBannerHost } from '#/K3VBaseModule/Messages/banners';
import { FlashMessageHost } from '#/K3VBaseModule/Messages/FlashMessageHost';
import { untilFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import { featureGateCSSEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectInitAPIStatus } from '#/K3VBaseModule/Selectors/UserSelectors';
import { download } from '#/K3VBaseModule/Store/download';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isAndroid, isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isInAppBrowser } from '#/K3VBaseModule/Utils/WebPage';
import { AppNavigation } from '#/Navigation/AppNavigation';
import { askTrackingPermission } from '#/platform/device/trackingPermission';
import { reportFailure } from '#/platform/services/reportFailure';
import { updates } from '#/platform/services/updates';
import { ErrorBoundary } from './ErrorBoundary';

const FallbackScreen = lazyScreen(() => import('./Fallback/FallbackScreen'));
/** For what the first screen doesn't wait for. */
const latePart = (load: () => Promise<{ default: ComponentType }>) => lazy(() => download(load));
const CodePushSync = latePart(() => import('#/AppModules/UpdateModule/CodePushSync'));
/** For what would only be in its way. */
const laterPart = (load: () => Promise<{ default: ComponentType }>) =>
  lazy(async () => {
    // The download doesn't even begin before the first screen is there, whereas a latePart starts
    // loading as soon as it is rendered.
    await untilFirstScreen();
    return download(load);
  });
// A push may have opened a phone's app, but never a site.
const PushNotificationManager = (isWeb() ? laterPart : latePart)(
  () => import('#/AppModules/PushNotificationModule/PushNotificationManager'),
);
const AppUpdateManager = latePart(() => import('#/AppModules/UpdateModule/AppUpdateManager'));
const AppFeedback = laterPart(
  () => import('#/AppModules/AppFeedbackModule/Components/AppFeedbackWrapper'),
);
const UserLocationForSimpletakeawayListing = latePart(
  () => import('#/AppModules/AddressModule/Location/UserLocationForSimpletakeawayListing'),
);

function useStartSteps() {
  // The store itself rather than a selector: the steps read the state once, and later changes
  // neither render the app again nor repeat them.
  const store = useAppStore();
  // Comes with the app: once the connection is gone, no code could be fetched to notice it.
  useEffect(watchConnection, []);
  // React runs the effects of child components first, so a screen mounted in the same pass can't
  // count on analytics being initialized in its own effects.
  useEffect(() => {
    const state = store.getState();
    analyticsInitialize(state.appConfiguratorState.moengage_key);
    // Not awaited, so the steps below don't wait for the person's answer; a failure is reported
    // instead of staying an unhandled rejection.
    if (isYumviaApp()) askTrackingPermission().catch(reportFailure);
    updates.notifyReady();
    if (isWeb() && featureGateCSSEnabled(state)) store.dispatch(getCustomerCSSURL());
    inAppNotification((url, isWide) => store.dispatch(deepLinkToPage(url, isWide)));
    store.dispatch(resetReCaptchaToken());
  }, [store]);

  useEffect(() => {
    // Elsewhere nothing is set up, so there is nothing to clean up either.
    if (!isIOS()) return undefined;
    initializeApplePayEventTracking();
    return cleanupApplePayEventTracking;
  }, []);
}

/** Keeps clear of Android's navigation bar once, here, so that no screen inside does it again. */
function Page({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // On the other platforms the insets pass through unchanged, and screens deal with the bottom
  // edge themselves.
  if (!isAndroid())
    return (
      <View nativeID="app-root" style={styles.page}>
        {children}
      </View>
    );
  // The padding and the zeroed inset belong together. With a bottom inset of 48, the page leaves
  // 48 free and the screens inside read 0; without the override they could leave it free a second
  // time.
  return (
    <View style={[styles.page, { paddingBottom: insets.bottom }]}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

/** Apart from the overlays, which shouldn't wait for its code. */
function ListingLocation() {
  const skipsLocation = useAppSelector(
    (state) => state.appConfiguratorState.skip_location_for_takeaway_listing,
  );
  // Its own Suspense keeps the loading of this part from hiding the overlays. While the setting is
  // off the component isn't rendered, so its code isn't fetched.
  return (
    <ErrorBoundary fallback={null} canSendLog>
      <Suspense fallback={null}>
        {skipsLocation ? <UserLocationForSimpletakeawayListing /> : null}
      </Suspense>
    </ErrorBoundary>
  );
}

/**
 * Kept apart from the overlays because its code waits for the first screen; in a shared Suspense
 * it would hold back the push manager until then.
 */
const FeedbackWidget = () => (
  <ErrorBoundary fallback={null}>
    <Suspense fallback={null}>
      <AppFeedback />
    </Suspense>
  </ErrorBoundary>
);

/** What lies over the screens. When one of these fails, the app goes on without it. */
const Overlays = () => (
  <ErrorBoundary fallback={null} canSendLog>
    <Suspense fallback={null}>
      {!isInAppBrowser() && <PushNotificationManager />}
      {!isWeb() && isCustomerApp() && <CodePushSync />}
      {!isWeb() && <AppUpdateManager />}
    </Suspense>
  </ErrorBoundary>
);

export function AppComponent() {
  useStartSteps();
  // The selector gives a boolean, so this component renders again only when the answer flips, not
  // at each change of the status. A flip replaces the whole navigation, and with it the state its
  // components hold, while the banner host and the overlays stay mounted.
  const isWebPage = useAppSelector((state) => selectInitAPIStatus(state) === 'FALLBACK_SCREEN');
  return (
    <Page>
      <K3VStatusBar />
      {isWebPage ? <FallbackScreen /> : <AppNavigation />}
      <FlashMessageHost ref={setGlobalBannerHost} />
      <Overlays />
      {isWeb() ? <FeedbackWidget /> : <ListingLocation />}
    </Page>
  );
}

/**
 * Page uses this above its definition, which works because it is called only at render, once the
 * module has been evaluated.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
}));
