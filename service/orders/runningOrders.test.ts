/*
 * Checks that the sample orders under way appear once each, show the traits that their
 * descriptions promise and stay at their step. The samples are made twice, an hour apart, so a
 * first set left in place would show as doubled entries.
 */
import { runningOrders } from '../data/runningOrders.ts';
import { HOUR, startService } from '../testDevice.ts';
import { makeRunningOrders } from './runningOrders.ts';

it('the desk makes one sample of each kind, which stays as it is and gives way to a fresh one', async () => {
  const { call, service, signIn, wait } = startService();
  makeRunningOrders(service.backEnd);
  wait(HOUR);
  makeRunningOrders(service.backEnd);
  await signIn();
  const list = async () => {
    const { data } = (await call('GET', '/consumer/orders')).body;
    // Statuses are compared as text: "3.5" comes before "4" and stays in the list.
    return data.filter(({ status }: { status: string }) => status < '4');
  };
  const expected = runningOrders().map(({ step }) => step);
  // Both sides are sorted, so only the steps and how often each occurs count, not their order.
  expect((await list()).map(({ status }: { status: string }) => status).toSorted()).toEqual(
    expected.toSorted(),
  );

  const samples = service.backEnd.orders.all().filter(({ about }) => about);
  const named = async (about: string) => {
    const order = samples.find((one) => one.about?.includes(about));
    return (await call('GET', `/consumer/orders/${order?.id}`)).body.data;
  };
  // The time in the answer carries no offset, so a fixed one is added before it is compared with
  // the service's clock.
  const isLate = ({ delivery_time }: { delivery_time: string }) =>
    Date.parse(`${delivery_time.replace(' ', 'T')}+01:00`) < service.backEnd.now();
  expect([isLate(await named('Late')), isLate(await named('Accepted'))]).toEqual([true, false]);
  expect(await named('time zone')).toMatchObject({ currency: '$', time_zone: 'America/New_York' });
  expect(await named('another firm')).toMatchObject({ status: '3', driver: { name: 'Courier' } });
  expect((await named('without a time')).store).toMatchObject({
    set_preorder_to_select_date_only: 'ENABLED',
  });

  wait(0.5 * HOUR);
  expect(await list()).toHaveLength(expected.length);
});
