import { bodyOf, FieldRefusal, json, required, textOf } from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { POLICIES } from '../data/policies.ts';

const SUBSCRIPTIONS = {
  7: ['is_subscribed_sms'],
  8: ['is_subscribed_email'],
  9: ['is_subscribed_notification'],
  3: ['is_subscribed_sms', 'is_subscribed_email', 'is_subscribed_notification'],
} as const;

function subscribe(customer: Customer, policyId: string, agrees: boolean) {
  const policy = POLICIES.find(({ id }) => String(id) === policyId);
  if (!policy) throw new FieldRefusal({ policy_id: ['The selected policy id is invalid.'] });
  if (policy.policy_type_id === 1) customer.consent = agrees;
  const fields = Object.entries(SUBSCRIPTIONS).find(
    ([type]) => Number(type) === policy.policy_type_id,
  );
  for (const field of fields?.[1] ?? []) customer[field] = agrees ? 'YES' : 'NO';
}

/** Policies, and what people agreed to. */
export function addPolicyEndpoints(api: Api, { people }: BackEnd) {
  api.get('/lookup/product/:product/policy', (call) => {
    people.callerOf(call);
    return json({ outcome: 'success', data: POLICIES });
  });

  api.post('/consumer/lookup/consent', (call) => {
    const { id, consent } = people.signedIn(call);
    return json({ outcome: 'success', ...(consent && { data: { id: 500_000 + id } }) });
  });

  for (const path of ['/user/consent', '/consumer/user/consent/bulk']) {
    api.post(path, async (call) => {
      const customer = people.signedIn(call);
      const body = await bodyOf(call);
      const { action } = required(body, 'action');
      for (const policyId of [body.policy_id].flat()) {
        subscribe(customer, textOf(policyId), action === 'OPT-IN');
      }
      return json({ outcome: 'success', status: { type: 'ALL' } });
    });
  }

  api.post('/consumer/lookup/promotion', (call) => {
    const { is_subscribed_email, is_subscribed_sms } = people.signedIn(call);
    return json({ outcome: 'success', data: { is_subscribed_email, is_subscribed_sms } });
  });
}
