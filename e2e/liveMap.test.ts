/*
 * Follows a running delivery on the tracking page's map: the back end moves the order on, the
 * page's clock is put forward, and the driver's marker has to turn. Then the wheel is turned over
 * the map, which has to scroll the page. The order must be under way before its page is opened, as
 * the test reads the marker's first heading there.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { makeRunningOrders } from '../service/orders/runningOrders.ts';
import { eventually } from './eventually.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('the driver turns and moves on with each poll, and the map leaves the wheel to the page', async () => {
  await using app = await openApp({
    flavour: 'franchise',
    platformWord: 'web',
    height: 600,
    signedIn: 'demo@yumvia.test',
    path: '/account',
    time: '2026-06-05T18:00:00Z',
  });
  const { page, service } = app;
  const { desk, orders } = service.backEnd;
  makeRunningOrders(service.backEnd);
  const order = orders.all().find(({ about }) => about?.includes('driver on the map'));
  assert.ok(order);
  desk.goOn(order.id);
  await page.getByRole('heading').first().waitFor();
  await page.goto(
    new URL(`/order-tracking/${order.cart.store.id * 5}/${order.id}`, page.url()).href,
  );

  const driver = page.locator('.map-vehicle');
  // Reads the rotation written on the marker's own child element, not a computed style, so it
  // compares as plain text such as "45deg".
  const heading = () => driver.locator('> div').evaluate(({ style }) => style.rotate);
  await page.getByRole('img', { name: 'Delivery address' }).waitFor();
  assert.equal(await heading(), '45deg');
  desk.speedUp(order.id, 1);
  // Not to the next poll itself: code that is still on its way would count as hanging.
  await page.clock.fastForward(20_000);
  await eventually(async () => assert.notEqual(await heading(), '45deg'));

  const map = page.getByRole('region', { name: 'Map' });
  // Without a box this gives NaN, which equals no real position, so the check below goes on
  // trying.
  const top = async () => (await map.boundingBox())?.y ?? Number.NaN;
  const before = await top();
  await page.mouse.move(200, before + 40);
  await page.mouse.wheel(0, 100);
  // A page that scrolls down by 100 carries the map up by as much: from 300 it comes to 200. Had
  // the map taken the wheel, it would have stayed where it was.
  await eventually(async () => assert.equal(await top(), before - 100));
  assert.deepEqual(app.complaints, []);
});
