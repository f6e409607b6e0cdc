/*
 * Shows the tiles of support or, if the server has a text for it, that page in their place. The
 * choice is made once per mounting, from what the store holds then. Handling of the back key and
 * hiding the chat button on the way out belong to both forms. This file logs the screen only for
 * the tiles.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getPolicyLookupResponse } from '#/AppModules/PolicyModule/Utils/policyTexts';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { isRouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { hideChatButton } from '#/K3VBaseModule/Utils/SupportChat';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { SupportTiles } from './SupportTiles';

type Page = ScreenProps<'Support'>;

const SUPPORT_POLICY = BASE_PRODUCT_CONFIG.policy_type_id.support;

/**
 * The import stands inside a function, so loading this file doesn't load the page with it.
 */
const SupportPage = lazyScreen(() => import('#/AppModules/PolicyModule/Screens/WebViewScreen'));

/** Android's back key returns to the page of text whose link has led here. */
function useWayBack({ navigation, route }: Page) {
  // An effect event reads the navigation and route of the latest render, so the listener below
  // needn't be set up again when they change.
  const goBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    // The value comes with the route, so it is checked against the known names first. With params
    // such as `{ module: 'my_tickets' }` there is no opener, and the key takes the ordinary way
    // back.
    const opener = route.params?.fromWebview;
    if (isRouteName(opener)) handleNavigation(opener);
    else handleSafeGoBack(navigation);
    return true;
  });
  // Opened without params, the screen doesn't listen at all and leaves the key to others.
  const hasParams = route.params !== undefined;
  useEffect(() => (hasParams ? onHardwareBack(() => goBack()) : undefined), [hasParams]);
}

/** Whether the server has a page of support; what it sends later doesn't take the tiles away. */
function useHasPage(): boolean {
  const store = useAppStore();
  // The initialiser runs at mounting only, and `getState` doesn't subscribe. A policy that arrives
  // later is therefore seen the next time the screen is opened.
  const [hasPage] = useState(() => {
    // Before the server has answered the list is empty, no text is found and the tiles are shown.
    const policies = selectPolicyLookupResponse(store.getState())?.data ?? [];
    return isValidString(getPolicyLookupResponse(policies, SUPPORT_POLICY));
  });
  return hasPage;
}

function WaysToSupport() {
  const texts = useTexts();
  useEffect(() => logScreen(ANALYTICS_SCREENS.SUPPORT), []);
  return (
    <AccountWrapper screenName={SCREEN_OPTIONS.SUPPORT.route_name}>
      <Screen heading={texts.SUPPORT}>
        <SupportTiles />
      </Screen>
    </AccountWrapper>
  );
}

/** The ways to reach support, or the page that the server has in their place. */
export default function SupportScreen(props: Page) {
  useWayBack(props);
  useEffect(() => hideChatButton, []);
  return useHasPage() ? <SupportPage {...props} /> : <WaysToSupport />;
}
