import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { CountryList } from '#/YumviaApp/LandingPage/LandingModels';
import { badRequest, json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { COUNTRIES, countryOf, findCountry } from '../data/countries.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { franchiseOf, siteOf } from '../data/sites.ts';
import { findStore } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';

/**
 * The country that the app's user has chosen, which only the header `locale` tells: `franchise` names
 * one also before the app knows any. Else that of the site, of the takeaway, or where the device is.
 */
function requestedCountry(call: Call) {
  const locale = call.req.header('locale');
  const chosen = findCountry(locale);
  if (chosen) return chosen;
  if (locale) throw badRequest(`There is no country "${locale}".`);
  const store = findStore(call.req.header('store'));
  if (store) return countryOf(TOWNS[store.town].countryId);
  return siteOf(call.req.query('host'))?.country ?? countryOf(1);
}

/** A country's record has the marketplace's name and logos; the franchise gets its own. */
function withOwnBrand(country: CountryRecord, call: Call): CountryRecord {
  if (!franchiseOf(call.req.header('franchise'))) return country;
  const logo = pictureUrl('brand', 'munchara');
  const images = { logo_url: logo, website_logo_url: logo };
  const franchise = { ...country.config?.franchise, name: 'Munchara' };
  return { ...country, config: { ...country.config, franchise, images } };
}

export function addLocationEndpoints(api: Api, { settings }: BackEnd) {
  api.get('/location/initial', (call) =>
    json<CountryRecord>(withOwnBrand(settings.country(requestedCountry(call)), call)),
  );

  api.get('/yumvia/country/list', () =>
    json<CountryList>({
      outcome: 'success',
      data: COUNTRIES.map(({ country, config }) => ({
        id: country.id,
        name: country.name,
        flag: country.flag,
        short_name: country.short_name,
        iso: country.iso,
        host: config.host,
      })),
    }),
  );
}
