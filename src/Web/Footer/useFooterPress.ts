/*
 * Carries out the presses of the footer as navigation, store actions and analytics, and gives
 * links the addresses that a browser can follow. openLink sorts a link by its section or its
 * redirect and hands it to one of the helpers, which request the data that the next page shows and
 * change the page. openAll does the same for the complete lists of towns and cuisines. addressOf
 * stands outside the hook, but has to agree with openLink on where a link leads.
 */
import {
  getBrandDetailsAction,
  resetBrandDetailsAction,
} from '#/AppModules/BrandModule/BrandActions';
import { setFooterClick } from '#/AppModules/MenuModule/MenuActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { redirectURL } from '#/K3VBaseModule/Navigation/RouterConstants';
import { isRouteName, type RouteName, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { openLinkInNewTab } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { loginRequiredScreens } from '#/Navigation/Menu/loginRequiredScreens';
import { browserPage } from '#/platform/page/browserPage';
import type { FooterLink } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import {
  getAllCuisinesList,
  getAllLocationList,
  getAllTakeawayListForFranchise,
  getBranchesAction,
  getCuisinesList,
  resetTakeawayAction,
  startTakeawayFindLoadingAction,
} from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { selectListsAllBranches } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import {
  getTakeawayListByPostcodeAction,
  resetSelectedPostCodeAction,
  resetUserSearchedAddress,
} from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { LOCATIONS, TOP_CUISINES } from '../Seo/getSeoContentForCuisineList';
import { BRAND, MODAL, NAVIGATION, USEFUL_LINKS, WEB_LINK } from './footerSections';
import NavigationFunction, { type SetBtnClicked } from './NavigationFunction';

const S = SCREEN_OPTIONS;

interface FooterOfPage {
  /** The route of the page that ends with this footer. */
  readonly page: string | undefined;
  readonly setBtnClicked?: SetBtnClicked;
  readonly openUnsubscribe: () => void;
}

/** What the presses of the footer do. */
export function useFooterPress({ page, setBtnClicked, openUnsubscribe }: FooterOfPage) {
  // The store is read at the moment of the press and not subscribed to, so a sign-in since the
  // last render counts and changes of state cause no render here.
  const { dispatch, getState } = useAppStore();

  function openRoute(route: RouteName) {
    // A page that needs a sign-in leaves at once: neither the scroll nor the footer flag below
    // happens, and openAfterSignIn takes the route over.
    if (loginRequiredScreens(route, selectHasUserLoggedIn(getState()))) {
      openAfterSignIn(route);
      return;
    }
    browserPage.scrollToTop();
    dispatch(setFooterClick(true));
    // Comes after the scroll and the flag on purpose: a press on the link of the page already open
    // still goes to the top, but doesn't navigate or fetch again.
    if (route === page) return;
    // The data is asked for before the page opens. Which request goes out depends on the selector:
    // the whole franchise list, after the old one is reset, or just the branches.
    if (route === S.LOCATE_US.route_name) {
      if (selectListsAllBranches(getState())) {
        dispatch(resetTakeawayAction());
        // Or the page would ask as well.
        dispatch(startTakeawayFindLoadingAction());
        dispatch(getAllTakeawayListForFranchise());
      } else dispatch(getBranchesAction());
    }
    NavigationFunction(route, { isFromFooter: true }, setBtnClicked);
  }

  // Receives the slug, since openLink passes the link's key. The reset has to come before the
  // request, or it would clear what the request has begun.
  function openBrand(brandName: string) {
    dispatch(resetBrandDetailsAction());
    dispatch(getBrandDetailsAction(brandName));
    handleNavigation(S.BRAND_HOME_PAGE.route_name, { brandName, isFromFooter: true });
  }

  // The last postcode and address are dropped before the town's list is asked for, so that they
  // don't outlive the change of place. The request is told not to redirect, as the page is changed
  // right here.
  function openTown(name: string) {
    const town = seoFriendlyUrl(name);
    dispatch(resetSelectedPostCodeAction());
    dispatch(resetUserSearchedAddress());
    dispatch(getTakeawayListByPostcodeAction({ town, redirectTAList: false }));
    const list = isYumviaApp() ? S.REGION_BASED_TA : S.TAKEAWAY_LIST_SCREEN;
    // A narrow list takes what isn't named from the last search.
    handleReplace(list.route_name, { town, postcode: undefined, lat: undefined, lng: undefined });
    browserPage.scrollToTop();
  }

  // From openLink this is the key in lower case, so the route, the request and the event all get
  // the same spelling.
  function openCuisine(cuisine: string) {
    handleReplace(S.CUISINES_LOCATION_LIST.route_name, {
      type: TOP_CUISINES,
      selectedCuisines: cuisine,
    });
    setBtnClicked?.(true);
    dispatch(getCuisinesList(cuisine));
    trackEvent(SEGMENT_EVENTS.SELECTED_CUISINE, { cuisine, source: 'footer' });
  }

  /** Names a route, or a takeaway's menu as "town/name/ordernow". */
  function openUsefulLink(link: string) {
    // 'leeds/pizza-house/ordernow' gives the town 'leeds', the name 'pizza-house' and a rest of
    // one part. With two parts or fewer the rest is empty, so such a link is not taken for a menu
    // and goes on to the test for a route.
    const [town, name, ...rest] = link.split('/');
    if (rest.length > 0 && link.includes(redirectURL.ORDERNOW)) {
      handleNavigation(S.MENU_SCREEN.route_name, {
        town: seoFriendlyUrl(town, true, true),
        slug_name: seoFriendlyUrl(name),
      });
      // A sign-in from there leads back there.
      dispatch(redirectRouteAction(''));
    } else if (isRouteName(link)) {
      NavigationFunction(link, { isFromFooter: true }, setBtnClicked);
    } else {
      // Neither a menu nor a known route, so the browser loads it from the root of the site. The
      // slash is added here because usefulLink has taken it off.
      browserPage.load(`/${link}`);
    }
  }

  return {
    openRoute,

    // The order of the tests matters. Brands and towns go by their section before anything else;
    // cuisine links have no redirect and so reach their own test further down. A useful link
    // follows its redirect first, which lets an outside page open in a new tab, and is taken apart
    // as a path only when no earlier test has matched. A link that matches nothing does nothing.
    openLink(section: string, { key = '', link = '', redirect }: FooterLink) {
      if (section === BRAND) openBrand(key);
      else if (section === LOCATIONS) openTown(key);
      else if (redirect === NAVIGATION && isRouteName(link)) openRoute(link);
      else if (redirect === WEB_LINK) openLinkInNewTab(link);
      else if (redirect === MODAL) openUnsubscribe();
      else if (section === TOP_CUISINES) openCuisine(key);
      else if (section === USEFUL_LINKS) openUsefulLink(link);
    },

    openAll(section: typeof LOCATIONS | typeof TOP_CUISINES) {
      if (section === LOCATIONS) {
        NavigationFunction(S.SERVICABLE_LOCATION_LIST.route_name, {}, setBtnClicked);
        dispatch(getAllLocationList());
        trackEvent(SEGMENT_EVENTS.VIEW_LOCATION, { viewAll: LOCATIONS });
      } else {
        // The same route as for a single cuisine; leaving out selectedCuisines is what asks for
        // the whole list.
        const params = { type: TOP_CUISINES };
        NavigationFunction(S.CUISINES_LOCATION_LIST.route_name, params, setBtnClicked);
        dispatch(getAllCuisinesList());
        trackEvent(SEGMENT_EVENTS.VIEW_CUISINES, { viewAll: TOP_CUISINES });
      }
    },
  };
}

export type FooterPress = ReturnType<typeof useFooterPress>;

/** The address that the browser and search engines follow; a route has its own. */
export function addressOf(section: string, { key = '', link = '', redirect }: FooterLink) {
  // The first part of the path depends on the flavour. On a franchise's site the key 'leeds' gives
  // '/location/leeds'.
  if (section === LOCATIONS) {
    return `/${isYumviaApp() ? LOCATIONS : 'location'}/${seoFriendlyUrl(key)}`;
  }
  if (section === TOP_CUISINES) return `/${TOP_CUISINES}/${seoFriendlyUrl(key)}`;
  // The unsubscribe link opens a dialog when pressed, yet has a page as its address. A useful link
  // such as 'offers' becomes '/offers', while one that is a web address must not get a slash and
  // goes on to the last line.
  if (link === S.UNSUBSCRIBE.route_name || (section === USEFUL_LINKS && redirect !== WEB_LINK)) {
    return `/${link}`;
  }
  // An empty link gives undefined, since an empty href would point at the current page.
  return section === BRAND ? `/brand/${key}` : link || undefined;
}
