import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { gOneTapConfigLocal, WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { browserPage } from '#/platform/page/browserPage';
import { pageDocument } from '#/platform/page/pageDocument';
import { type OneTapAnswer, oneTap } from '#/platform/services/oneTap';
import { cookies } from '#/platform/storage/cookies';
import { isEmpty, isValidObject } from './Guards';
import { isWeb } from './Platform';

const DAY = 24 * 60 * 60 * 1000;

// What the server rendered into the page

export interface PrerenderData {
  readonly result?: WebConfiguration | null;
  readonly storeData?: StoreConfiguration | null;
}

interface RenderedRecord {
  readonly initConfig?: WebConfiguration | string | null;
  readonly store?: StoreConfiguration | null;
}

function decode(encoded: string): RenderedRecord {
  const bytes = Uint8Array.from(atob(encoded), (letter) => letter.charCodeAt(0));
  return JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes) || '{}');
}

/** Throws on a value that can't be read. Data rendered for another host counts as none. */
export function getPrerenderData({ skipHostValidation = false } = {}): PrerenderData {
  if (!isWeb()) return {};
  const encoded = pageDocument.readElement('prerender-data').trim();
  const { initConfig, store }: RenderedRecord = encoded ? decode(encoded) : {};
  if (!skipHostValidation && store?.host !== browserPage.host()) {
    return { result: null, storeData: null };
  }
  const result: WebConfiguration | null | undefined =
    typeof initConfig === 'string' ? initConfig && JSON.parse(initConfig) : initConfig;
  return { result: result || null, storeData: store ?? null };
}

export function getInitialConfigWeb(): WebConfiguration | null {
  try {
    return getPrerenderData().result ?? null;
  } catch {
    return null;
  }
}

// The page's address

const MOST_REPEATS = 5;

/** Changes the address without loading a page; with `retry`, until the browser shows it. */
export function replaceWindowRoute(
  state: unknown = null,
  title: string | null = null,
  address = '/',
  retry = false,
  attempt = 0,
): void {
  if (!isWeb() || browserPage.address().includes(WEB_CONSTANTS.CACHE_URL)) return;
  try {
    pageDocument.replaceHistory(state, title ?? '', address);
  } catch (failure) {
    console.error('Error in replaceWindowRoute ', failure);
  }
  if (!retry) return;
  setTimeout(() => {
    if (address.split('?')[0] === browserPage.path() || attempt > MOST_REPEATS) return;
    setTimeout(() => replaceWindowRoute(state, title, address, true, attempt + 1), 2000);
  }, 1000);
}

/** Whether the address asks for the site's own style. */
export const getTheme = (): boolean | undefined =>
  isWeb() ? browserPage.query().includes('theme=true') : undefined;

export const isGuestUserUrl = (address: string | null | undefined): boolean =>
  isWeb() && Boolean(address?.includes('order-tracking') && address.includes('token'));

/** Whether the takeaway list was reached through a redirect. */
export const getWebTakeawayListParams = (
  routes?: readonly { readonly path?: string }[] | null,
): boolean => isWeb() && (routes?.[0]?.path ?? browserPage.query()).includes('redirect=true');

/** Without a lifetime the cookie ends with the browser's session. */
export function setRedirectCookie(name: string, value?: string | null, days?: number): void {
  if (!isWeb()) return;
  cookies.set(name, value ?? '', days ? new Date(Date.now() + days * DAY) : undefined);
}

// The browser

const IN_APP_WORDS =
  /GSA|wv|iPhone|iPad|iPod|FBAV|Instagram|Twitter|Snapchat|TikTok|Line|Gmail\/|LinkedInApp/i;
/** One of them is in the name of every browser that stands by itself. */
const BROWSER_WORDS = /Safari|Firefox/i;

/** Browsers inside other apps get no push messages; those of iPhones count among them. */
export function isInAppBrowser(): boolean {
  if (!isWeb()) return false;
  const agent = browserPage.userAgent();
  return IN_APP_WORDS.test(agent) || !BROWSER_WORDS.test(agent);
}

const PLATFORM_WORDS = [
  ['iOS', 'iosWeb'],
  ['Android', 'androidWeb'],
  ['Linux', 'Linux'],
  ['Mac', 'macOS'],
  ['Win', 'Windows'],
] as const;

export function getUserAgent(): string {
  const agent = browserPage.userAgent();
  return PLATFORM_WORDS.find(([part]) => agent.includes(part))?.[1] ?? 'Unknown';
}

/** Hides the banner for the app for half a day. */
export function setCookieTimeout(): void {
  if (isWeb()) cookies.set('APP_BANNER_IGNORED', 'true', new Date(Date.now() + DAY / 2));
}

// The sign-in prompt

type OneTapOptions = Readonly<Record<string, unknown>>;

export function intializeGOneTapLogin(
  clientId: string,
  callback: (answer: OneTapAnswer) => void,
  options?: OneTapOptions | null,
): void {
  if (!isWeb()) return;
  const chosen = isEmpty(options) ? gOneTapConfigLocal : options;
  oneTap.initialize({ client_id: clientId, callback, ...chosen });
}

export function showOneTapPrompt(): void {
  if (isWeb()) oneTap.prompt((notification) => console.error('Error in oneTap', notification));
}

export function closeOneTapPrompt(): void {
  if (isWeb()) oneTap.cancel();
}

/** The custom properties of a style sheet, without their hyphens. */
export const extractCSSVariables = (styleSheet: string): Readonly<Record<string, string>> =>
  Object.fromEntries(
    [...styleSheet.matchAll(/--(\w+)\s*:\s*([^;]+);/g)].map(([, name, value = '']) => [
      name,
      value.trim(),
    ]),
  );

interface AddedNodes {
  readonly addedNodes: ArrayLike<unknown>;
}

/** Runs the callback once the page has got the element, a moment later so that it is ready. */
export function mutationObserverCallback(
  mutations: readonly AddedNodes[] = [],
  observer?: { disconnect(): void } | null,
  elementId?: string,
  callback?: (() => void) | null,
): void {
  if (!observer || !callback) return;
  for (const { addedNodes } of mutations) {
    const first = addedNodes[0];
    if (!isValidObject(first) || !('id' in first) || first.id !== elementId) continue;
    setTimeout(callback, 60);
    observer.disconnect();
  }
}
