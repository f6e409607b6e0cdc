/*
 * Opens addresses the way a link from outside does and checks which heading and which address the
 * app ends up with, for several apps and sites. A last test starts the app while the request for
 * its country fails, and checks that choosing one by hand gets it going.
 */
import { after, test } from 'node:test';
import { type AppName, describeApp } from '../service/site/apps.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const LINKS: readonly (readonly [app: AppName, path: string, heading: string, address: string])[] =
  [
    ['market-phone', '/york/cookies/info', 'About us', '/york/cookies/info'],
    ['market-phone', '/list/YO17HH', 'Tavola', '/location/'],
    ['market-phone', '/wallet', 'Sign in to continue', ''],
    ['market-phone', '/paybylink/900001?storeId=817431', 'Payment', '/paybylink/900001'],
    ['customer-phone', '/order-tracking/900001', 'Track your order', '/order-tracking/900001'],
    ['market-site', '/dinner', 'Find takeaways near you', '/offers'],
    ['market-site', '/nothing-here', 'Page not found', '/404'],
  ];

for (const [name, path, heading, address] of LINKS) {
  test(`${name} opens ${path}`, async () => {
    await using app = await openApp({ ...describeApp(name), path, time: '2026-03-04T18:00' });
    await app.page.getByRole('heading', { name: heading, exact: true }).first().waitFor();
    // Only the beginning of the path counts: "/location/" accepts whatever town and postcode
    // follow, and the query of the payment link isn't compared.
    await app.page.waitForURL((url) => url.pathname.startsWith(address));
  });
}

test('a first start that finds no country asks for it and goes on', async () => {
  const path = 'location/initial';
  await using app = await openApp({ faults: [{ mode: 'away', path }] });
  const question = app.page.getByRole('heading', { name: 'Choose your country' });
  const ireland = app.page.getByRole('radio', { name: 'Ireland' });
  await question.waitFor();
  await ireland.click();
  await app.page.getByText('We can’t connect right now').first().waitFor();
  // The same path as in the fault at the start, so this replaces it. The first press has failed by
  // then, and the question is still there to be answered by a second one.
  app.service.local.setFault({ mode: 'normal', path });
  await ireland.click();
  await question.waitFor({ state: 'detached' });
  await app.page.getByRole('heading').first().waitFor();
});
