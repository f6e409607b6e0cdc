import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface RecentOrders {
  readonly data?: readonly OrderRecord[];
}

export interface FooterLink {
  readonly key?: string;
  /** The key of a localized text, or the text itself. */
  readonly text?: string;
  readonly view_id?: string;
  /** A route's name where `redirect` is "navigation", an address where it is "web_link". */
  readonly link?: string;
  readonly redirect?: string;
}

export interface FooterLinks {
  readonly links?: readonly FooterLink[];
}

/** Read whole. */
export type WeekSavings = ServerRecord & { readonly totalSavings?: LooseNumber };

export interface FoundPlaces {
  readonly result?: readonly ServerRecord[];
  readonly data?: readonly ServerRecord[];
}

export interface YumviaHomeState {
  /** Nothing reads its fields. */
  readonly recentTakeawayResponse: object | null;
  readonly recentOrdersResponse: RecentOrders | null;
  readonly yumviaTotalSavings: WeekSavings | null;
  readonly autocompletePlaces: readonly ServerRecord[] | null;
  readonly getDeliveryCollectionPopup: boolean;
  readonly userDeliveryCollectionPopup: boolean;
  readonly postcode: string | null;
  /** Something outside, such as a notification or a link, has opened the app. */
  readonly isAppOpen: boolean;
  readonly footerUsefulLinks: readonly FooterLink[];
  /** The section of the web footer that is open. */
  readonly footerExpansion: string | null;
}
