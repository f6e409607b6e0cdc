import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import { SCREEN_OPTIONS as S } from '#/K3VBaseModule/Navigation/RouteTable';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';

const TYPE = BASE_PRODUCT_CONFIG.policy_type_id;

interface PolicyPage {
  /** Which of the server's policies it shows. */
  readonly type?: number;
  readonly title?:
    | 'ABOUT_US'
    | 'ALLERGY_INFORMATION'
    | 'COOKIES'
    | 'PRIVACY_POLICY'
    | 'SUPPORT'
    | 'TERMS_AND_CONDITIONS'
    | 'TERMS_OF_USE';
  readonly analyticsScreen?: string;
  /** Whether search engines have a text for it. */
  readonly hasTags?: boolean;
}

/** The pages of text, by their routes. */
export const POLICY_PAGES: Readonly<Record<string, PolicyPage | undefined>> = {
  [S.TERMS_AND_CONDITIONS.route_name]: {
    type: TYPE.terms_and_conditions,
    title: 'TERMS_AND_CONDITIONS',
    analyticsScreen: ANALYTICS_SCREENS.TERMS_AND_CONDITIONS,
    hasTags: true,
  },
  [S.TERMS_OF_USE.route_name]: {
    type: TYPE.terms_of_use,
    title: 'TERMS_OF_USE',
    analyticsScreen: ANALYTICS_SCREENS.TERMS_OF_USE,
    hasTags: true,
  },
  [S.PRIVACY_POLICY.route_name]: {
    type: TYPE.privacy_policy,
    title: 'PRIVACY_POLICY',
    analyticsScreen: ANALYTICS_SCREENS.PRIVACY_POLICY,
    hasTags: true,
  },
  [S.GUEST_PRIVACY_POLICY.route_name]: {
    type: TYPE.guest_privacy_policy,
    title: 'PRIVACY_POLICY',
  },
  [S.ALLERGY_INFORMATION.route_name]: {
    type: TYPE.allergy_information,
    title: 'ALLERGY_INFORMATION',
    analyticsScreen: ANALYTICS_SCREENS.ALLERGY_INFORMATION,
    hasTags: true,
  },
  [S.ABOUT_US.route_name]: {
    type: TYPE.about_us,
    title: 'ABOUT_US',
    analyticsScreen: ANALYTICS_SCREENS.ABOUT_US,
    hasTags: true,
  },
  [S.CONTACT_US.route_name]: {
    type: TYPE.support,
    title: 'SUPPORT',
    analyticsScreen: ANALYTICS_SCREENS.CONTACT_US,
  },
  [S.SUPPORT.route_name]: {
    type: TYPE.support,
    title: 'SUPPORT',
    analyticsScreen: ANALYTICS_SCREENS.SUPPORT,
  },
  [S.COOKIES.route_name]: {
    type: TYPE.cookies_policy,
    title: 'COOKIES',
    analyticsScreen: ANALYTICS_SCREENS.COOKIES,
  },
  [S.COOKIE_DOCUMENT.route_name]: { analyticsScreen: ANALYTICS_SCREENS.COOKIE_DOCUMENT },
};

export type PolicyRoute = Extract<
  RouteName,
  | 'Support'
  | 'about-us'
  | 'allergy_information'
  | 'contact-us'
  | 'cookie_document'
  | 'cookies'
  | 'privacy'
  | 'terms-and-condition'
  | 'terms-and-use'
>;

/** What these pages may be opened with. */
export interface PolicyParams {
  /** An outside page to show in place of the text. */
  readonly urlToLoad?: string;
  /** It was opened over another page of text. */
  readonly showBackButton?: boolean;
  readonly isFromFooter?: boolean;
  /** Which group's cookies a page lists. */
  readonly policyname?: string;
}
