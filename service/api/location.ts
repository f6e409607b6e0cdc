import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { CountryList } from '#/YumviaApp/LandingPage/LandingModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { COUNTRIES, countryOf, findCountry } from '../data/countries.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { franchiseOf, siteOf } from '../data/sites.ts';
import { findStore } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';

/** The country of the site or of the app's takeaway; of the chosen one after a manual change. */
function requestedCountry(call: Call) {
  const chosen = findCountry(call.req.header('locale'));
  if (chosen) return chosen;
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
