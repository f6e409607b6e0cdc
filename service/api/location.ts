import { json } from '../answers.ts';
import type { Api, Call } from '../backEnd.ts';
import { COUNTRIES, countryOf, findCountry } from '../data/countries.ts';
import { siteOf } from '../data/sites.ts';
import { findStore } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';

/** The country of the site or of the app's takeaway; of the chosen one after a manual change. */
function requestedCountry(call: Call) {
  const chosen = findCountry(call.req.header('locale'));
  if (chosen) return chosen;
  const store = findStore(call.req.header('store'));
  if (store) return countryOf(TOWNS[store.town].countryId);
  return siteOf(call.req.query('host'))?.country ?? countryOf(1);
}

export function addLocationEndpoints(api: Api) {
  api.get('/location/initial', (call) => json(requestedCountry(call)));

  api.get('/yumvia/country/list', () =>
    json({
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
