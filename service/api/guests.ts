/*
 * Lets somebody order without an account: one route tells whether his email and phone are banned,
 * the other takes his details and gives him a public session's token. The details are noted under
 * the cart's id together with that token.
 */
import * as v from 'valibot';
import type { GuestProfileAnswer } from '#/AppModules/AddressModule/AddressModels';
import type { CustomerStatus } from '#/AppModules/ProfileModule/ProfileModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findStore } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, email, invalid, optionalText, text } from '../input.ts';

const Guest = v.object({
  storeId: text,
  firstName: text,
  lastName: text,
  mobileNo: text,
  email,
  sending: text,
  /** The cart that is about to be paid. */
  orderId: optionalText,
});
/** Somebody may go on as a guest before he has chosen a takeaway. */
const StatusBody = v.object({ storeId: optionalText, email, mobileNo: text });
const Destination = v.object({ houseNumber: text, addressLine1: text, postcode: text });

/** Ordering without an account. */
export function addGuestEndpoints(api: Api, { guests, people, sessions }: BackEnd) {
  api.post('/guest/consumer/profile_status', async (call) => {
    const { storeId, email: address, mobileNo } = await bodyOf(call, StatusBody);
    // An absent takeaway is fine here, but one that is named must exist.
    if (storeId && !findStore(storeId)) throw invalid('storeId');
    const isBanned = people.isBannedGuest({ email: address, phone: mobileNo });
    // A ban is an ordinary answer, not an error; the caller has to read the status.
    return json<CustomerStatus>({ customerStatus: isBanned ? 'BANNED' : 'ACTIVE' });
  });

  api.post('/guest/consumer/profile', async (call) => {
    const guest = await bodyOf(call, Guest);
    const { storeId, sending, orderId } = guest;
    if (!findStore(storeId)) throw invalid('storeId');
    // The body is read a second time just to check it: a delivery needs an address, other ways of
    // sending don't. Doing so before the session opens means that an incomplete address leaves no
    // session behind.
    if (sending === 'to') await bodyOf(call, Destination);
    const token = sessions.openPublic().access_token;
    guests.note(orderId, {
      first_name: guest.firstName,
      last_name: guest.lastName,
      email: guest.email,
      phone: guest.mobileNo,
      token,
    });
    return json<GuestProfileAnswer>({ outcome: 'success', token });
  });
}
