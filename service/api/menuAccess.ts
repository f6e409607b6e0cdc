/*
 * Tells whether the caller may open a takeaway's menu, and takes a customer's request to be let
 * in. Both use the same menuAccess that the menu calls consult, so this answer and theirs agree.
 */
import * as v from 'valibot';
import type { AccessRequestAnswer, MenuAccessAnswer } from '#/AppModules/MenuModule/MenuModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findStore } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, text } from '../input.ts';
import { knownStore } from '../requestedStore.ts';

const AccessBody = v.object({ store_id: text });

/** The partner service's part: whether a customer may see a menu, and asking to. */
export function addMenuAccessEndpoints(api: Api, { menuAccess, people }: BackEnd) {
  api.get('/customer-approval/:id', (call) => {
    const store = knownStore(call.req.param('id'));
    // The caller may be nobody, so asking this needs no sign-in.
    const isMenuAllowed = menuAccess.allows(people.callerOf(call), store.id);
    return json<MenuAccessAnswer>({ data: { isMenuAllowed } });
  });

  api.post('/customer-approval', async (call) => {
    // Comes before the body is read, so a guest is told to sign in even when the takeaway does not
    // exist.
    const customer = people.signedIn(call);
    const store = findStore((await bodyOf(call, AccessBody)).store_id);
    if (!store) throw invalid('store_id');
    // A request that is already there is not added again; the code in the body tells the app which
    // of the two happened.
    return json<AccessRequestAnswer>(
      menuAccess.ask(customer, store.id)
        ? { code: 200, message: 'Your request was sent to the takeaway.' }
        : { code: 709, message: 'You have already asked this takeaway.' },
    );
  });
}
