/*
 * Keeps the structured data in a web page's head in step with the page being shown. The saga takes
 * one snapshot of site, store and menu items from the state, works out which route counts as being
 * in front, and passes both on to plain functions that each look after their own blocks. Such a
 * function writes a block where the route and the data allow it, and mostly removes it by its id
 * where they don't, so that the page before isn't still described. The takeaways of the last list
 * are kept in a module variable between runs.
 */
import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import type { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp, isTarnbyApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString, isValidElement, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { untilIdle } from '#/K3VBaseModule/Utils/untilIdle';
import { removeSchemaFromHead, soft404Routes } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import { faqSchema, orderFAQSchema } from '#/Web/Seo/StructuredData/faqSchemas';
import {
  constructWebsiteSchema,
  customerOrgSchema,
  franchiseOrgSchema,
  searchSchema,
} from '#/Web/Seo/StructuredData/siteSchemas';
import {
  constructTakeAwayBreadCrumbSchema,
  constructTakeAwaySchema,
  topProductsSchema,
  topRestaurantsSchema,
} from '#/Web/Seo/StructuredData/takeawaySchemas';
import { schemaId } from '#/Web/Seo/StructuredData/writeSchema';

interface Currency {
  readonly symbol?: string;
  readonly iso?: string;
}

const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const MENU_ROUTES: readonly string[] = [
  MENU,
  SCREEN_OPTIONS.NEW_MENU_SUBCAT_ITEMS_SCREEN.route_name,
];
const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const LIST_ROUTES: readonly string[] = [LIST, SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name];
const OTHER_LISTS: readonly string[] = [
  SCREEN_OPTIONS.HOME.route_name,
  SCREEN_OPTIONS.REGION_BASED_TA.route_name,
];

const selectPage = (state: RootState) => ({
  site: getInitialConfigWeb(state),
  store: selectStoreConfigResponse(state),
  items: state.menuState.menuItemsObject,
});
type Page = ReturnType<typeof selectPage>;

/**
 * The site's currency goes first and the store's fills the gaps, field by field: a site with the
 * symbol '£' but no iso, and a store whose table entry has the iso 'GBP', give '£' and 'GBP'. A
 * customer app takes the store's alone. What neither has becomes an empty string, so callers
 * needn't check for undefined.
 */
function currencyOf({ site, store }: Page): Required<Currency> {
  const table: Readonly<Record<string, Currency | undefined>> = K3VConfig.currency;
  const ofStore = isValidElement(store?.currency) ? table[store.currency] : undefined;
  const ofSite = isCustomerApp() ? undefined : site.currency;
  return {
    symbol: ofSite?.symbol ?? ofStore?.symbol ?? '',
    iso: ofSite?.iso ?? ofStore?.iso ?? '',
  };
}

function describeTakeaway(page: Page, route: string) {
  const { site, store, items } = page;
  const { symbol, iso } = currencyOf(page);
  if (store && MENU_ROUTES.includes(route)) topProductsSchema(items, iso, store);
  else removeSchemaFromHead(schemaId.TOP_PRODUCTS_SCHEMA);

  if (store && soft404Routes(route)) {
    // The menu items go along on the menu route itself; on any other route that gets here the
    // takeaway is described with null in their place.
    constructTakeAwaySchema(store, symbol, route === MENU ? items : null);
    if (!isCustomerApp()) constructTakeAwayBreadCrumbSchema(store, site, route);
  } else {
    removeSchemaFromHead(schemaId.TAKEAWAY);
    removeSchemaFromHead(schemaId.TAKEAWAY_BREADCRUMBS);
  }
}

function describeQuestions({ site, store }: Page, route: string) {
  const isProductSite = isYumviaApp() || isTarnbyApp();
  // One block serves both kinds of questions, so the branches exclude each other: the product
  // sites' home screen comes first, then the menu of a loaded store, and any other case removes
  // the block.
  if (isProductSite && route === SCREEN_OPTIONS.HOME_SCREEN.route_name) faqSchema(site);
  else if (store && route === MENU) orderFAQSchema(site, store);
  else removeSchemaFromHead(schemaId.FAQ);
}

/** Of a list that is shown again, nobody tells its takeaways anew. */
let lastList: { readonly path: string; readonly stores: unknown } | undefined;

function describeList(page: Page, route: string, stores: unknown) {
  if (!LIST_ROUTES.includes(route)) {
    removeSchemaFromHead(schemaId.TOP_RESTAURANTS_SCHEMA);
    return;
  }
  const path = browserPage.path();
  // A run that brings stores replaces the remembered list; one without them may use it again, but
  // only on the same path. Stores that came at /a are described again by a later run at /a, while
  // a run at /b without stores writes nothing.
  if (stores) lastList = { path, stores };
  if (lastList?.path !== path) return;
  const list = safeArray(lastList.stores) as readonly StoreConfiguration[];
  topRestaurantsSchema(list, currencyOf(page).symbol, page.site.country?.iso);
}

function describePage(page: Page, route: string, stores: unknown) {
  const { site, store } = page;
  const name = isCustomerApp() ? store?.name : site.franchise?.name;
  if (isNonEmptyString(name)) constructWebsiteSchema(name);
  describeTakeaway(page, route);
  // A customer app stops here, so the search, franchise, question and list blocks are neither
  // written nor removed for it.
  if (isCustomerApp()) {
    if (store) customerOrgSchema(store);
    return;
  }
  searchSchema(site);
  if (!soft404Routes(route)) franchiseOrgSchema(site);
  describeQuestions(page, route);
  describeList(page, route, stores);
}

/**
 * What the page in front is described as. A menu also loads behind other pages, and the route that
 * holds the tabs doesn't say which of them is shown.
 */
function routeInFront(told: string, site: Page['site']): string {
  // The navigation's own answer wins over the route in the action, which may name a page that only
  // loads behind this one; the action's route is used when the navigation has none.
  const front = getCurrentPageFromNavigation() || told;
  if (OTHER_LISTS.includes(front)) return LIST;
  // The custom screen counts as the menu unless the site lands on a home page. This way a site
  // that opens on its menu gets the menu's blocks too.
  const isMenu = front === SCREEN_OPTIONS.CUSTOMER_CUSTOM_SCREEN.route_name && !isLandingHome(site);
  return isMenu ? MENU : front;
}

/** Describes the page shown to search engines. A big menu takes long, so the page itself comes first. */
export function* handleSchema({ route, dataList }: ReturnType<typeof getSchemaAction>) {
  yield* call(untilIdle);
  // Selected after the wait, not before it, so that the blocks describe the state and route of the
  // moment of writing.
  const page = yield* select(selectPage);
  yield* call(describePage, page, routeInFront(route, page.site), dataList);
}
