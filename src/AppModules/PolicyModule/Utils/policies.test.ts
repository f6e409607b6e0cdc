/*
 * Checks the pure helpers of the policy pages: picking texts by type, reading cookie groups,
 * sorting links and addressing documents.
 */
import type { Policy } from '#/K3VBaseModule/AppState/AppModels';
import { cookieGroups } from './cookiePolicy';
import { getAllergyRedirectUrl } from './policyHtml';
import { getPolicyLookupResponse, isPolicyUpdated } from './policyTexts';
import { whereLinkLeads } from './whereLinkLeads';

const policy = (id: number, policy_type_id: number, description: string, options?: string) =>
  ({ id, policy_type_id, description, options }) satisfies Policy;

// The second policy with id 1 is dropped, and the rest are joined with a comma. Type 16 has no
// entry, so type 4 answers with "C"; once 16 has one, even its empty text wins.
test('a policy is told once, and guests without one of their own read everybody’s', () => {
  const policies = [policy(1, 1, 'A'), policy(1, 1, 'A'), policy(2, 1, 'B'), policy(3, 4, 'C')];
  expect(getPolicyLookupResponse(policies, 1)).toBe('A,B');
  expect(getPolicyLookupResponse(policies, 16)).toBe('C');
  expect(getPolicyLookupResponse([...policies, policy(4, 16, '')], 16)).toBe('');
  expect([isPolicyUpdated([], 10), isPolicyUpdated(policies, 10)]).toEqual([null, false]);
});

// The lone "{" doesn't parse, so the search goes on to policy 2.
test('of several cookie policies the first that can be read counts', () => {
  const groups = [{ name: 'ESSENTIAL' }];
  const readable = JSON.stringify({ policies: groups });
  expect(cookieGroups([policy(1, 10, '', '{'), policy(2, 10, '', readable)])).toEqual(groups);
});

// The mail addresses hold "privacy" and "support", so they pass only while schemes are tried
// before pages.
test.each([
  ['https://yumvia.test/terms-of-use', 'terms'],
  ['https://yumvia.test/privacy-policy', 'privacy'],
  ['https://policies.google.test/privacy', 'call'],
  ['mailto:privacy@yumvia.test', 'system'],
  ['mailto:support@yumvia.test', 'system'],
  ['tel:+441904550100', 'call'],
  ['/contact-us', 'support'],
  ['about:blank', 'nowhere'],
])('the link %s leads to %s', (address, goal) => {
  expect(whereLinkLeads(address)).toBe(goal);
});

// Unencoded, "&size=a4" would become a parameter of the viewer's own address.
test('a phone shows a document in the viewer, with its whole address', () => {
  const link = 'https://takeaway.test/list.pdf?lang=en&size=a4';
  expect(getAllergyRedirectUrl(link, false)).toMatch(/url=https%3A.*%26size%3Da4$/);
  expect(getAllergyRedirectUrl(link, true)).toBe(link);
});
