/*
 * Checks which hosts are given a help address with credentials, first in the phone app and then on
 * the site. The phone takes its host from the country; the site has none until its configuration
 * names one.
 */
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';

/**
 * `&`, `=`, `/`, `+` and the space would change the meaning of a query, so the expected address
 * shows them encoded.
 */
const TOKEN = 'a&b=c';
const BEARER = 'Bearer x/y+z';

it('gives the user’s credentials to no host but the country’s, or the one that the site names', async () => {
  inTheUK(await startApp());
  const phone = await import('./orderHelpAddress');
  const ask = (host: string | undefined) =>
    phone.getOrderTrackingURL(host, 12, 880001, TOKEN, BEARER);
  const { getStore } = await import('#/K3VBaseModule/Store/getStore');
  const own = phone.selectOrderHelpHost(getStore().getState());
  expect(ask(own)).toBe(
    `https://${own}/order-tracking/60/880001/orderHelp?api_token=a%26b%3Dc&authorization=Bearer%20x%2Fy%2Bz`,
  );
  // Three of these contain the right host, at the front, in the path or after an `@`: it must
  // match whole, not in part.
  const others = ['help.example', `${own}.help.example`, `help.example/${own}`, `a@${own}`, ''];
  // Five hosts and one undefined make the six nulls.
  expect([...others, undefined].map(ask)).toEqual(Array(6).fill(null));
  expect(phone.getOrderTrackingURL(own, null, 880001, TOKEN, BEARER)).toBeNull();

  const site = inTheUK(await startApp({ kind: 'site' }));
  const web = await import('./orderHelpAddress');
  const onSite = () => web.getOrderTrackingURL('help.site.test', 12, 880001, TOKEN, BEARER);
  expect(onSite()).toBeNull();
  site.store.dispatch(setInitialWebConfig({ pages: { cxHostURL: 'help.site.test' } }));
  expect(onSite()).toMatch(/^https:\/\/help\.site\.test\/order-tracking\/60\//);
});
