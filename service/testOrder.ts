/*
 * Takes a signed-in customer from an empty cart to a paid order, then returns ways to watch it:
 * its status, its receipt and the pushes sent to the phone. The steps build on each other: the
 * phone and the desk are set before payment, and the cart's id serves as the order's id
 * afterwards.
 */
import { DEMO_ID } from './data/people.ts';
import { V3_STORE_ID } from './data/storesAllNight.ts';
import { startCart } from './testCart.ts';

const HOME = {
  houseno: '14',
  address1: 'Southlands Road',
  postcode: 'YO23 1NP',
  meta_address: {
    building_type: 'Apartment',
    building_meta: { suit_floor_door_no: 'Flat 7', extra_meta: { is_manual_address: false } },
  },
};

interface TestOrder {
  readonly by?: 'delivery' | 'collection';
  readonly paysCash?: boolean;
  readonly slot?: string;
  readonly isHeld?: boolean;
}

/** An order that the demo customer has just paid, and his phone, which hears of it. */
export async function startOrder({
  by = 'delivery',
  isHeld = false,
  paysCash,
  slot,
}: TestOrder = {}) {
  const device = await startCart(V3_STORE_ID, { isSignedIn: true, by });
  const { add, call, cart, cartId, service, update } = device;
  const { backEnd } = service;
  backEnd.devices.register('phone', { host: '', app_name: '', customer_id: String(DEMO_ID) });
  // Must come before the payment, so that the desk already knows whether to hold this order when
  // it arrives.
  service.local.desk.holdNew(isHeld);
  await add('Chicken Burger', { quantity: '2', addons: addOns(device) });
  await add('Fries');
  // For a collection the spread of false adds nothing, so no address is sent. Without a slot, JSON
  // leaves pre_order_time out.
  await update({ ...(by === 'delivery' && { sending: 'to', ...HOME }), pre_order_time: slot });
  const payment = paysCash
    ? await call('PUT', `${cart}/confirm`, { payment: 'CASH' })
    : await call('POST', `/consumer/optomany/order/${cartId}/payment`, {
        customer_payment_id: 7001,
        cvv: '123',
      });
  // Stops here with the service's answer, rather than letting a test fail later on an order that
  // was never paid.
  if (payment.status !== 200) throw new Error(JSON.stringify(payment.body));
  const details = async () => {
    // Hours may have passed since he signed in.
    device.carry(backEnd.sessions.openFor(DEMO_ID).access_token);
    return (await call('GET', `/consumer/orders/${cartId}`)).body.data;
  };
  return {
    ...device,
    backEnd,
    desk: service.local.desk,
    details,
    status: async () => (await details()).status,
    receipt: async () => (await call('GET', `/consumer/orders/${cartId}/receipt`)).body.data,
    // Pushes meant for every device are included, beside those for this phone.
    pushes: () => backEnd.pushes.since(0, 'phone').map(({ data }) => data),
  };
}

/** A burger asks whether it is to be a meal. */
const addOns = ({ menu }: Awaited<ReturnType<typeof startCart>>) => {
  const addOn = [...menu().addOns.values()].find(({ name }) => name === 'On its own');
  return [{ id: addOn?.id, cat_id: addOn?.groupId, quantity: 1, modifier: 'NONE' }];
};
