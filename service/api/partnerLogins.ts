import * as v from 'valibot';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';
import { knownStore } from '../requestedStore.ts';

const Credentials = { username: text, password: text };
const NewLogin = v.object({ ...Credentials, storeId: text });
const Update = v.object(Credentials);

export interface PartnerAnswer {
  readonly data: { readonly isCredentialsValid: boolean; readonly isCredentialsExist: boolean };
  readonly message?: string;
}

const REFUSED = 'The partner does not know this email and password.';

/** The partner service's part: the accounts that customers have there. */
export function addPartnerLoginEndpoints(api: Api, { partnerLogins, people }: BackEnd) {
  const answer = (isValid: boolean, isOnFile: boolean, message?: string) =>
    json<PartnerAnswer>({
      data: { isCredentialsValid: isValid, isCredentialsExist: isOnFile },
      message,
    });

  api.post('/customer-tpintegration/credentials', async (call) => {
    const customerId = people.callerOf(call)?.id ?? null;
    const { storeId, ...credentials } = await bodyOf(call, NewLogin);
    const store = knownStore(storeId);
    const isRight = partnerLogins.keep(customerId, store.id, credentials);
    const isOnFile = partnerLogins.onFile(customerId, store.id) !== 'nothing';
    return answer(isRight, isOnFile, isRight ? undefined : REFUSED);
  });

  api.patch('/customer-tpintegration/credentials/:id', async (call) => {
    const customerId = people.callerOf(call)?.id ?? null;
    const store = knownStore(call.req.param('id'));
    const credentials = await bodyOf(call, Update);
    if (partnerLogins.onFile(customerId, store.id) === 'nothing') {
      return answer(false, false, 'There is nothing on file to update.');
    }
    const isRight = partnerLogins.keep(customerId, store.id, credentials);
    return answer(isRight, true, isRight ? undefined : REFUSED);
  });

  api.get('/customer-tpintegration/credentials/:id', (call) => {
    const store = knownStore(call.req.param('id'));
    const onFile = partnerLogins.onFile(people.callerOf(call)?.id ?? null, store.id);
    return answer(onFile === 'valid', onFile !== 'nothing');
  });
}
