/*
 * Provides a built-in list of countries for when the service has given none, and looks countries
 * up. The two lists are never mixed: as soon as the service's list has one row, the built-in table
 * is out of play, for getCountryById as well.
 */
import type { CountryList, ListedCountry } from '#/YumviaApp/LandingPage/LandingModels';
import { COUNTRY_HOSTS } from './CountryHosts';

/** A country of the built-in list, with the marketplace's ids there in each environment. */
export interface CountryRow extends ListedCountry {
  /**
   * The hosts reach a row through the spread of its COUNTRY_HOSTS entry, so that entry must carry
   * them.
   */
  readonly sit_host: string;
  readonly preprod_host: string;
  readonly SIT_CX_HOST?: string;
  /**
   * Text, although the row's id is a number. The environments may differ: for the United Kingdom
   * it is '2465' here, '2478' for SIT and '2485' for pre-production.
   */
  readonly franchise_id: string;
  readonly sit_franchise_id: string;
  readonly preprod_franchise_id: string;
  readonly yumvia_store_id: string;
  readonly sit_yumvia_store_id: string;
}

/**
 * Wrapped in data like a CountryList, so both sources have the same form.
 */
export const COUNTRY_DATA: { readonly data: readonly CountryRow[] } = {
  data: [
    {
      id: 1,
      name: 'United Kingdom',
      flag: 'gb',
      short_name: 'UK',
      iso: 'GB',
      ...COUNTRY_HOSTS.UK,
      franchise_id: '2465',
      sit_franchise_id: '2478',
      preprod_franchise_id: '2485',
      yumvia_store_id: '794891',
      sit_yumvia_store_id: '8050697',
    },
    {
      id: 2,
      name: 'Ireland',
      flag: 'ie',
      short_name: 'IRE',
      iso: 'IE',
      ...COUNTRY_HOSTS.IRE,
      franchise_id: '2462',
      sit_franchise_id: '2462',
      preprod_franchise_id: '2449',
      yumvia_store_id: '852293',
      sit_yumvia_store_id: '8050886',
    },
    {
      id: 3,
      name: 'Australia',
      flag: 'au',
      short_name: 'AUS',
      iso: 'AU',
      ...COUNTRY_HOSTS.AUS,
      franchise_id: '2459',
      sit_franchise_id: '2622',
      preprod_franchise_id: '2450',
      yumvia_store_id: '852235',
      sit_yumvia_store_id: '8052008',
    },
    {
      id: 4,
      name: 'New Zealand',
      flag: 'nz',
      short_name: 'NZ',
      iso: 'NZ',
      ...COUNTRY_HOSTS.NZ,
      franchise_id: '2460',
      sit_franchise_id: '2821',
      preprod_franchise_id: '2452',
      yumvia_store_id: '852289',
      sit_yumvia_store_id: '8059781',
    },
    {
      id: 7,
      name: 'United States',
      flag: 'us',
      short_name: 'USA',
      iso: 'US',
      ...COUNTRY_HOSTS.US,
      franchise_id: '2461',
      sit_franchise_id: '2473',
      preprod_franchise_id: '2666',
      yumvia_store_id: '852291',
      sit_yumvia_store_id: '8051220',
    },
  ],
};

/**
 * The bare empty array has no data property, so getCountryList treats it like null.
 */
type Listed = CountryList | readonly [] | null | undefined;

/** The service's countries, or the built-in ones. */
export function getCountryList(countryList: Listed): readonly ListedCountry[] {
  // The test for a value must come first, because the in operator throws on null and undefined.
  const rows = countryList && 'data' in countryList ? countryList.data : undefined;
  // A list of no rows counts as none: a length of 0 is as falsy as undefined.
  return rows?.length ? rows : COUNTRY_DATA.data;
}

/** The id must be the number: text doesn't match. */
export const getCountryById = (countryList: Listed, id: unknown): ListedCountry | undefined =>
  getCountryList(countryList).find((row) => row.id === id);
