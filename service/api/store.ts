import { json } from '../answers.ts';
import type { Api, BackEnd, Call } from '../backEnd.ts';
import { pictureUrl } from '../data/pictureUrls.ts';
import { siteOf } from '../data/sites.ts';
import { slugOf, storeRecord } from '../data/stores.ts';
import { requestedStore } from '../requestedStore.ts';

/** One takeaway: its configuration, and what its information page shows. */
export function addStoreEndpoints(api: Api, { now, people }: BackEnd) {
  const known = (call: Call) => {
    people.callerOf(call);
    return requestedStore(call);
  };

  api.get('/consumer/store', (call) => {
    const record = storeRecord(known(call), now());
    // A site only takes a configuration that names its own host, test sites too.
    const host = call.req.query('host');
    return json(siteOf(host)?.storeId === record.id ? { ...record, host } : record);
  });

  api.get('/consumer/gallery', (call) => {
    const { name, cuisines } = known(call);
    const pictures = [
      pictureUrl('banner', slugOf(name)),
      ...cuisines.map((cuisine) => pictureUrl('food', slugOf(cuisine))),
    ];
    return json({ outcome: 'success', data: pictures.map((image, id) => ({ id: id + 1, image })) });
  });

  api.get('/consumer/takeaway/rating', (call) => {
    const { hygiene } = known(call);
    if (hygiene === undefined) return json({ status: 'NOT_AVAILABLE' });
    return json({
      rating_value: String(hygiene),
      rating_date: '2026-03-12',
      scheme_type: 'FHRS',
      status: 'AVAILABLE',
    });
  });

  api.get('/consumer/wallet/provider', (call) => {
    known(call);
    return json({ outcome: 'success', data: { dw_gateway: 'checkout' } });
  });

  api.get('/consumer/offer/banner', (call) => {
    const { discount, offers = [] } = known(call);
    const texts = offers.map(
      ({ percent, from }) => `${percent}% off when you spend ${from} or more`,
    );
    const all = discount ? [`${discount}% off every order`, ...texts] : texts;
    return json({ outcome: 'success', data: all.map((text) => `<p>${text}</p>`) });
  });
}
