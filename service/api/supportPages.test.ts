/*
 * Goes through the service's own request method, without a device, so the tests build tokens and
 * addresses by hand. They check who may see the help page and the tickets, and that a visitor's
 * text reaches the chat page as text, not as markup.
 */
import { DEMO_ID, SAVER_ID } from '../data/people.ts';
import { V2_STORE_ID } from '../data/storesAllNight.ts';
import { createService } from '../service.ts';

const ORDER = 880001;

it('the page of help for an order opens for its customer alone', async () => {
  const service = createService();
  const tokenFor = (id: number) => service.backEnd.sessions.openFor(id).access_token;
  const open = (customer: number, token: string, store = V2_STORE_ID) => {
    const query = new URLSearchParams({
      api_token: `customer-${customer}`,
      authorization: `Bearer ${token}`,
    });
    // The address has the takeaway's id times 5, as the page expects it.
    const page = `order-tracking/${store * 5}/${ORDER}/orderHelp?${query}`;
    return service.request(`http://localhost/yumvia.uk.test/${page}`);
  };

  const page = await open(DEMO_ID, tokenFor(DEMO_ID));
  expect([page.status, await page.text()]).toEqual([200, expect.stringContaining(String(ORDER))]);
  // From the top: a made-up token, one of a public session, one of another customer, a signed-in
  // customer whose order it isn't, and the right customer under the wrong takeaway. Only the last
  // two get past the sign-in check.
  const refused = [
    await open(DEMO_ID, 'made-up'),
    await open(DEMO_ID, service.backEnd.sessions.openPublic().access_token),
    await open(DEMO_ID, tokenFor(SAVER_ID)),
    await open(SAVER_ID, tokenFor(SAVER_ID)),
    await open(DEMO_ID, tokenFor(DEMO_ID), V2_STORE_ID + 1),
  ];
  expect(refused.map(({ status }) => status)).toEqual([401, 401, 401, 403, 404]);
});

it('the chat page shows a visitor of any script, and no markup of his', async () => {
  const record = { first_name: '小明', item_details: '<script>alert(1)</script>' };
  // Encoded from the UTF-8 bytes, then escaped for the address, as a plus sign from base64 would
  // be read as a space.
  const data = encodeURIComponent(Buffer.from(JSON.stringify(record)).toString('base64'));
  const address = `http://localhost/yumvia-uk.test/chat?data=${data}`;
  const page = await createService().request(address, { headers: { accept: 'text/html' } });
  const text = await page.text();
  expect(text).toContain('小明');
  expect(text).not.toContain('<script>alert');
});

it('the help desk takes tickets with a text, and shows them to their customer alone', async () => {
  const service = createService();
  const page = 'http://localhost/help.yumvia.test/portal/en/tickets';
  const send = async (customer: number, description: string) => {
    const ticket = { email: 'demo@yumvia.test', subject: 'Ticket from Robin', description };
    const body = JSON.stringify({ customer_token: `customer-${customer}`, ...ticket });
    return (await service.request(page, { method: 'POST', body })).status;
  };
  // Awaited one after another, so the tickets arrive in this order. The empty text fails for a
  // known customer, and customer 1 fails even with a text.
  expect([await send(DEMO_ID, 'Cold curry'), await send(DEMO_ID, ''), await send(1, 'x')]).toEqual([
    200, 422, 401,
  ]);
  const list = async (customer: number) =>
    (await service.request(`${page}?customer_token=customer-${customer}`)).text();
  expect(await list(DEMO_ID)).toContain('Cold curry');
  expect(await list(SAVER_ID)).not.toContain('Cold curry');
});
