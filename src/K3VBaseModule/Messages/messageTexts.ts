import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isRecord } from '#/K3VBaseModule/Utils/records';
import { APIErrorMessages } from './APIErrorMessages';

/** Server texts that have a wording of our own. */
const LOCALISED = new Map<unknown, string>([
  ['Request Setting resource cannot be found', 'REQUEST_STORE_NOT_FOUND'],
  ['Request ResourceOrder Archive cannot be found', 'RESOURCE_ORDER_ARCHIVE_NOT_FOUND'],
]);

export const getLocalisedMsg = (text: unknown) =>
  LOCALIZATION_STRINGS.findText(LOCALISED.get(text) ?? '');

const GENERIC_SERVER_TEXTS = [
  'Request Order resource cannot be found',
  'SESSION_SKIPPED',
  'Access is denied due to invalid access token',
  'Invalid store header.',
  'Request failed with status code 401',
  'Request Setting resource cannot be found',
  'Request  resource cannot be found',
];

const genericTexts = (): readonly string[] => [
  LOCALIZATION_STRINGS.WENT_WRONG,
  LOCALIZATION_STRINGS.GENERIC_ERROR_MSG,
  LOCALIZATION_STRINGS.SOMETHING_WENT_WRONG_DEFAULT_MESSAGE,
  LOCALIZATION_STRINGS.LOOK_LIKE_SOMETHING_WENT_WRONG,
  LOCALIZATION_STRINGS.SOMETHING_WENT_WRONG,
  LOCALIZATION_STRINGS.SOMETHING_WENT_WRONG_TRY_AGAIN,
  LOCALIZATION_STRINGS.APP_SOMETHING_WENT_WRONG,
  LOCALIZATION_STRINGS.INVALID_SESSION_MSG,
  ...GENERIC_SERVER_TEXTS,
];

/** Whether it tells the user nothing: it is muted unless the call forces it. */
export const isGenericText = (text: string) => genericTexts().includes(text);

/** The wording for an error's code, else its own message; that of a mistake in the code is for us. */
export function getFliteredErrMsg(error: unknown): string | undefined {
  const { code, message } = isRecord(error) ? error : {};
  const worded = isValidString(code) ? LOCALIZATION_STRINGS.findText(String(code)) : undefined;
  const isForUser = typeof message === 'string' && !(error instanceof Error);
  return worded ?? (isForUser ? message : undefined);
}

/** "09:30 PM" reads as "9:30 PM". */
export function replaceTimeFormatInAPIMessage<Value>(text: Value): Value | string | undefined {
  if (!isValidElement(text)) return undefined;
  return typeof text === 'string' ? text.replace(/\b0([1-9]:[0-5]\d [AP]M)/g, '$1') : text;
}

export const checkIsWalletToCardRefundMessage = (text: string) =>
  /(clicking here|click here)$/i.test(text);

const VALUE = '<message_value>';

/** What the server says, in the app's own words; of another language only they keep their case. */
function inOwnWords(text: string, isEnglish: boolean): string {
  const rest = (part: string) => (isEnglish ? part : part.toLowerCase());
  return APIErrorMessages().reduce((said, { key, wording }) => {
    const lower = said.toLowerCase();
    const [before = '', after = ''] = key.toLowerCase().split(VALUE);
    const start = lower.indexOf(before);
    const valueAt = start + before.length;
    const valueEnd = lower.indexOf(after, valueAt);
    if (start < 0 || valueEnd < 0) return said;
    const own = wording.replace(VALUE, () => said.slice(valueAt, valueEnd));
    return rest(said.slice(0, start)) + own + rest(said.slice(valueEnd + after.length));
  }, text);
}

/** The text as the user reads it: tidied, and in his language where a wording is known. */
export function convertMessageToAppLanguage(
  message: unknown,
  languageCode?: string,
  mayTranslate = true,
): string | undefined {
  if (!isValidString(message)) return undefined;
  const timed = String(replaceTimeFormatInAPIMessage(message));
  const text = checkIsWalletToCardRefundMessage(timed)
    ? timed.replace(/Your refund of.*$/i, '')
    : timed;
  if (!isValidString(text)) return undefined;
  const language = languageCode ?? getStore().getState().appState.language?.code;
  return mayTranslate ? inOwnWords(text, language?.includes('en') ?? true) : text;
}

interface FailedResponse {
  readonly errors?: Readonly<Record<string, unknown>>;
  readonly error?: { readonly message?: string };
}

/** What to say about a refused basket or payment. */
export function getBasketErrorMessage(response?: FailedResponse | null): string {
  const [first] = Object.values(response?.errors ?? {});
  const text = Array.isArray(first) ? first[0] : undefined;
  if (isValidString(text)) return String(text);
  return response?.error?.message || LOCALIZATION_STRINGS.PAYMENT_FAILED;
}
