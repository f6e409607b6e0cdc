import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';

test.each([
  ['a collection', { sending: 'collection', status: '2' }, '09:25'],
  ['a collection that is ready early', { sending: 'collection', status: '3' }, 'Ready'],
  ['a table’s order that is ready early', { sending: 'restaurant', status: '3' }, 'Ready'],
  ['a delivery on its way', { sending: 'to', status: '3' }, '09:25'],
])('of %s the order’s bar says how it is', async (_, order, said) => {
  const app = await startApp();
  const { now } = await import('#/K3VBaseModule/Utils/TimeValue');
  const { HeaderTimer } = await import('./HeaderTimer');
  const time_zone = 'Europe/London';
  const delivery_time = now(time_zone).add(565, 'seconds').format('YYYY-MM-DD HH:mm:ss');
  const page = await drawInApp(app, <HeaderTimer order={{ ...order, time_zone, delivery_time }} />);
  expect(textsOf(page.toJSON())).toEqual([said]);
});
