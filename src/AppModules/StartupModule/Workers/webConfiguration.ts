/*
 * Finds a site's initial configuration, in the page or else through the service, and applies it to
 * the app. `siteConfiguration` does the finding and, on a first visit to a takeaway's site, stores
 * the result early. `initialConfigWebData` joins a task that delivers a configuration, waits out a
 * pause and lets `takeOver` put the redirect, the configuration, the switches and the colour into
 * the state. Opening the contact page comes last, when all of that is in place.
 */
import { all, delay, type FixedTask, join } from 'typed-redux-saga';
import { getcategoryMetaTagsForNativeSaga } from '#/AppModules/MenuModule/Workers/getcategoryMetaTagsForNativeSaga';
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { setCSSTemplateAction, setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { CUSTOMER_SITE_LANDING_PAGE } from '#/K3VBaseModule/Constants/AppConstants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { hasPreview } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getInitialConfigWeb } from '#/K3VBaseModule/Utils/WebPage';
import { browserPage } from '#/platform/page/browserPage';
import { singleTakeawayRedirectAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { appBase } from '../AppNetwork';
import { isFrontPage } from './siteRedirects';

export function* makeWebInitialConfigApiCall() {
  // Read before the request, so an unusable answer or a failure falls back on what was held when
  // the call began, which may be nothing.
  const held = yield* select(selectInitialConfigWeb);
  try {
    return usableRecord(yield* apiCall(appBase.makeWebInitialConfig)) ?? held;
  } catch (failure) {
    reportUnexpected(failure);
    return held;
  }
}

/** What this page brought needs no request; the state may hold what another day's page brought. */
export function* siteConfiguration() {
  const site = getInitialConfigWeb() ?? (yield* makeWebInitialConfigApiCall());
  // On a first visit to a takeaway's site the first page waits for it.
  const isFirst = isCustomerApp() && !(yield* select(selectInitialConfigWeb));
  // With a configuration already in the state this is skipped, and the new one is only returned.
  // `takeOver` puts it again later, together with the switches and colour.
  if (site && isFirst) {
    yield* put(setInitialWebConfig(site));
    // Only then is there a navigator that could open another page.
    yield* delay(0);
  }
  return site;
}

/** The site's features as switches of the app. */
export function switchesOf(features: WebConfiguration['features']): AppConfiguratorState {
  // Only a literal true counts: 1 or "true" leaves the switch off, as do missing features.
  const bySearch = features?.skip_location_with_search === true;
  // Without offers the key is left out altogether instead of being set to false.
  const offers = features?.showOffer === true ? { show_offer_tab_option: true } : {};
  // The template switch overrides the other two: if search and template are both true, listing and
  // search still come out false.
  if (features?.skip_location_with_template === true) {
    return {
      skip_location_with_template: true,
      skip_location_for_takeaway_listing: false,
      skip_location_with_search: false,
      ...offers,
    };
  }
  // Searching without a location implies listing without one. `skip_location_with_search` alone
  // gives true for both, `skipLocation` alone gives true for the listing and false for the search.
  return {
    skip_location_for_takeaway_listing: bySearch || features?.skipLocation === true,
    skip_location_with_search: bySearch,
    ...offers,
  };
}

function* takeOver(site: WebConfiguration) {
  const { franchise, features, colors, landing_page } = site;
  // Stands before the first put, so an answer without a franchise leaves the state as it was and
  // ends in the catch of `initialConfigWebData`.
  if (!isCustomerApp() && !franchise) throw unreadableAnswer();
  yield* put(singleTakeawayRedirectAction(franchise?.singleTakeawayRedirect ?? false));
  const name = isCustomerApp() ? '' : (franchise?.name ?? '');
  yield* put(setInitialWebConfig(site, name, '', ''));
  yield* put(setAppConfiguratorAction(switchesOf(features)));
  // A style sheet may have been quicker; only a takeaway's own names this colour.
  const sheet = yield* select(({ appState }) => appState.cssTemplate);
  // Only the pair of customer app and a sheet with `navColor` keeps the sheet's colour; otherwise
  // the site's `primaryColor` replaces it and the spread keeps the sheet's other values.
  if (colors && !(isCustomerApp() && sheet?.navColor)) {
    const { primaryColor } = colors;
    yield* put(setCSSTemplateAction({ ...sheet, primaryColor }));
  }
  const startsWithContact = landing_page === CUSTOMER_SITE_LANDING_PAGE.CONTACT;
  if (isCustomerApp() && startsWithContact && isFrontPage() && !hasPreview())
    handleNavigation(SCREEN_OPTIONS.TAKEAWAY_DETAILS.route_name);
}

const showsMenu = () =>
  isCustomerApp() &&
  (browserPage.path() === '/' || browserPage.path().includes(CUSTOMER_SITE_LANDING_PAGE.ORDER_NOW));

/** Takes over what makes this host's site its own, when the pause has passed as well. */
export function* initialConfigWebData(asked: FixedTask<WebConfiguration | null>, pauseMs = 0) {
  // Started ahead of the join, so the meta tags needn't wait for the configuration or the pause.
  if (showsMenu()) yield* beside(getcategoryMetaTagsForNativeSaga);
  try {
    // Both waits run side by side, so the longer one counts: a configuration after 200 ms with a
    // pause of 500 ms is taken over at 500 ms. A failed task goes to the catch without waiting for
    // the pause.
    const { site } = yield* all({ site: join(asked), pause: delay(pauseMs) });
    if (!site) throw unreadableAnswer();
    yield* takeOver(site);
  } catch (failure) {
    reportUnexpected(failure);
    showErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  }
}
