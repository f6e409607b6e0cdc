import { NavigationRouteContext, useLinkBuilder } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { getCategoryMetaTags } from '#/AppModules/MenuModule/MenuSelectors';
import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  selectStoreConfigResponse,
  selectStoreType,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidRouteString, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getCategoryNameFromUrl } from '#/K3VBaseModule/Utils/WebSeo';
import { browserPage } from '#/platform/page/browserPage';
import type { HeadTag } from '#/platform/page/pageHead/types';
import { tidy, withPlace } from '../documentTitle';
import { getMetaTagsWithDetails } from '../getMetaTagsWithDetails';
import { getSeoJson, isBelowMenu } from '../getSeoJson';
import type { MetaTagsWebProps } from '../MetaTagsWeb';
import { replaceHyphenWithSpace } from '../replaceSeoTags';
import { getAppLinks, getCurrentUrl, getMetaTags, overRideRouteName } from './headRecords';
import { describePage, type PageDescription } from './pageInFront';

const MENU = SCREEN_OPTIONS.MENU_SCREEN.route_name;
const CATEGORY = SCREEN_OPTIONS.NEW_MENU_ITEM_SCREEN.route_name;

const wordsOf = (slug: string | null | undefined) =>
  isValidRouteString(slug) ? replaceHyphenWithSpace(slug) : '';

function usePageData() {
  return {
    site: useAppSelector(selectInitialConfigWeb),
    takeaway: useAppSelector(selectStoreConfigResponse),
    categories: useAppSelector(getCategoryMetaTags),
    appName: useAppSelector(({ appState }) => appState.appName),
    storeType: useAppSelector(selectStoreType),
  };
}
type PageData = ReturnType<typeof usePageData>;

/** The texts of a page, filled in; a place that isn't known leaves no gap. */
function textsOf(props: MetaTagsWebProps, page: MetaTagsWebProps['page'], data: PageData) {
  const { site, takeaway, categories, appName, storeType } = data;
  const { postcode, takeAwayName, itemName, brandName } = props;
  const path = browserPage.path();
  const entry = getSeoJson(site, takeaway, page, categories, path, isValidString(itemName));
  if (!entry) return undefined;
  const location = wordsOf(props.location);
  const town = wordsOf(props.takeAwayTown) || location;
  const cuisine = wordsOf(props.cuisineName);
  const template = (text = '') =>
    withPlace(text, Boolean(location || town), isValidRouteString(postcode));
  return getMetaTagsWithDetails(
    {
      title: template(entry.title),
      description: template(entry.description),
      keywords: template(entry.keywords),
    },
    location || town,
    postcode,
    takeAwayName,
    town,
    cuisine,
    wordsOf(props.cuisineLocation),
    undefined,
    appName,
    wordsOf(getCategoryNameFromUrl()),
    undefined,
    cuisine,
    itemName,
    storeType,
    brandName,
  );
}

/** Also without a text: a category that opens inside the page puts its own there. */
const textTags = ({ title, description, keywords }: Required<SeoEntry>): readonly HeadTag[] => [
  { name: 'description', content: description },
  { name: 'keywords', content: keywords },
  { property: 'og:title', content: title },
  { property: 'og:description', content: description },
  { property: 'og:keywords', content: keywords },
];

function describe(props: MetaTagsWebProps, data: PageData, canonical: string): PageDescription {
  // A wide menu shows its categories itself, each at an address of its own.
  const isCategory = isCustomerApp() && props.page === MENU && isBelowMenu(browserPage.path());
  const texts = textsOf(props, isCategory ? CATEGORY : props.page, data);
  const title = tidy(texts?.title ?? '');
  const { iosAppUrl, playStoreAppUrl } = getAppLinks(data.takeaway, data.site, isCustomerApp());
  const robots = [
    props.isNotFound && 'noindex',
    (props.isEnableNoArchive || isCategory) && 'noarchive',
  ].filter(Boolean);
  const tags: HeadTag[] = [
    ...(texts ? textTags({ ...texts, title }) : []),
    { rel: 'canonical', href: canonical },
    ...getMetaTags(data.appName, iosAppUrl, playStoreAppUrl),
    ...(robots.length > 0 ? [{ name: 'robots', content: robots.join(', ') }] : []),
  ];
  return { title, tags };
}

/** Tells search engines and shared links of the page that it stands on, while that is in front. */
export function PageTags(props: MetaTagsWebProps) {
  const route = useContext(NavigationRouteContext);
  const { buildHref } = useLinkBuilder();
  const { site, takeaway, categories, appName, storeType } = usePageData();
  const { key, name = '' } = route ?? {};
  const target = overRideRouteName(name, props.overrideCanonicalRouteName);
  const elsewhere = target === name ? undefined : buildHref(target, undefined);

  useEffect(() => {
    if (!key) return undefined;
    const data = { site, takeaway, categories, appName, storeType };
    return describePage(key, () =>
      describe(props, data, getCurrentUrl(elsewhere ?? browserPage.path())),
    );
  }, [key, elsewhere, props, site, takeaway, categories, appName, storeType]);
  return null;
}
