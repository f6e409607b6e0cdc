import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { CURRENCY, K3VConfig } from '#/K3VBaseModule/Config/CountryConfig';
import type { CountryCurrency } from '#/K3VBaseModule/Config/CountryModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidNumber } from './Guards';

export const getCurrency = <Value>(currency: Value): NonNullable<Value> | '' => currency ?? '';

export const getCurrencyFromStore = (
  store: Pick<StoreConfiguration, 'currency'> | Missing,
): LooseNumber => getCurrency(store?.currency);

/** The symbol of what a takeaway takes: its country may be another than the app's. */
export function getTakeawayCurrency(
  store: Pick<StoreConfiguration, 'currency'> | Missing,
  ofCountry: CountryCurrency | Missing,
): string {
  const code = String(store?.currency);
  if (ofCountry?.symbol && code === String(ofCountry.value)) return ofCountry.symbol;
  return K3VConfig.currency[code]?.symbol ?? getCurrency(ofCountry?.symbol);
}

export const getISOFromStore = (store: Pick<StoreConfiguration, 'country'> | Missing): string =>
  store?.country?.[0]?.iso ?? '';

interface OrderWithStore {
  readonly store?: { readonly currency?: LooseNumber | null } | null;
}

export const getCurrencyFromOrder = (order: OrderWithStore | Missing): LooseNumber =>
  order?.store?.currency ?? CURRENCY.POUNDS;

const SYMBOLS = new Map<number, string>([
  [0, CURRENCY.EURO],
  [1, CURRENCY.POUNDS],
  [3, CURRENCY.DOLLAR],
  [4, 'ع.د'],
  [5, CURRENCY.DOLLAR],
  [6, CURRENCY.DOLLAR],
  [7, CURRENCY.DOLLAR],
  [9, CURRENCY.DOLLAR],
  [10, CURRENCY.QUETZAL],
  [173, CURRENCY.NAIRA],
]);

/** The symbol of the service's code, which may come as text; the fallback when there is none. */
export function getCurrencyFromBasketResponse(code: unknown, fallback?: string | null): string {
  if (!isValidElement(code)) return getCurrency(fallback);
  // The empty text is no code, though it counts as zero.
  return (isValidNumber(code) && SYMBOLS.get(Number(code))) || CURRENCY.POUNDS;
}
