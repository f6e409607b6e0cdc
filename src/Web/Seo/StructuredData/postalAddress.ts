/*
 * Shapes a store's address as a schema.org PostalAddress, with empty text for missing parts; the
 * caller picks street and locality.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';

export const postalAddress = (
  store: StoreConfiguration,
  streetAddress: string,
  addressLocality?: string,
) => ({
  '@type': 'PostalAddress',
  streetAddress,
  addressLocality: addressLocality ?? '',
  addressRegion: store.city ?? '',
  postalCode: store.postcode ?? '',
  addressCountry: store.country?.[0]?.iso ?? '',
});
