/*
 * Lists the policies that fit the caller and records what a signed-in customer agrees to. A
 * consent request names policies by id; the type of each policy decides which fields of the
 * customer change. The changes are made on the customer record itself, which the two lookups of
 * consent and promotion read back.
 */
import * as v from 'valibot';
import type { ConsentLookup, PromotionLookup } from '#/AppModules/AuthModule/AuthModels';
import type { Policy, PolicyLookup, UnsubscribeAnswer } from '#/K3VBaseModule/AppState/AppModels';
import { consentIdOf } from '../accountAnswers.ts';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import { POLICIES, supportPolicy } from '../data/policies.ts';
import { franchiseOf } from '../data/sites.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, invalid, oneOrMore, optionalText, text } from '../input.ts';

/**
 * Keyed by policy_type_id. Type 3 sets the three channels at once; a type that is missing here
 * changes none of them.
 */
const SUBSCRIPTIONS = {
  7: ['is_subscribed_sms'],
  8: ['is_subscribed_email'],
  9: ['is_subscribed_notification'],
  3: ['is_subscribed_sms', 'is_subscribed_email', 'is_subscribed_notification'],
} as const;

const answer = v.optional(v.picklist(['YES', 'NO']));
const ConsentBody = v.object({
  action: text,
  policy_id: oneOrMore(text),
  customer_id: optionalText,
  user_click_sms: answer,
  user_click_email: answer,
});

/**
 * The app name in the query is looked at first, so with CUSTOMER the franchise header plays no
 * part.
 */
function policiesFor({ req }: Call) {
  if (req.query('app_name') === 'CUSTOMER') return POLICIES.customer;
  return franchiseOf(req.header('franchise')) ? POLICIES.franchise : POLICIES.marketplace;
}

/**
 * Ids arrive as text and are compared as text. One that is not found refuses the request.
 */
function policyOf(policyId: string) {
  const policy = POLICIES.marketplace.find(({ id }) => String(id) === policyId);
  if (!policy) throw invalid('policy_id');
  return policy;
}

function subscribe(customer: Customer, policy: Policy, agrees: boolean) {
  if (policy.policy_type_id === 1) customer.consent = agrees;
  // Object.entries turns the numeric keys into text, hence the conversion back. Type 8 finds
  // is_subscribed_email; type 1 finds no entry, so it changes consent alone.
  const fields = Object.entries(SUBSCRIPTIONS).find(
    ([type]) => Number(type) === policy.policy_type_id,
  );
  for (const field of fields?.[1] ?? []) customer[field] = agrees ? 'YES' : 'NO';
}

/** Policies, and what people agreed to. */
export function addPolicyEndpoints(api: Api, { people, settings }: BackEnd) {
  api.get('/lookup/product/:product/policy', (call) => {
    const { support } = settings.policies();
    const policies = policiesFor(call);
    const data = support ? [...policies, supportPolicy(support)] : policies;
    return json<PolicyLookup>({ outcome: 'success', data });
  });

  api.post('/consumer/lookup/consent', (call) => {
    const customer = people.signedIn(call);
    // Without consent the data field is left out altogether, since spreading a false value adds
    // nothing.
    return json<ConsentLookup>({
      outcome: 'success',
      ...(customer.consent && { data: { id: consentIdOf(customer) } }),
    });
  });

  for (const path of ['/user/consent', '/consumer/user/consent/bulk']) {
    api.post(path, async (call) => {
      const customer = people.signedIn(call);
      const consent = await bodyOf(call, ConsentBody);
      // The customer_id may be left out, but one that is sent has to be the caller's own.
      if (consent.customer_id && consent.customer_id !== String(customer.id)) {
        throw invalid('customer_id');
      }
      // The ids are all resolved before the first change, so one unknown id leaves the customer as
      // he was. Any action other than OPT-IN counts as a no.
      for (const policy of consent.policy_id.map(policyOf))
        subscribe(customer, policy, consent.action === 'OPT-IN');
      // A separate answer for a channel comes after the policies and so overrides them: OPT-IN to
      // type 3 with user_click_sms NO leaves text messages off and the other two on. Without an
      // answer the value stays.
      customer.is_subscribed_sms = consent.user_click_sms ?? customer.is_subscribed_sms;
      customer.is_subscribed_email = consent.user_click_email ?? customer.is_subscribed_email;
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
