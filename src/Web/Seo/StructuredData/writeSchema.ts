/*
 * Holds what the schema builders share: the block ids, the step from fields to JSON text in the
 * head, the site's name and the rating. A builder that allows for a block from the service calls
 * writeOwnSchema first and stops if it returns true; otherwise it ends in writeSchema with the
 * same id.
 */
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { LOCAL_SCHEMA } from '#/K3VBaseModule/Constants/Constants';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isValidObject, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { addSchemaToHead } from '#/K3VBaseModule/Utils/WebSeo';

export type Site = WebConfiguration | null | undefined;

export const schemaOrgUrl = 'https://schema.org';

/** One block of each kind at most: a new one replaces that of the last page. */
export const schemaId = {
  FAQ: 'faq_schema',
  TAKEAWAY: 'takeaway_schema',
  REVIEW: 'review_schema',
  TOP_RESTAURANTS_SCHEMA: 'top_restaurants_schema',
  TOP_PRODUCTS_SCHEMA: 'top_products_schema',
  ORG_SCHEMA: 'org_schema',
  SEARCH_SCHEMA: 'search_schema',
  LOCAL_SCHEMA: 'local_schema',
  WEBSITE_SCHEMA: 'website_schema',
  TAKEAWAY_BREADCRUMBS: 'takeaway_breadcrumbs_schema',
} as const;

/**
 * Fields come last, so they can override the context or type. JSON.stringify leaves out properties
 * that are undefined, which lets builders pass optional values as they are.
 */
export const schemaText = (type: string, fields: object) =>
  JSON.stringify({ '@context': schemaOrgUrl, '@type': type, ...fields });

export const writeSchema = (id: string, type: string, fields: object) =>
  addSchemaToHead(schemaText(type, fields), id);

/** A block that the service wrote for this site goes before a built one. */
export function writeOwnSchema(site: Site, name: string, id: string): boolean {
  const schemas = site?.schema;
  // The service's block is written unchanged, without the default context or type. A missing or
  // falsy entry makes the function return false, and the caller then builds its own.
  const own = isValidObject(schemas) ? Reflect.get(schemas, name) : undefined;
  if (own) addSchemaToHead(JSON.stringify(own), id);
  return Boolean(own);
}

export function siteName(site: Site): string {
  if (isYumviaApp()) return LOCAL_SCHEMA.YUMVIA_SCHEMA;
  const name = site?.franchise?.name;
  // Without a franchise name the first label of the host serves, with a capital: acme becomes
  // Acme.
  return isValidString(name) ? name : String(makeFirstLetterUpperCase(getWebHost().split('.')[0]));
}

const textOr = (value: unknown, fallback: string) =>
  isValidString(value) && String(value) !== '0' ? String(value) : fallback;

const getAggregateRating = (rating: unknown, reviewCount: unknown) => ({
  aggregateRating: {
    '@type': 'AggregateRating',
    ratingValue: textOr(rating, '5'),
    reviewCount: textOr(reviewCount, '1'),
  },
});

/**
 * Compared as a number, so "0.0" counts as no rating just as "0" does.
 */
const isCounted = (value: unknown) => isValidString(value) && Number(value) !== 0;

/** Of a takeaway that nobody has rated yet, nothing is claimed. */
export const ratingOf = (rating: unknown, reviewCount: unknown) =>
  isCounted(rating) && isCounted(reviewCount) ? getAggregateRating(rating, reviewCount) : {};
