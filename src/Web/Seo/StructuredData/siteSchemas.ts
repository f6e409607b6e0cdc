/*
 * Writes the blocks that describe the site as a whole: its name, the organisation behind it and
 * its search. The organisation comes in two forms, one built from the site's configuration and one
 * from a single store, and both use the same block id, so only one can stand on a page. The
 * site-based organisation and the search give way to a block supplied by the service.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { generateSameAs, siteAddress } from '#/K3VBaseModule/Utils/WebSeo';
import { postalAddress } from './postalAddress';
import { type Site, schemaId, siteName, writeOwnSchema, writeSchema } from './writeSchema';

export const constructWebsiteSchema = (name: string) =>
  writeSchema(schemaId.WEBSITE_SCHEMA, 'WebSite', { name, url: siteAddress() });

/** The company behind a franchise's or the product's own site. */
export function franchiseOrgSchema(site: Site) {
  if (writeOwnSchema(site, 'organisationSchema', schemaId.ORG_SCHEMA)) return;
  writeSchema(schemaId.ORG_SCHEMA, 'Corporation', {
    name: siteName(site),
    url: `${siteAddress()}/`,
    logo: site?.images?.websiteLogoUrl ?? '',
    contactPoint: {
      '@type': 'ContactPoint',
      telephone: site?.country?.customerCareNumber,
      contactType: 'customer service',
      areaServed: site?.country?.iso,
    },
    sameAs: generateSameAs(site),
  });
}

export const customerOrgSchema = (store: StoreConfiguration) =>
  writeSchema(schemaId.ORG_SCHEMA, 'Organization', {
    name: store.name,
    description: store.seo_details?.ordernow?.description ?? '',
    url: `${siteAddress()}/`,
    logo: store.website_logo_url,
    address: postalAddress(store, `${store.number ?? ''} ${store.street ?? ''}`, store.town),
    contactPoint: { '@type': 'ContactPoint', telephone: store.phone },
  });

export function searchSchema(site: Site) {
  if (writeOwnSchema(site, 'searchSchema', schemaId.SEARCH_SCHEMA)) return;
  // The braces have no dollar sign before them, so they stay in the text as a placeholder. Its
  // name must equal the one in query-input below, or the two no longer belong together.
  const urlTemplate = `${siteAddress()}?q={search_term_string}`;
  writeSchema(schemaId.SEARCH_SCHEMA, 'WebSite', {
    url: siteAddress(),
    potentialAction: {
      '@type': 'SearchAction',
      target: { '@type': 'EntryPoint', urlTemplate },
      'query-input': 'required name=search_term_string',
    },
  });
}
