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

export interface AddOnGroup {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly description?: string;
  readonly minimum?: LooseNumber;
  readonly maximum?: LooseNumber;
  /** "HALF AND HALF" for a dish in two halves. */
  readonly type?: string;
  /** Menu version 2: the group that follows. */
  readonly next_move?: LooseNumber;
  /** Menu version 3: its add-ons. */
  readonly next_moves?: readonly LooseNumber[];
}

export interface CatalogueAddOn {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly second_language_name?: string;
  readonly price?: LooseNumber;
  /** "radio", "multi" or "tick". */
  readonly type?: string;
  /** "YES" or "NO". */
  readonly preselected?: string;
  readonly minimum?: LooseNumber;
  readonly maximum?: LooseNumber;
  /** The menu item that it stands for. */
  readonly actualItemId?: LooseNumber;
  /** A JSON text. */
  readonly nutrition?: string;
  /** Menu version 2: the group that follows when it is chosen. */
  readonly next_move?: LooseNumber;
  /** Menu version 3: the groups that open under it. */
  readonly next_moves?: readonly LooseNumber[];
  /** Menu version 3.5: its group, and whether it is offered. */
  readonly item_addon_cat_id?: LooseNumber;
  readonly show_online?: unknown;
}

type ById<Row> = Readonly<Record<string, Row>>;

/** Each group with its add-ons, or in menu version 3.5 groups and add-ons apart. */
export type AddOnCatalogue =
  | ById<{ readonly category: AddOnGroup; readonly addon: readonly CatalogueAddOn[] }>
  | { readonly category: ById<AddOnGroup>; readonly addon: ById<CatalogueAddOn> };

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

/** What a filter run makes of the menu: what can be ordered on that day for that order type. */
export interface FilteredMenu {
  readonly uiFilteredMenu: readonly MenuCategory[] | null;
  readonly menuItemsObject: ById<MenuItemRecord> | null;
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
  readonly menuAddOnGroupResponse: AddOnCatalogue | null;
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
