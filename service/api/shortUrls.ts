/*
 * Looks up the page behind a short word and accepts a statistics call for it. The lookup's
 * `short_url_id` is the id that the statistics endpoint takes.
 */
import * as v from 'valibot';
import type { ShortUrlAnswer } from '#/YumviaApp/LandingPage/LandingModels';
import { json, notFound, success } from '../answers.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';

/** Short words that takeaways print on their leaflets, and the page behind each. */
const PAGES: Readonly<Record<string, string>> = {
  dinner: '/offers',
  menu: '/order-now',
  'campaign/welcome': '/offers',
};

/**
 * The order of `PAGES` gives the ids, counted from 1: dinner is 1, menu 2, campaign/welcome 3.
 * Putting a word in between shifts the ids after it.
 */
const WORDS = Object.keys(PAGES);

const LookupBody = v.object({ shortUrl: text });

export function addShortUrlEndpoints(api: Api) {
  api.post('/takeaway/shorturl', async (call) => {
    const { shortUrl } = await bodyOf(call, LookupBody);
    if (!WORDS.includes(shortUrl)) throw notFound('This short address does not exist.');
    const url = `https://${call.env.host}${PAGES[shortUrl]}`;
    return json<ShortUrlAnswer>({
      outcome: 'success',
      url,
      short_url_id: WORDS.indexOf(shortUrl) + 1,
    });
  });

  api.put('/takeaway/shorturl/stats/:id', (call) => {
    // Id 3 reads index 2 and is found; 0, 4 or a text such as 'x' reads nothing and is not found.
    if (!WORDS[Number(call.req.param('id')) - 1]) {
      throw notFound('This short address does not exist.');
    }
    return success();
  });
}
