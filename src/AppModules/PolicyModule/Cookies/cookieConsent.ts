import { gtag } from '#/K3VBaseModule/Analytics/TagManager';
import {
  ANALYTICS_STORAGE,
  COOKIES_CONSENT_OBJ,
  COOKIES_CONSENT_VALUES as V,
} from '#/K3VBaseModule/Analytics/TagManagerTables';
import { setItemLocalStorage } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import {
  COOKIES_ACCEPTED,
  deleteCookies,
  getAllCookies,
  getCookies,
  setCookies,
} from '#/K3VBaseModule/Utils/cookies';

const KEYS = Object.keys(COOKIES_CONSENT_OBJ) as (keyof typeof COOKIES_CONSENT_OBJ)[];

export const setCookiesAccepted = (value: boolean) => setCookies(COOKIES_ACCEPTED, value);
export const isCookiesAcceptedLocal = () => getCookies(COOKIES_ACCEPTED) === 'true';

/** Takes the visitor's choice over; a page's box governs analytics alone. */
export function tellTagManager(choice: { readonly allowsAnalytics: boolean } | 'everything') {
  if (choice === 'everything') {
    for (const key of KEYS) COOKIES_CONSENT_OBJ[key] = V.GRANTED;
  } else {
    COOKIES_CONSENT_OBJ[ANALYTICS_STORAGE] = choice.allowsAnalytics ? V.GRANTED : V.DENIED;
  }
  gtag(V.CONSENT, V.UPDATE, { ...COOKIES_CONSENT_OBJ });
}

/** For the next visit. */
export const keepConsent = () =>
  setItemLocalStorage(V.CONSENTMODE, JSON.stringify(COOKIES_CONSENT_OBJ));

/** The visitor's answer itself stays, or he would be asked again. */
export function removeCookies(essential: readonly string[]) {
  if (essential.length === 0) return;
  for (const name of Object.keys(getAllCookies())) {
    if (name !== COOKIES_ACCEPTED && !essential.includes(name)) deleteCookies(name);
  }
}
