import type { RequestHeaders } from './NetworkModels';

const SECRET_HEADERS = ['api-token', 'deviceinfo', 'authorization'];

/** However a name is spelt: `refresh_token`, `verifyToken`, "new-password". */
const SECRET_NAME =
  /(token|password|passcode|secret|otp|cvv|cvc|cardnumber|securitycode|verificationcode|giftcardcode)$/;

const isSecret = (name: string) => SECRET_NAME.test(name.toLowerCase().replace(/[^a-z]/g, ''));

/** Headers as a log may hold them. */
export const headersWithoutSecrets = (headers: RequestHeaders = {}): RequestHeaders =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => !SECRET_HEADERS.includes(name.toLowerCase())),
  );

/** An address as a log may hold it. */
export const urlWithoutSecrets = (url: string) =>
  url.replace(/([?&])([^=&#]+)=[^&#]*/g, (pair, mark: string, name: string) =>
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
    return text;
  }
}
