import * as v from 'valibot';
import type { GuestProfileAnswer } from '#/AppModules/AddressModule/AddressModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findStore } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, email, invalid, text } from '../input.ts';

const Guest = v.object({
  storeId: text,
  firstName: text,
  lastName: text,
  mobileNo: text,
  email,
  sending: text,
});
const Destination = v.object({ houseNumber: text, addressLine1: text, postcode: text });

/** Ordering without an account. */
export function addGuestEndpoints(api: Api, { sessions }: BackEnd) {
  api.post('/guest/consumer/profile', async (call) => {
    const { storeId, sending } = await bodyOf(call, Guest);
    if (!findStore(storeId)) throw invalid('storeId');
    if (sending === 'to') await bodyOf(call, Destination);
    const token = sessions.openPublic().access_token;
    return json<GuestProfileAnswer>({ outcome: 'success', token });
  });
}
