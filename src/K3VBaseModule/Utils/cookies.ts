import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { cookies } from '#/platform/storage/cookies';

/** The visitor has answered the question about cookies. */
export const COOKIES_ACCEPTED = 'COOKIES_ACCEPTED';

/** Only the site has cookies: the phone app in a browser behaves as on a phone. */
export const getAllCookies = (): Readonly<Record<string, string>> => (isWeb() ? cookies.all() : {});

export const getCookies = (name: string): string | false => getAllCookies()[name] ?? false;

export function setCookies(name: string, value: unknown, _options?: unknown, expires?: Date) {
  if (isWeb()) cookies.set(name, String(value), expires);
}

export function deleteCookies(name: string) {
  if (isWeb()) cookies.remove(name);
}
