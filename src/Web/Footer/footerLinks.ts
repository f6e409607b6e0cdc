/*
 * Names the outside addresses that the footer's links open. Some come straight from the shared
 * table, while the business pages are built on a configured host and so change with it.
 */
import { WEB_HOST } from '#/K3VBaseModule/Config/Environments';
import { OUTSIDE_LINKS } from '#/K3VBaseModule/Constants/AppConstants';

export const CONTACT_US_URL = OUTSIDE_LINKS.helpCentre;
export const BRAND_URL = OUTSIDE_LINKS.brand;
export const BLOG_URL = OUTSIDE_LINKS.blog;
export const YUMVIA_CARERS_URL = OUTSIDE_LINKS.careers;
export const YUMVIA_RESELLER_URL = OUTSIDE_LINKS.resellers;

export const YUMVIA_FOR_BUSINESS = `https://${WEB_HOST.FOR_BUSINESS}`;
/** Where a restaurant signs up as a partner. */
export const YUMVIA_BECAME_A_PARTNER = `${YUMVIA_FOR_BUSINESS}/partner-with-yumvia/`;
