/*
 * Turns the store's state into the columns of links that the footer draws. Sections for both kinds
 * of site are prepared on each render and the flavour picks one set. That set is narrowed in
 * steps: by the site's switches, then link by link for web addresses, and last by dropping
 * sections and columns left empty. Useful links are the one thing fetched from here, guarded by a
 * flag that all footers of the page load share.
 */
import { useEffect } from 'react';
import type { RootState } from '#/App/rootReducer';
import type { BrandRow } from '#/AppModules/BrandModule/BrandModels';
import { selectAllBrandsList } from '#/AppModules/BrandModule/BrandSelectors';
import { COOKIE_POLICY_ID } from '#/AppModules/PolicyModule/Utils/cookiePolicy';
import { isPolicyUpdated } from '#/AppModules/PolicyModule/Utils/policyTexts';
import { isLoyalPointsVisible } from '#/AppModules/ProfileModule/Utils/accountRules';
import { isTableReservationEnabled } from '#/AppModules/TableReservationModule/Utils/isTableReservationEnabled';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { hasPlacePages } from '#/K3VBaseModule/Navigation/hasPlacePages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { enableLocateUsPage } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { cookiesConsentEnabled } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectInitialConfigWeb,
  selectPolicyLookupResponse,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWebAddress } from '#/K3VBaseModule/Utils/isWebAddress';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { getFooterUsefulLinks } from '#/YumviaApp/HomeModule/YumviaHomeActions';
import type { FooterLink } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';
import { selectBrandsLandingPageEnabled } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { LOCATIONS, TOP_CUISINES } from '../Seo/getSeoContentForCuisineList';
import {
  BRAND,
  CUSTOMER_WEB_FOOTER,
  FOOTER_SECTIONS,
  type FooterSection,
  USEFUL_LINKS,
  USEFUL_LINKS_LABEL,
  WEB_LINK,
} from './footerSections';
import { isPoweredByOff } from './poweredBy';

/**
 * Needs both the switch for consent and a cookie policy that passes the check. Boolean keeps the
 * result a primitive, so a change in the policy data that doesn't alter the answer causes no new
 * render.
 */
const selectHasCookiesPolicy = (state: RootState) =>
  Boolean(
    cookiesConsentEnabled(state) &&
      isPolicyUpdated(selectPolicyLookupResponse(state)?.data, COOKIE_POLICY_ID),
  );

/**
 * Runs on the marketplace and franchise sites as well, where its result is thrown away, so it has
 * to cope with a missing takeaway.
 */
function useTakeawaySections(hasCookiesPolicy: boolean) {
  const profile = useAppSelector(selectUserResponse);
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const { loyalty_status, loyalty_status_message } = takeaway ?? {};
  return CUSTOMER_WEB_FOOTER({
    hasLoyaltyPoints: isLoyalPointsVisible(profile, loyalty_status, loyalty_status_message),
    hasTableBooking: isTableReservationEnabled(takeaway?.booking_page),
    hidesPoweredBy: isPoweredByOff(takeaway),
    hasCookiesPolicy,
    clientType: takeaway?.client_type,
    hasReviews: showCustomerReview(takeaway?.feedback),
  });
}

/**
 * The slug serves as the key because the press and the address under /brand/ both read it. No
 * redirect is needed: openLink tests for the brand section before it looks at one.
 */
const brandLink = ({ slug_name, name }: BrandRow): FooterLink => ({
  key: slug_name,
  text: name,
  view_id: `${name}_brand`,
});

/** Owners write paths with and without the first slash, and pages elsewhere without saying so. */
function usefulLink(given: FooterLink): FooterLink {
  // Takes off all leading slashes, so '/offers' and 'offers' both become 'offers' and addressOf
  // can put exactly one back. A missing link stays undefined.
  const link = given.link?.replace(/^\/+/, '');
  // A web address overrides the redirect given; for other links the spread adds nothing and the
  // given redirect, if there is one, stays in force.
  return { ...given, link, ...(isWebAddress(link) && { redirect: WEB_LINK }) };
}

/**
 * The label is chosen with || and not ??, so that an empty one also gives way to the default.
 */
const usefulLinksOf = (
  links: readonly FooterLink[],
  features: WebConfiguration['features'],
): FooterSection => ({
  key: USEFUL_LINKS,
  view_id: VIEW_ID.USEFUL_LINKS,
  title: String(features?.specialFooterLinksLabel || USEFUL_LINKS_LABEL),
  data: links.map(usefulLink),
});

/**
 * Lives outside the hook so that it outlasts the footer of a single page; as state of the
 * component it would start afresh with each mount.
 */
let hasAsked = false;

/** The useful links come from a file of the site's own; once in a page load is enough. */
function useUsefulLinks(isWanted: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // An unwanted call leaves the flag alone, so the links can still be asked for once the
    // configuration arrives and switches them on. The flag is set before the dispatch, so a second
    // run of the effect finds it set.
    if (!isWanted || hasAsked) return;
    hasAsked = true;
    dispatch(getFooterUsefulLinks());
  }, [isWanted, dispatch]);
  // Read whether or not the links are wanted, since a hook may not be skipped; the caller checks
  // the switch itself.
  return useAppSelector(({ yumviaHomeState }) => yumviaHomeState.footerUsefulLinks);
}

function useSiteSections(hasCookiesPolicy: boolean) {
  const site = useAppSelector(selectInitialConfigWeb);
  const countryId = useAppSelector(selectCountryId);
  const hasLocateUs = Boolean(useAppSelector(enableLocateUsPage));
  const brands = useAppSelector(selectAllBrandsList);
  const isBrandPageOn = useAppSelector(selectBrandsLandingPageEnabled);
  // Only the marketplace has pages of brands.
  const hasBrands = isYumviaApp() && isBrandPageOn && Boolean(brands?.length);
  // This hook runs on a takeaway's own site too, and without the first test it would ask for links
  // there that are not shown.
  const isSpecial = !isCustomerApp() && Boolean(site?.features?.isSpecialFooterLinks);
  const usefulLinks = useUsefulLinks(isSpecial);
  // Copied because FOOTER_SECTIONS hands out a readonly array, while the next steps replace one
  // entry and may add another.
  const sections = [...FOOTER_SECTIONS({ site, countryId, hasCookiesPolicy, hasLocateUs })];
  // Index 1 is the business column, whose list also holds the legal links, so both give way
  // together. Until the useful links have arrived, or when there are none, the usual column stays.
  if (isSpecial && usefulLinks.length > 0) sections[1] = usefulLinksOf(usefulLinks, site?.features);
  if (hasBrands)
    sections.push({
      key: BRAND,
      view_id: VIEW_ID.BRAND_SECTION,
      title: 'NATIONAL_BRANDS',
      data: (brands ?? []).map(brandLink),
    });
  return sections;
}

/** Two of the sections wait for the site's word, too; not every site has pages of cuisines. */
function showOrHideTheFooterSection(
  key: string,
  site: WebConfiguration | Missing,
  countryId: LooseNumber | Missing,
): boolean {
  if (key === TOP_CUISINES)
    return Boolean(site?.features?.footerCusines) && hasPlacePages(countryId);
  if (key === LOCATIONS) return Boolean(site?.features?.footerlocation);
  // Other sections have no switch; they disappear later only if no link is left in them.
  return true;
}

/** What a configuration names as a page of the web may be anything. */
const isSafe = ({ redirect, link }: FooterLink) => redirect !== WEB_LINK || isWebAddress(link);

/** The columns of links, each with the sections that stand in it. */
export function useFooterColumns() {
  const site = useAppSelector(selectInitialConfigWeb);
  const countryId = useAppSelector(selectCountryId);
  const hasCookiesPolicy = useAppSelector(selectHasCookiesPolicy);
  // Both hooks are called whatever the flavour, because React needs the same hooks in the same
  // order on each render. The choice between their results comes after.
  const ofTakeaway = useTakeawaySections(hasCookiesPolicy);
  const ofSite = useSiteSections(hasCookiesPolicy);
  // The switches are tested against the outer key, not against the sections inside a list. A
  // section without a list becomes a column of one. A column can outlive its first section: with
  // no business links, 'for_business' keeps its key and holds just the legal section.
  return (isCustomerApp() ? ofTakeaway : ofSite)
    .filter(({ key }) => showOrHideTheFooterSection(key, site, countryId))
    .map((section) => ({
      key: section.key,
      sections: (section.list ?? [section])
        .map((one) => ({ ...one, data: one.data.filter(isSafe) }))
        .filter(({ data }) => data.length > 0),
    }))
    .filter(({ sections }) => sections.length > 0);
}
