import { settings } from '#/platform/build/settings';

/** The product's web sites. */
export const COUNTRY_HOSTS = settings.countryHosts;
