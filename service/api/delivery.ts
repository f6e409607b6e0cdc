/*
 * Answers whether a takeaway delivers to a given address and what that costs. Both routes share
 * `lookUp`, which finds the takeaway, then the place, then the delivery area, and returns an empty
 * `data` when either of the last two is missing. The routes differ in what they make of that: the
 * first still reports success, the second refuses with a reason.
 */
import * as v from 'valibot';
import type {
  AskDeliveryAnswer,
  DeliveryLookupAnswer,
  DeliveryRecord,
} from '#/AppModules/AddressModule/AddressModels';
import { badRequest, json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { type DeliveryArea, deliveryArea } from '../data/deliveryAreas.ts';
import { whereIs } from '../destination.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, optionalText, position, text } from '../input.ts';
import { requestedStore, storeOfHost } from '../requestedStore.ts';

const LookupBody = v.object({
  host: optionalText,
  house_number: optionalText,
  address_line1: optionalText,
  address_line2: optionalText,
  postcode: text,
  ...position,
});

/**
 * Amounts become text with two decimals, so a charge of 1.5 is sent as "1.50". Without a
 * `freeAbove` the field stays undefined, which differs from "0.00", a limit of zero.
 */
const deliveryRecord = (area: DeliveryArea): DeliveryRecord => ({
  charge: area.charge.toFixed(2),
  minimum_order: area.minimumOrder.toFixed(2),
  free_delivery_above: area.freeAbove?.toFixed(2),
  delivery_time: area.minutes,
  is_tpi_driver: area.hasOutsideDriver ? '1' : '0',
});

/** Whether a takeaway delivers to an address, and on what terms. */
export function addDeliveryEndpoints(api: Api, { settings }: BackEnd) {
  async function lookUp(call: Call) {
    const address = await bodyOf(call, LookupBody);
    // A takeaway found by the host in the body wins over the one that the request itself names.
    const takeaway = settings.takeaway(storeOfHost(address.host) ?? requestedStore(call));
    const to = whereIs(address);
    const area = to && deliveryArea(takeaway, to);
    return { takeaway, isKnown: to !== undefined, data: area ? [deliveryRecord(area)] : [] };
  }

  api.post('/consumer/lookup/delivery_charge', async (call) => {
    const { data } = await lookUp(call);
    return json<DeliveryLookupAnswer>({ outcome: 'success', data });
  });

  api.post('/consumer/lookup/delivery/ask', async (call) => {
    const { takeaway, isKnown, data } = await lookUp(call);
    if (data.length > 0) return json<AskDeliveryAnswer>({ outcome: 'success', data });
    // `isKnown` separates the two reasons for an empty `data`: a place that was found but lies in
    // no delivery area, and a postcode that led to no place.
    const message = isKnown
      ? `Sorry, ${takeaway.name} does not deliver to this postcode.`
      : 'We could not find this postcode.';
    throw badRequest(message);
  });
}
