/*
 * Sets the app going and draws its navigation. Container runs the start-up effects and keeps
 * BeforeSite on screen until the store knows the site; only then does it mount
 * NavigationContainer, with either the country choice or the root stack inside. The hooks here
 * carry values from the store into language, theme, consent and attribution. PageTitle, drawn
 * inside the container, reports back through setIsItemInFront, which feeds the linking that the
 * container is given.
 */
import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { forgetWhoTurnedAway, watchTerms } from '#/AppModules/AuthModule/Utils/terms';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { ReCaptcha } from '#/AppModules/ReCaptchaModule/ReCaptcha';
import { LateQuickReviewFeedback } from '#/AppModules/ReviewModule/Components/QuickReview/LateQuickReviewFeedback';
import {
  selectIsSiteKnown,
  selectMustChooseCountry,
} from '#/AppModules/StartupModule/StartupSelectors';
import { isDataLayerHasConsent, setDefaultConsent } from '#/K3VBaseModule/Analytics/TagManager';
import {
  appInitialSetupAction,
  setInitialWebConfig,
  setPrerenderStoreData,
} from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import {
  isTPAnalyticsEnabled,
  keyInFront,
  navigationRef,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { cookiesConsentEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { getCustomerWebColors } from '#/K3VBaseModule/UI/Theme/Colors';
import { ResponsiveProvider, useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getPrerenderData, type PrerenderData } from '#/K3VBaseModule/Utils/WebPage';
import { passDeadEntries } from '#/platform/page/deadEntries';
import { keepRingInSight } from '#/platform/page/focusRing';
import { dropStrayClicks } from '#/platform/page/strayClicks';
import { attribution } from '#/platform/services/attribution';
import { reportFailure } from '#/platform/services/reportFailure';
import { MainArea } from '#/platform/ui/mainArea';
import { AppInstallPopup } from '#/Web/AppInstallPopup/AppInstallPopup';
import { CookiesPolicyBanner, LateBackToTop, LateFooter, PageScripts } from '#/Web/aroundPages';
import { landingWorkers } from '#/YumviaApp/LandingPage/LandingSaga';
import { handleUnknownAction } from './handleUnknownAction';
import { PageTitle } from './PageTitle';
import RootStack from './RootStack/RootStack';
import { reportRouteChange } from './reportRouteChange';
import { ScreenBoundary } from './ScreenBoundary';
import { StartGate } from './StartGate';
import { useIncomingLinks } from './useIncomingLinks';
import { useLinking } from './useLinking';

function useNavigationTheme(): Theme {
  const colors = useColors();
  // The colors object replaces the default one whole, so a colour missing here would not be filled
  // in from DefaultTheme.
  return {
    ...DefaultTheme,
    colors: {
      primary: colors.primaryColor,
      background: colors.white,
      card: colors.white,
      text: colors.textMain,
      border: colors.borderColor,
      notification: colors.red,
    },
  };
}

/**
 * Called both while drawing and from an effect, so setLanguage runs only when the code differs
 * from the current one.
 */
const switchLanguage = (code: string) => {
  if (LOCALIZATION_STRINGS.getLanguage() !== code) LOCALIZATION_STRINGS.setLanguage(code);
};

/** The first picture is already in the stored language. */
function useStoredLanguage() {
  const code = useAppSelector(selectLanguageKey);
  // A state initialiser runs within the first render, before the children draw their texts; an
  // effect would come after that picture. The effect below takes over for later changes of the
  // code.
  useState(() => switchLanguage(code));
  useEffect(() => switchLanguage(code), [code]);
}

function readPrerenderedData(): PrerenderData {
  try {
    return getPrerenderData();
  } catch (failure) {
    // A failure is reported and becomes an empty object, so the caller finds neither field,
    // dispatches nothing, and the start goes on.
    reportFailure(failure);
    return {};
  }
}

/** What the server wrote into the page when it drew it. */
function usePrerenderedData() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { result, storeData } = readPrerenderedData();
    if (result) {
      // A customer app passes a blank name; elsewhere it is the franchise's, or blank if there is
      // none.
      const appName = isCustomerApp() ? '' : (result.franchise?.name ?? '');
      dispatch(setInitialWebConfig(result, appName, '', ''));
    }
    // The two fields are looked at apart, so either one alone still reaches the store.
    if (storeData) dispatch(setPrerenderStoreData(storeData));
  }, [dispatch]);
}

const LandingPageScreen = lazyScreen(
  () => import('#/YumviaApp/LandingPage/Screens/LandingPageScreen'),
  landingWorkers,
);

/** Where the country asks for consent, the page's scripts learn of it before they run. */
function useDefaultConsent() {
  const isAsked = useAppSelector(cookiesConsentEnabled);
  useEffect(() => {
    // A consent that the data layer already holds is kept. The effect runs again if isAsked turns
    // true only later.
    if (isWeb() && isAsked && !isDataLayerHasConsent()) setDefaultConsent();
  }, [isAsked]);
}

/** Tells whom the advertisement brought. */
function useAttributedUser() {
  const userId = useAppSelector(selectUserID);
  useEffect(() => {
    // Runs again when the ID changes; a missing, empty or zero ID is passed over.
    if (userId && isTPAnalyticsEnabled()) attribution.setUserId(String(userId));
  }, [userId]);
}

/** The kit tells of every screen but the one that a site's address has opened. */
function reportFirstPage() {
  // The kit sets path on a route that it has read from an address. With no current route, or one
  // without a path, nothing is reported here.
  const isOpenedByAddress = isWeb() && navigationRef.getCurrentRoute()?.path !== undefined;
  if (isOpenedByAddress) reportRouteChange(navigationRef.getRootState());
}

/** Until it is known which page the address of a takeaway's site means. */
const BeforeSite = () => (
  <ScreenBoundary>
    <StartGate routeName="">
      <LoadingScreen />
    </StartGate>
  </ScreenBoundary>
);

function Container() {
  const dispatch = useAppDispatch();
  const isSiteKnown = useAppSelector(selectIsSiteKnown);
  const mustChooseCountry = useAppSelector(selectMustChooseCountry);
  const isWide = useIsWide();
  // Lives here because PageTitle sets it inside the container, while useLinking needs it outside.
  const [isItemInFront, setIsItemInFront] = useState(false);
  const linking = useLinking(isItemInFront);
  const theme = useNavigationTheme();
  const webColors = useAppSelector((state) => state.appState.cssTemplate);

  useStoredLanguage();
  useEffect(() => {
    if (webColors) getCustomerWebColors(webColors);
  }, [webColors]);
  // Effects of one component run in the order written, so on mounting this action is dispatched
  // before the prerendered data.
  useEffect(() => {
    dispatch(appInitialSetupAction());
  }, [dispatch]);
  usePrerenderedData();
  useDefaultConsent();
  useAttributedUser();
  // These three run once on mounting, and hand what they return to React as the clean-up.
  useEffect(() => dropStrayClicks(keyInFront), []);
  useEffect(() => keepRingInSight(), []);
  useEffect(() => passDeadEntries(navigationRef), []);
  const isFromDeepLinking = useIncomingLinks(isWide);
  // The hooks all stand above this return, since React needs the same ones in the same order at
  // each render. The effects above therefore run while the site is still unknown.
  if (!isSiteKnown) return <BeforeSite />;

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={() => {
        // navigationRef has a route to give only once the container is ready, and the effects
        // above may run before there is a container at all. So the first page is reported from
        // here.
        reportFirstPage();
        forgetWhoTurnedAway();
        watchTerms();
      }}
      onStateChange={reportRouteChange}
      onUnhandledAction={(action) => handleUnknownAction(action, !isWide)}
    >
      {mustChooseCountry ? (
        <MainArea>
          <ScreenBoundary>
            <LandingPageScreen />
          </ScreenBoundary>
        </MainArea>
      ) : (
        <PageFooter value={isWeb() ? LateFooter : null}>
          <RootStack isFromDeepLinking={isFromDeepLinking} />
        </PageFooter>
      )}
      {isWeb() && <PageTitle onItemInFront={setIsItemInFront} />}
      {isWeb() && <PageScripts />}
      {isWeb() && <CookiesPolicyBanner />}
      {isWeb() && <LateBackToTop isLandscapeTabletWebDevice={isWide} />}
      <AppInstallPopup />
      <ReCaptcha />
      <LateQuickReviewFeedback />
    </NavigationContainer>
  );
}

/** The root of all navigation. */
export const AppNavigation = () => (
  <ResponsiveProvider>
    <Container />
  </ResponsiveProvider>
);
