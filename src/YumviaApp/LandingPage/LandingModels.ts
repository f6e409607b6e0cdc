/*
 * Describes the countries, the short links and the 404 handling that the landing actions, requests
 * and reducer share. The fields are readonly, so a change to the state has to come as a new
 * object.
 */
import type { ListAnswer, LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';

export interface ListedCountry {
  readonly id: number;
  readonly name: string;
  readonly flag: string;
  readonly short_name: string;
  readonly iso: string;
  readonly host: string;
}

export type CountryList = ListAnswer<ListedCountry>;

export interface CheckAndHandle404 {
  readonly canShow404Image?: boolean;
  readonly currentRoute?: { readonly name: string; readonly path: string };
}

export interface ShortUrlLookup extends CheckAndHandle404 {
  readonly shortUrl?: string;
  readonly store_id?: LooseNumber;
}

export interface ShortUrlAnswer extends Outcome {
  /** The long address. */
  readonly url?: string;
  readonly short_url_id?: LooseNumber;
}

/**
 * The body of the report on an order. The short link's id isn't part of it, because the request
 * takes that from the cookie and puts it in the address.
 */
export interface ShortUrlConversion {
  readonly order_id: LooseNumber;
  readonly customer_id?: LooseNumber | null;
  readonly order_value?: LooseNumber | null;
  readonly customer_address?: string;
  readonly conversion: true;
}

export interface LandingState {
  /** An empty list before any countries have arrived. */
  readonly countryList: CountryList | readonly [];
  /**
   * Null until an answer or a decision on the 404 picture has set it.
   */
  readonly showShortUrl: boolean | null;
  readonly canShow404Image: boolean;
  /** The country that the app is changing to. */
  readonly switchingCountryId: number | null;
}
