/*
 * Decides which providers a visitor is offered and where the site sends them to sign in. One
 * constant list gives the order, the types and the keys by which the offer and the page are looked
 * up.
 */
import {
  getMicrosoftLoginURL,
  getSocialAppleLoginURL,
  getSocialFBLoginURL,
  getSocialLoginGoogleURL,
} from '#/K3VBaseModule/Config/EnvironmentGetters';
import { ENV_TYPE } from '#/K3VBaseModule/Config/Environments';
import {
  featureGateMicrosoftEnabled,
  selectIsAppleSiginEnableWeb,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { getWebHost, isLowerEnvironment, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { socialSignIn } from '#/platform/services/socialSignIn';
import { LOGIN_TYPE, VIEW_ID } from '../AuthConstants';

/** In the order in which they are offered. */
const PROVIDERS = [
  { kind: LOGIN_TYPE.APPLE, id: VIEW_ID.APPLE_SIGN_IN_BUTTON, label: 'APPLE_SIGN_IN' },
  { kind: LOGIN_TYPE.GOOGLE, id: VIEW_ID.GOOGLE_SIGN_IN_BUTTON, label: 'GOOGLE_SIGN_IN' },
  { kind: LOGIN_TYPE.FACEBOOK, id: VIEW_ID.FACEBOOK_SIGN_IN_BUTTON, label: 'FACEBOOK_SIGN_IN' },
  { kind: LOGIN_TYPE.MICROSOFT, id: VIEW_ID.MICROSOFT_SIGN_IN_BUTTON, label: 'MICROSOFT_SIGN_IN' },
] as const;

/**
 * Derived from the list, so a provider added there fails to type-check until isOffered and PAGE_OF
 * have an entry for its kind.
 */
export type Provider = (typeof PROVIDERS)[number];
export type ProviderKind = Provider['kind'];

export function useProviders(): readonly Provider[] {
  // Both gates are read on phones too, since hooks must run in the same order on every render.
  const hasAppleOnSite = useAppSelector(selectIsAppleSiginEnableWeb);
  const hasMicrosoft = useAppSelector(featureGateMicrosoftEnabled);
  const isOffered = {
    APPLE: isWeb() ? hasAppleOnSite : socialSignIn.apple.isSupported,
    GOOGLE: true,
    FACEBOOK: true,
    MICROSOFT: hasMicrosoft,
  };
  return PROVIDERS.filter(({ kind }) => isOffered[kind]);
}

const PAGE_OF = {
  APPLE: getSocialAppleLoginURL,
  GOOGLE: getSocialLoginGoogleURL,
  FACEBOOK: getSocialFBLoginURL,
  MICROSOFT: getMicrosoftLoginURL,
};

/** The page on which a site's visitor signs in with the provider; it leads back to the site. */
export function signInPageOf(kind: ProviderKind) {
  const host = getWebHost();
  const config_env_type = isLowerEnvironment(host) ? ENV_TYPE.QA : ENV_TYPE.LIVE;
  // The host is appended as it is, with no separator or encoding, so each getter's address has to
  // end where the host belongs.
  return `${PAGE_OF[kind]({ config_env_type })}${host}`;
}
