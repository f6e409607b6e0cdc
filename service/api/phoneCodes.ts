import { deflateSync } from 'node:zlib';
import * as v from 'valibot';
import type { MergeAnswer, VerifiedNumber } from '#/AppModules/ProfileModule/ProfileModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import type { Api } from '../endpoints.ts';
import { guardedPosts } from '../guarded.ts';
import { bodyOf, invalid, optionalText, text } from '../input.ts';
import { wayTo } from '../phoneNumbers.ts';
import { CODE_LENGTH } from '../state/codes.ts';

const CodeBody = v.object({
  phone: text,
  type: v.optional(v.picklist(['SMS', 'CALL'])),
  hash_key: optionalText,
});
const ProofBody = v.object({ phone: text, otp: text });
const MergeBody = v.object({
  phone: text,
  associated_accounts: text,
  consent: v.literal('YES'),
});

/** All that one account has goes to the other, and the account ends. */
function takeOver(backEnd: BackEnd, from: Customer, to: Customer) {
  const { addresses, favourites, ledger, orders, people, purses, savedCards, wallets } = backEnd;
  addresses.move(from.id, to.id);
  savedCards.move(from.id, to.id);
  ledger.move(from.id, to.id);
  for (const store of favourites.of(from)) favourites.set(to, store, true);
  for (const order of orders.ofCustomer(from.id)) orders.keep({ ...order, customerId: to.id });
  const amount = wallets.balance(from.id);
  if (amount > 0) {
    wallets.add(to.id, { type: 'wallet_deposit', amount, orderId: 0, name: from.email });
  }
  purses.addPoints(to.id, purses.points(from.id));
  people.remove(from);
}

/** Proving a phone number by a code, and merging the accounts that share one. */
export function addPhoneCodeEndpoints(api: Api, backEnd: BackEnd) {
  const { captcha, codes, people, sessions } = backEnd;
  const postGuarded = guardedPosts(api, captcha);

  /** Nothing when nobody else has the number. */
  function packedAccounts(customer: Customer, phone: string) {
    const others = people.sharing(customer, phone).map(({ email }) => email);
    return others.length > 0 ? deflateSync(JSON.stringify(others)).toString('base64') : '';
  }

  postGuarded('/consumer/account/otp', '/consumer/v2/account/otp', async (call) => {
    const customer = people.signedIn(call);
    const { phone, type, hash_key } = await bodyOf(call, CodeBody);
    codes.send(customer, phone, { way: type ?? wayTo(phone), hash: hash_key });
    return json<{ message: string; length: number }>({ message: 'success', length: CODE_LENGTH });
  });

  postGuarded('/consumer/account/otp/verify', '/consumer/v2/account/otp/verify', async (call) => {
    const customer = people.signedIn(call);
    const { phone, otp } = await bodyOf(call, ProofBody);
    codes.prove(customer, phone, otp);
    return json<VerifiedNumber>({
      outcome: 'success',
      associated_accounts: packedAccounts(customer, phone),
      verify: false,
      existing: false,
      type: wayTo(phone),
    });
  });

  // The signed-in account takes over what the others have.
  api.post('/consumer/profile/merge', async (call) => {
    const customer = people.signedIn(call);
    const { phone, associated_accounts } = await bodyOf(call, MergeBody);
    if (!codes.hasProved(customer, phone)) throw invalid('phone');
    if (associated_accounts !== packedAccounts(customer, phone)) {
      throw invalid('associated_accounts');
    }
    for (const other of people.sharing(customer, phone)) takeOver(backEnd, other, customer);
    const { access_token, refresh_token } = sessions.openFor(customer.id);
    return json<MergeAnswer>({
      outcome: 'success',
      customer_id: customer.id,
      access_token,
      refresh_token,
    });
  });
}
