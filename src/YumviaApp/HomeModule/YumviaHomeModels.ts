import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface RecentOrders extends ServerRecord {
  readonly data?: readonly ServerRecord[];
}

export interface FooterLink extends ServerRecord {
  readonly name?: string;
  readonly url?: string;
}

export interface YumviaHomeState {
  readonly recentTakeawayResponse: ServerRecord | null;
  readonly recentOrdersResponse: RecentOrders | null;
  readonly yumviaTotalSavings: (ServerRecord & { readonly totalSavings?: LooseNumber }) | null;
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
