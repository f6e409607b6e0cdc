import type { Policy } from '#/K3VBaseModule/AppState/AppModels';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { getPolicyLookupResponseData } from './policyTexts';

export const COOKIE_POLICY_ID = BASE_PRODUCT_CONFIG.policy_type_id.cookies_policy;

/** Those without which the site doesn't work. */
const ESSENTIAL = 'ESSENTIAL';

export interface CookieTool {
  /** "{{product}}" stands for the site. */
  readonly name?: string;
  readonly cookies?: readonly { readonly name: string; readonly purpose?: string }[];
}

export interface CookieGroup {
  readonly name: string;
  readonly title?: string;
  /** HTML. */
  readonly description?: string;
  /** The words of the link to the group's list. */
  readonly links?: string;
  readonly products?: readonly CookieTool[];
}

/** In a block of its own, or its first lines would look like the policy's. */
export const descriptionOf = (group: CookieGroup | undefined): string =>
  `<div>${group?.description ?? ''}</div>`;

function groupsIn(options: unknown): readonly CookieGroup[] | undefined {
  try {
    const { policies } = JSON.parse(String(options));
    return Array.isArray(policies) ? policies : undefined;
  } catch {
    return undefined;
  }
}

/** The kinds of cookies that the site sets; of several policies the first that can be read. */
export function cookieGroups(policies: readonly Policy[] | null | undefined) {
  const entries = getPolicyLookupResponseData(policies, COOKIE_POLICY_ID) ?? [];
  for (const { options } of entries) {
    const groups = groupsIn(options);
    if (groups) return groups;
  }
  return [];
}

/** Empty when the policy doesn't tell them: then none can be taken away. */
export const essentialCookies = (groups: readonly CookieGroup[]): readonly string[] =>
  groups
    .filter(({ name }) => name === ESSENTIAL)
    .flatMap(({ products = [] }) => products)
    .flatMap(({ cookies = [] }) => cookies)
    .map(({ name }) => name);
