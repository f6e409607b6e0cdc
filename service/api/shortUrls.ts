import { bodyOf, json, notFound, required } from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';

/** Short words that takeaways print on their leaflets, and the page behind each. */
const PAGES: Readonly<Record<string, string>> = {
  dinner: '/offers',
  menu: '/order-now',
  'campaign/welcome': '/offers',
};

export function addShortUrlEndpoints(api: Api, { people }: BackEnd) {
  const words = Object.keys(PAGES);

  api.post('/takeaway/shorturl', async (call) => {
    people.callerOf(call);
    const { shortUrl } = required(await bodyOf(call), 'shortUrl');
    const page = PAGES[shortUrl];
    if (!page) throw notFound('This short address does not exist.');
    const url = `https://${call.env.host}${page}`;
    return json({ outcome: 'success', url, short_url_id: words.indexOf(shortUrl) + 1 });
  });

  api.put('/takeaway/shorturl/stats/:id', (call) => {
    people.callerOf(call);
    if (!words[Number(call.req.param('id')) - 1]) {
      throw notFound('This short address does not exist.');
    }
    return json({ outcome: 'success' });
  });
}
