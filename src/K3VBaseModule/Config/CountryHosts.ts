import { settings } from '#/platform/build/settings';

const hostsOf = (host: string) => ({
  host,
  sit_host: `sit-${host}`,
  preprod_host: `preprod-${host}`,
});

/** The product's web sites. */
export const COUNTRY_HOSTS = settings('countryHosts', {
  UK: { ...hostsOf('yumvia.uk.test'), SIT_CX_HOST: 'sit-yumvia-franchise.uk.test' },
  IRE: hostsOf('yumvia.ie.test'),
  AUS: hostsOf('yumvia.au.test'),
  NZ: hostsOf('yumvia.nz.test'),
  US: hostsOf('yumvia.us.test'),
});
