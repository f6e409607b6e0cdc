import { after, test } from 'node:test';
import { describeApp, type AppName } from '../service/site/apps.ts';
import { closeBrowser, openApp } from './openApp.ts';
after(closeBrowser);
const L: [AppName, string][] = [['market-phone','/paybylink/900001?storeId=817431'],['market-phone','/wallet'],['market-phone','/cookies'],['market-phone','/orderHistory'],['market-phone','/list/YO17HH'],['market-phone','/offers/york'],['market-phone','/basket'],['market-phone','/top10/pizza'],['market-phone','/york/cookies/info'],['customer-phone','/book-table'],['customer-phone','/order-tracking/900001'],['customer-phone','/reviews'],['customer-phone','/cookies'],['market-site','/wallet'],['market-site','/list/york'],['market-site','/nothing-here'],['market-site','/dinner'],['franchise-phone','/grocery/york'],['market-phone','/payment?url=https://evil.test'],['market-site','/cuisine/indian/york'],['customer-site','/order-now/offers'],['customer-site','/'],['market-phone','/sign_up']];
for (const [name, path] of L) test(name + path, async () => {
  await using app = await openApp({ ...describeApp(name), path });
  await app.page.waitForTimeout(3800);
  const h = await app.page.getByRole('heading').filter({ visible: true }).allInnerTexts();
  console.log('##', name, path, '=>', new URL(app.page.url()).pathname + new URL(app.page.url()).search, '|', h.join(' / '), '|', app.complaints.map((x) => x.slice(0, 90)).join(' ;; '));
});
