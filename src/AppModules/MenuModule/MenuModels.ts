import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export interface MenuItemRecord {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly description?: string;
  readonly image?: string;
  readonly price?: LooseNumber;
  readonly offer?: string;
  readonly item_addon_cat?: unknown;
  /** Added by the app in its map of the items. */
  readonly categoryName?: string;
  readonly subCategoryName?: string;
}

export interface MenuSubcategory {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly item?: readonly MenuItemRecord[];
}

export interface MenuCategory {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly subcat?: readonly MenuSubcategory[];
}

/** One add-on, as it is offered or was chosen. */
export interface AddOnOption {
  readonly id?: LooseNumber;
  /** The group that holds it. */
  readonly item_addon_cat?: LooseNumber;
  readonly name?: string;
  readonly second_language_name?: string;
  readonly price?: LooseNumber;
  readonly quantity?: LooseNumber;
  /** "NONE", or a word such as "Less" or "No". */
  readonly modifier?: string;
}

/** An add-on that was chosen under another one; its id is the path to it, each step ending in "#". */
export interface NestedAddonRecord {
  readonly id: string;
  readonly parentId?: string;
  readonly itemId?: LooseNumber;
  readonly quantity?: number;
  readonly selectedAddonItem?: AddOnOption;
}

export interface RecentTakeawayOrders {
  readonly data?: readonly OrderRecord[];
}

export interface PreviousOrderData {
  readonly recentTakeawayOrdersItems: readonly MenuItemRecord[];
  readonly missingItemIds: ReadonlySet<LooseNumber>;
}

export interface OrderTypeAvailability {
  readonly delivery?: boolean;
  readonly collection?: boolean;
}

type ItemsById = Readonly<Record<string, MenuItemRecord>>;

/** What a filter run makes of the menu: what can be ordered on that day for that order type. */
export interface FilteredMenu {
  readonly uiFilteredMenu: readonly MenuCategory[] | null;
  readonly menuItemsObject: ItemsById | null;
  readonly menuAvailableObject: OrderTypeAvailability | null;
  readonly hasImageForAllCategories: boolean | null;
  readonly filterredFreeItems: readonly MenuItemRecord[] | null;
  readonly dealItemsObject: Readonly<Record<string, readonly MenuItemRecord[]>> | null;
}

export interface MenuState extends FilteredMenu {
  readonly lastSyncMenuVersion: LooseNumber | null;
  readonly currentFilteredMenuDay: string | null;
  readonly currentFilteredMenuOrderType: string | null;
  /** As the service sent it. */
  readonly menuResponse: readonly MenuCategory[] | null;
  readonly menuAddOnGroupResponse: ServerRecord | null;
  readonly itemId: LooseNumber | null;
  readonly isMenuAddonsLoading: boolean;
  readonly advanced_discounts: readonly AdvancedDiscountOffer[] | null;
  readonly isFromFooterClick: boolean;
  readonly nestedAddons: readonly NestedAddonRecord[];
  readonly showSelectAddressPopup: boolean;
  readonly selectedAddressFormAFP: ServerRecord | null;
  readonly showAskForPostCodePopUp: boolean;
  readonly metaTagsResponse: ServerRecord | null;
  readonly hasZeroPriceItem: boolean;
  readonly recentTakeawayOrdersResponse: RecentTakeawayOrders | readonly [];
  readonly menuSource: string | null;
  readonly previousOrderData: PreviousOrderData | null;
  readonly isDefaultOrderTypeUpdated: boolean;
  /** The user chose the order type of that store by hand. */
  readonly orderTypeUpdate: {
    readonly isOrderTypeUpdated: boolean;
    readonly storeId: LooseNumber;
  } | null;
  /** True: the menu is closed to this customer; null: not asked yet. */
  readonly isMenuRestriction: boolean | null;
  readonly isAlreadyRequested: boolean;
  /** The lowest price, with its add-ons, of each item that has none of its own. */
  readonly fromPriceCached: Readonly<Record<string, string>>;
}
