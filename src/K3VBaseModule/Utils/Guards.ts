import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

/** Server values are loose: a number may come as text, and a missing text as the text "null". */

const DECIMAL = /^\s*[+-]?(?:\d+\.?\d*|\.\d+)\s*$/;

/** The number that begins the value, or undefined. */
function numberOf(value: unknown): number | undefined {
  const number =
    typeof value === 'number' ? value : typeof value === 'string' ? Number.parseFloat(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** The number that the value is as a whole, or undefined. */
function wholeNumberOf(value: unknown): number | undefined {
  return typeof value === 'string' && !DECIMAL.test(value) ? undefined : numberOf(value);
}

export const isValidElement = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;

/** Lets every present value pass but the empty text and "null": numbers, flags and blanks too. */
export const isValidString = <Value>(value: Value): value is NonNullable<Value> =>
  isValidElement(value) && value !== '' && value !== 'null';

export const isValidNotEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.length > 0;

export const isNonEmptyString = isValidNotEmptyString;

export const textOrNothing = (value: unknown): string | undefined =>
  isNonEmptyString(value) ? value : undefined;

export const isValidStringType = (value: unknown): value is string => typeof value === 'string';

export const isEmpty = (value: unknown): boolean => !isValidElement(value) || value === '';

/** Numeric texts pass; convert them before calculating. */
export const isValidNumber = <Value>(value: Value): value is NonNullable<Value> =>
  typeof value === 'number' ? !Number.isNaN(value) : wholeNumberOf(value) !== undefined;

export const isValidArray = (value: unknown): value is readonly unknown[] => Array.isArray(value);

export const isValidObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null;

export const isValidFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';

export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';

export const isFloat = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && !Number.isInteger(value);

function lengthOf(value: unknown): unknown {
  if (typeof value === 'string') return value.length;
  return isValidObject(value) && 'length' in value ? value.length : undefined;
}

/** Any value with a length passes, texts too. */
export const isArrayNonEmpty = <Value>(value: Value): value is NonNullable<Value> =>
  Number(lengthOf(value) ?? 0) > 0;

export const isArrayEmpty = (value: unknown): boolean =>
  !isValidElement(value) || lengthOf(value) === 0;

export function isValidArrayOfObjects(value: unknown): value is readonly object[] {
  const first: unknown = isValidArray(value) ? value[0] : undefined;
  return isValidObject(first) && !Array.isArray(first) && Object.keys(first).length > 0;
}

/** Only a plain record with a key is not empty; lists and dates count as empty. */
export function isEmptyObject(value: unknown): boolean {
  if (!isValidObject(value)) return true;
  const prototype = Object.getPrototypeOf(value);
  const plain = prototype === Object.prototype || prototype === null;
  return !plain || Object.keys(value).length === 0;
}

export function isValidJson(value: unknown): boolean {
  try {
    JSON.parse(String(value));
    return true;
  } catch {
    return false;
  }
}

export const isValidDateString = (value: unknown): value is string =>
  typeof value === 'string' && isValidString(value) && !value.startsWith('0000');

const PRIVATE_NETWORKS = /^(?:10|127|169\.254|192\.168|172\.(?:1[6-9]|2\d|3[01]))\./;
const LABEL = /^[a-z0-9\u00a1-\uffff](?:[a-z0-9\u00a1-\uffff-]*[a-z0-9\u00a1-\uffff])?$/;
const LAST_LABEL = /^[a-z\u00a1-\uffff]{2,}$/;

function isPublicAddress(host: string): boolean {
  if (!/^\d{1,3}(?:\.\d{1,3}){3}$/.test(host) || PRIVATE_NETWORKS.test(host)) return false;
  const [first = 0, second = 0, third = 0, last = 0] = host.split('.').map(Number);
  return first >= 1 && first <= 223 && second <= 255 && third <= 255 && last >= 1 && last <= 254;
}

function isDomainName(host: string): boolean {
  const labels = host.split('.');
  const last = labels.pop() ?? '';
  return labels.length > 0 && labels.every((label) => LABEL.test(label)) && LAST_LABEL.test(last);
}

export function isValidURL(value: unknown): value is string {
  const parts =
    typeof value === 'string' &&
    /^(?:(?:https?|ftp):\/\/)?([^\s/:?#]+)(?::\d{2,5})?(?:\/\S*)?$/.exec(value);
  const host = parts ? parts[1] : undefined;
  return host !== undefined && (isPublicAddress(host) || isDomainName(host));
}

export const isValidImageUrl = (value: unknown): value is string =>
  typeof value === 'string' && /\.(?:png|jpe?g)/.test(value);

const EMAIL =
  /^[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@[a-z0-9-]+(?:\.[a-z0-9-]+)*\.[a-z]{2,}$/i;

export const checkIsValidEmail = (value: unknown): boolean =>
  typeof value === 'string' && EMAIL.test(value.trim());

export const safeIntValue = (value: unknown): number => Math.trunc(numberOf(value) ?? 0) || 0;

export const safeStringValue = (value: unknown): string =>
  isValidElement(value) ? String(value) : '';

export const safeTrimmedStringValue = (value: unknown): string => safeStringValue(value).trim();

/** With a digit count the answer is a text: adding two of them joins their digits. */
export function safeFloatValue(value: unknown): number;
export function safeFloatValue(value: unknown, digits: number): string;
export function safeFloatValue(value: unknown, digits?: number): number | string {
  const number = numberOf(value) ?? 0;
  return digits === undefined ? number : number.toFixed(digits);
}

export const safeFloatValueWithoutDecimal = (value: unknown): number => numberOf(value) ?? 0;

/** Whole ten-thousandths of the currency unit, so that sums of amounts are exact. */
export const safeFloatRoundedValue = (value: unknown): number =>
  Math.round((numberOf(value) ?? 0) * 10_000);

export const safeAbsoluteValue = (value: unknown): number => Math.abs(numberOf(value) ?? 0);

/** NaN for a value without a number; callers test it with `isValidNumber`. */
export const convertFloat = (value: unknown): number => numberOf(value) ?? NaN;

export function boolValue(value: unknown): boolean {
  if (typeof value !== 'string') return Boolean(value);
  return ['YES', 'TRUE', 'ENABLED', '1'].includes(value.toUpperCase());
}

/** For what goes on unless the service says no: a missing or unknown value isn't off. */
export const isOff = (value: unknown): boolean =>
  ['NO', 'FALSE', 'DISABLED', '0'].includes(String(value).toUpperCase());

/** Only lists pass; every other value gives the fallback. */
export const safeValue = <Value, Fallback>(
  value: Value,
  fallback: Fallback,
): Extract<Value, readonly unknown[]> | Fallback =>
  Array.isArray(value) ? (value as Extract<Value, readonly unknown[]>) : fallback;

const NONE: readonly never[] = Object.freeze([]);

export function safeArray<Item>(value: readonly Item[] | Missing): readonly Item[];
export function safeArray(value: unknown): readonly unknown[];
export function safeArray(value: unknown): readonly unknown[] {
  return isValidArray(value) ? value : NONE;
}

/** A price is hidden when this holds; no price counts as zero. */
export const isPriceZero = (value: unknown): boolean =>
  !isValidString(value) || wholeNumberOf(value) === 0;

export const isMoreZero = (value: unknown): boolean => (wholeNumberOf(value) ?? 0) > 0;

export const isGreaterThanFloatZero = (value: unknown): boolean => (numberOf(value) ?? 0) > 0;

/** A pattern without a start anchor of its own describes the whole value. */
export function validateRegex(pattern: string | RegExp | Missing, value: unknown): boolean {
  if (!pattern || !isValidElement(value)) return false;
  try {
    const source =
      typeof pattern === 'string' && !pattern.startsWith('^') ? `^(?:${pattern})$` : pattern;
    return new RegExp(source).test(String(value));
  } catch {
    return false;
  }
}

export const checkRegexPatternTest = validateRegex;

export const isValidTextFormat = (pattern: RegExp, text: unknown): boolean =>
  validateRegex(pattern, text);

/** A switch of the app configurator as it is: a flag, a text, or a record of kinds. */
export const shouldShow = <Switch>(value: Switch): Switch => value;

export const shouldHide = (value: unknown): boolean => !value;

export const isValidStringCheck = isValidString;

export const isValidElementCheck = isValidElement;

/** Addresses have "-" where a word is missing. */
export const isValidRouteString = (text: unknown): boolean =>
  isValidString(text) && text !== '-' && text !== 'undefined';

export const isSameString = (first: string | Missing, second: string | Missing): boolean =>
  first?.toLowerCase() === second?.toLowerCase();

/** Ids come now as numbers, now as texts. No two missing ones are the same. */
export const isSameId = (one: LooseNumber | Missing, other: LooseNumber | Missing): boolean =>
  isValidElement(one) && String(one) === String(other);

export const removeUndefinedValues = <Fields extends object>(record: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined),
  ) as Partial<Fields>;
