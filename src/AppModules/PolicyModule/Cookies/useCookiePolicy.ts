import { selectPolicyLookupResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { COOKIE_POLICY_ID, cookieGroups } from '../Utils/cookiePolicy';
import { getPolicyLookupResponseData } from '../Utils/policyTexts';

/** What the site says about its cookies, and since when. */
export function useCookiePolicy() {
  const policies = useAppSelector(selectPolicyLookupResponse)?.data;
  const [entry] = getPolicyLookupResponseData(policies, COOKIE_POLICY_ID) ?? [];
  return { groups: cookieGroups(policies), updatedAt: entry?.updated_at };
}
