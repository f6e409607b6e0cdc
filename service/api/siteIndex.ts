/*
 * Derives the index lists from the takeaways themselves. storesOfSite narrows what the caller may
 * see to the country of the asked host, and the routes then group or filter that result. A town
 * therefore appears only while some takeaway there is visible.
 */
import * as v from 'valibot';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import type {
  CuisineRecord,
  LocationsAnswer,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { badRequest, json } from '../answers.ts';
import { cuisinesOf } from '../data/cuisines.ts';
import { siteOf } from '../data/sites.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import { slugOf } from '../data/stores.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';
import { visibleTo } from '../takeawaySearch.ts';

const CuisineBody = v.object({ cuisine: text });

/** The takeaways of the country whose site is asked. */
function storesOfSite(call: Call) {
  // A host without a known site falls back to York's country.
  const countryId = siteOf(call.env.host)?.country.country.id ?? TOWNS.york.countryId;
  return visibleTo(call).filter(({ town }) => TOWNS[town].countryId === countryId);
}

/** Some addresses write "and" for the sign that others leave out. */
const cuisineWord = (name: string) => slugOf(name).replaceAll('-and-', '-');

const townsOf = (stores: readonly StoreSeed[]) =>
  [...new Set(stores.map(({ town }) => TOWNS[town].name))].sort();

/** What a site's index pages list: its cuisines, its towns, and the towns of one cuisine. */
export function addSiteIndex(api: Api) {
  api.get('/viewCuisines.json', (call) =>
    json<ListAnswer<CuisineRecord>>({ data: cuisinesOf(storesOfSite(call)) }),
  );

  api.get('/location.json', (call) => {
    const city_list: Record<string, readonly string[]> = {};
    for (const town of townsOf(storesOfSite(call))) {
      const letter = town.charAt(0);
      // townsOf is sorted, so each letter's towns stay in order. Cork goes under C as the base64
      // of its UTF-8 bytes.
      city_list[letter] = [...(city_list[letter] ?? []), Buffer.from(town).toString('base64')];
    }
    return json<LocationsAnswer>({ response: { city_list } });
  });

  api.post('/yumvia/cuisine/filter', async (call) => {
    const { cuisine } = await bodyOf(call, CuisineBody);
    // Both sides go through cuisineWord, so fish-chips and fish-and-chips find the same takeaways.
    const serving = storesOfSite(call).filter(({ cuisines }) =>
      cuisines.some((name) => cuisineWord(name) === cuisineWord(cuisine)),
    );
    // A cuisine that exists but isn't served in this country gets the same 400 as an unknown one.
    if (serving.length === 0) throw badRequest('Invalid cuisine.');
    return json<ListAnswer<string>>({ outcome: 'success', data: townsOf(serving) });
  });
}
