import type { HeaderValue } from './NetworkModels';

/**
 * Fields whose values no log, report or analytics event may hold. A feature that sends a secret under
 * a new name adds it here. Names are compared by their letters alone, and by their end: "token" also
 * stands for `refresh_token`, `verifyToken` and "api-token".
 */
const SECRET_NAMES = [
  // Sessions and sign-in
  'token',
  'guestUserTokenFromRoute',
  'authorization',
  'credential',
  'credentials',
  'secret',
  'password',
  'passcode',
  'otp',
  'oneTimeCode',
  'verificationCode',
  // Checks that a person is asking: "g-recaptcha-response" too
  'captchaResponse',
  'reCaptchaParams',
  // Cards, wallets and gift cards
  'cvv',
  'cvc',
  'securityCode',
  'cardNumber',
  'token_data',
  'authJwt',
  'actionParams',
  'cardCode',
  'cardRefId',
  // What opens an order or a door
  'short_code',
  'deliveryPin',
  'entry_code',
];

const lettersOf = (name: string) => name.toLowerCase().replace(/%[\da-f]{2}|[^a-z]/g, '');

const SECRET_END = new RegExp(`(${SECRET_NAMES.map(lettersOf).join('|')})$`);

const isSecret = (name: string) => SECRET_END.test(lettersOf(name));

type Headers = Readonly<Record<string, HeaderValue>>;

/** Headers as a log may hold them. */
export const headersWithoutSecrets = (headers: Headers = {}): Headers =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => !isSecret(name) && lettersOf(name) !== 'deviceinfo'),
  );

/** These pages of the app have the key that signs somebody in as a part of their path. */
const KEY_IN_PATH =
  /^((?:[a-z][a-z\d+.-]*:\/\/(?:[^/?#]*\/)?|\/)(?:reset-password|social|socialv1)\/)[^?#]+/i;

/** An address, or a form that is sent as text, as a log or an outside firm may hold it. */
export const urlWithoutSecrets = (url: string) =>
  url
    .replace(KEY_IN_PATH, '$1')
    .replace(/(^|[?&#])([^=?&#]+)=[^?&#]*/g, (pair, mark: string, name: string) =>
      isSecret(name) ? `${mark}${name}=` : pair,
    );

/** Any record as a log may hold it, however deep the secret lies. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return textWithoutSecrets(value);
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null || 'toISOString' in value) return value;
  const kept = Object.entries(value)
    .filter(([name]) => !isSecret(name))
    .map(([name, held]) => [
      name,
      name === 'headers' ? headersWithoutSecrets(held) : withoutSecrets(held),
    ]);
  return Object.fromEntries(kept);
}

/** A text may be a whole body, or an address with a token in it. */
function textWithoutSecrets(text: string): string {
  if (!/^\s*[[{]/.test(text)) return urlWithoutSecrets(text);
  try {
    return JSON.stringify(withoutSecrets(JSON.parse(text)));
  } catch {
    return urlWithoutSecrets(text);
  }
}
