/*
 * Registers the calls that list, add, change and delete a customer's addresses. Each handler first
 * asks `people` who is signed in and then passes that customer on to `addresses`, so an id is
 * looked up for him and not on its own.
 */
import * as v from 'valibot';
import type { AddressSaveAnswer, SavedAddresses } from '#/AppModules/AddressModule/AddressModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';

/** The other fields differ by country and building type, and are kept as they come. */
const NewAddress = v.looseObject({
  house_number: text,
  address_line1: text,
  address_line2: text,
  postcode: text,
  is_primary: v.optional(v.picklist(['YES', 'NO'])),
});
/**
 * A field may be left out here, but one that is sent still has to pass its own rule, so a blank
 * postcode is refused.
 */
const AddressChange = v.partial(NewAddress);

export function addAddressEndpoints(api: Api, { addresses, people }: BackEnd) {
  api.get('/consumer/v2/address', (call) =>
    json<SavedAddresses>({ outcome: 'success', data: addresses.of(people.signedIn(call)) }),
  );

  api.post('/consumer/v2/address', async (call) => {
    const customer = people.signedIn(call);
    // The id comes from the store: the loose schema also lets through an `id` in the body, which
    // must not end up in the answer.
    const { id, created_at, updated_at } = addresses.add(customer, await bodyOf(call, NewAddress));
    return json<AddressSaveAnswer>({ outcome: 'success', resource_id: id, created_at, updated_at });
  });

  api.put('/consumer/v2/address/:id', async (call) => {
    const customer = people.signedIn(call);
    const fields = await bodyOf(call, AddressChange);
    const { id } = addresses.update(customer, call.req.param('id'), fields);
    return json<AddressSaveAnswer>({ outcome: 'success', resource_id: id });
  });

  api.delete('/consumer/v2/address/:id', (call) => {
    addresses.remove(people.signedIn(call), call.req.param('id'));
    return success();
  });
}
