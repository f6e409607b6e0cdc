/*
 * Takes the user to the help centre by one of three ways: a link on the web, the help desk's own
 * screen in the marketplace's app, or a web view screen in the other apps.
 * `handleHelpCenterRedirection` picks the way, testing for the web first, so the native help desk
 * is not called there.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { helpDesk } from '#/platform/services/helpDesk';
import { UNAVAILABLE } from '#/platform/services/recorder';

function showZendeskHelpCenter(userId: UserProfile['id'], language: string) {
  // The user is named before the help centre is opened. Without a profile the id is undefined,
  // hence `safeStringValue`.
  helpDesk.identify(safeStringValue(userId));
  // Android's takes the device's language by itself.
  if (helpDesk.showHelpCenter(isIOS() ? { language } : {}) === UNAVAILABLE) showFailedPress();
}

export const onOpenHelpCenterSupport = (title: string) =>
  handleNavigation(SCREEN_OPTIONS.HELP_WEBVIEW_SCREEN.route_name, {
    url: AppConfig.HELP_CENTER_WEB_VIEW_URL,
    title,
  });

/** Opens the help centre: the marketplace's own, or else the page that all other apps share. */
export function handleHelpCenterRedirection(
  profile: UserProfile | Missing,
  language: string,
  supportLink?: Text,
) {
  // Logged before the way is chosen, so the event counts the wish for help even when nothing
  // opens.
  logEvent(ANALYTICS_SCREENS.SUPPORT, ANALYTICS_EVENTS.HELP_CENTER);
  // `supportLink` matters in this branch alone; the two native ways ignore it.
  if (isWeb()) void openLink(isYumviaApp() ? supportLink : AppConfig.HELP_CENTER_WEB_VIEW_URL);
  else if (isYumviaApp()) showZendeskHelpCenter(profile?.id, language);
  else onOpenHelpCenterSupport(LOCALIZATION_STRINGS.HELP_CENTER);
}
