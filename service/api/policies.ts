import * as v from 'valibot';
import type { ConsentLookup, PromotionLookup } from '#/AppModules/AuthModule/AuthModels';
import type { Policy, PolicyLookup, UnsubscribeAnswer } from '#/K3VBaseModule/AppState/AppModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { POLICIES } from '../data/policies.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, oneOrMore, text } from '../input.ts';

const SUBSCRIPTIONS = {
  7: ['is_subscribed_sms'],
  8: ['is_subscribed_email'],
  9: ['is_subscribed_notification'],
  3: ['is_subscribed_sms', 'is_subscribed_email', 'is_subscribed_notification'],
} as const;

const ConsentBody = v.object({ action: text, policy_id: oneOrMore(text) });

function policyOf(policyId: string) {
  const policy = POLICIES.find(({ id }) => String(id) === policyId);
  if (!policy) throw invalid('policy_id');
  return policy;
}

function subscribe(customer: Customer, policy: Policy, agrees: boolean) {
  if (policy.policy_type_id === 1) customer.consent = agrees;
  const fields = Object.entries(SUBSCRIPTIONS).find(
    ([type]) => Number(type) === policy.policy_type_id,
  );
  for (const field of fields?.[1] ?? []) customer[field] = agrees ? 'YES' : 'NO';
}

/** Policies, and what people agreed to. */
export function addPolicyEndpoints(api: Api, { people }: BackEnd) {
  api.get('/lookup/product/:product/policy', () =>
    json<PolicyLookup>({ outcome: 'success', data: POLICIES }),
  );

  api.post('/consumer/lookup/consent', (call) => {
    const { id, consent } = people.signedIn(call);
    return json<ConsentLookup>({
      outcome: 'success',
      ...(consent && { data: { id: 500_000 + id } }),
    });
  });

  for (const path of ['/user/consent', '/consumer/user/consent/bulk']) {
    api.post(path, async (call) => {
      const customer = people.signedIn(call);
      const { action, policy_id } = await bodyOf(call, ConsentBody);
      for (const policy of policy_id.map(policyOf))
        subscribe(customer, policy, action === 'OPT-IN');
      return json<UnsubscribeAnswer>({ outcome: 'success', status: { type: 'ALL' } });
    });
  }

  api.post('/consumer/lookup/promotion', (call) => {
    const { is_subscribed_email, is_subscribed_sms } = people.signedIn(call);
    return json<PromotionLookup>({
      outcome: 'success',
      data: { is_subscribed_email, is_subscribed_sms },
    });
  });
}
