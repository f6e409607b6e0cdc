import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  LooseFlag,
  LooseNumber,
  ServerRecord,
  Text,
} from '#/K3VBaseModule/Network/ServerModels';
import type { AddOnCatalogue, AddOnOption, GroupSelection, NestedAddonRecord } from './AddOnModels';

type ById<Row> = Readonly<Record<string, Row>>;

export type Weekday =
  'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';

/** Dates are "YYYY-MM-DD", times "HH:mm:ss", both on the takeaway's clock. */
export interface MenuSchedule {
  readonly start_date?: Text;
  readonly end_date?: Text;
  readonly start_time?: Text;
  readonly end_time?: Text;
}

/** When a category, a subcategory or an item is sold. Of the flags only the number 1 is on. */
export interface MenuAvailability extends Readonly<Partial<Record<Weekday, LooseNumber>>> {
  readonly delivery?: LooseNumber;
  /** Dine-in goes by this too. */
  readonly collection?: LooseNumber;
  /** Only the first entry counts. */
  readonly schedule?: readonly MenuSchedule[] | null;
}

/** What categories, subcategories and items have in common. */
export interface MenuEntry extends MenuAvailability {
  readonly id?: LooseNumber;
  readonly host?: string;
  readonly name?: string;
  readonly image?: string;
  readonly show_online?: LooseNumber;
  readonly description?: string;
  readonly second_language_name?: string;
  readonly second_language_description?: string;
  readonly coupon_allowed?: LooseNumber;
  /** Stands in for a missing `image`. */
  readonly default_image?: string;
}

export interface Allergen {
  readonly allergenType?: string;
  /** "CONTAINS", or a weaker word such as "MAY_CONTAIN". */
  readonly levelOfContainment?: string;
}

export interface Calories {
  readonly value?: LooseNumber;
  readonly unit?: string;
}

export interface Nutrition {
  readonly calories?: Calories | null;
  /** Names the takeaway's rule that limits how many of it one order may hold. */
  readonly restriction_tag?: string;
}

export interface ItemMisc {
  /** In minutes. */
  readonly prep_time?: LooseNumber;
}

/** Dates are "YYYY-MM-DD", times "HH:mm". */
export interface OfferWindow {
  readonly startDate?: Text;
  readonly endDate?: Text;
  readonly startTime?: Text;
  readonly endTime?: Text;
}

export interface ItemDeal extends OfferWindow {
  readonly id?: LooseNumber;
  readonly name?: string;
}

export interface TimedDiscount extends OfferWindow {
  readonly price?: LooseNumber;
  readonly title?: string;
}

interface ItemFields extends MenuEntry {
  readonly price?: LooseNumber;
  /** "BOGOF", "BOGOH" or "NONE". */
  readonly offer?: Text;
  /** Menu version 2: its first add-on group. */
  readonly item_addon_cat?: LooseNumber | null;
  /** Menu version 3: its add-on groups. */
  readonly next_moves?: readonly LooseNumber[] | null;
  /** Menu version 3.5: its add-on groups. */
  readonly selections?: readonly GroupSelection[] | null;
  /** The id of its subcategory. */
  readonly subcat?: LooseNumber | null;
  /** Codes such as "GLUTEN_FREE". */
  readonly allergie?: readonly string[] | null;
  readonly '3d_image'?: Text;
  /** Mostly a JSON text. */
  readonly nutrition?: Nutrition | Text;
  /** How many of it one order may hold; 0 is no limit. */
  readonly minimum?: LooseNumber | null;
  readonly maximum?: LooseNumber | null;
  readonly promotion?: ServerRecord | null;
  readonly deals?: readonly ItemDeal[] | null;
  readonly discounts?: TimedDiscount | null;
}

/** An item as the server sends it, and as the item map and the deal map hold it. */
export interface MenuItemRecord extends ItemFields {
  /** A list of `Allergen` as JSON text. */
  readonly allergen?: Text;
  /** `ItemMisc` as JSON text. */
  readonly misc?: Text;
  /** Added in both maps. */
  readonly categoryName?: string;
  /** Added in the item map. */
  readonly subCategoryName?: string;
  /** Added in the deal map. */
  readonly subcategoryName?: string;
  /** Added in the item map when the customer has ordered it before. */
  readonly is_previous_order_item?: boolean;
  /** The add-ons that it had in that order. */
  readonly reorderAddons?: readonly AddOnOption[];
}

/** An item of the tree that the screens show: its JSON texts are read. */
export interface DisplayItem extends ItemFields {
  readonly allergen: readonly Allergen[] | null;
  readonly misc: ItemMisc | null;
  readonly calories: Calories | null;
  /** The cash price; 0 where the takeaway has none. */
  readonly dualPrice: LooseNumber;
}

export interface MenuSubcategory<Item = MenuItemRecord> extends MenuEntry {
  readonly item?: readonly Item[];
  /** Made by the app, not sent. */
  readonly isManual?: boolean;
}

export interface MenuCategory<Item = MenuItemRecord> extends MenuEntry {
  readonly subcat?: readonly MenuSubcategory<Item>[];
  /** Made by the app, not sent. */
  readonly isManual?: boolean;
}

/** The category of previous orders holds the item map's records; all others hold display items. */
export type ShownItem = DisplayItem | MenuItemRecord;
export type ShownCategory = MenuCategory<ShownItem>;

/** Which menu, or which add-on catalogue, is asked for. */
export interface MenuFile {
  readonly store_id: LooseNumber;
  /** Changes whenever the takeaway changes its menu. */
  readonly syncMenu?: LooseNumber;
  /** True for version 3.5, "ENABLED" for version 3. */
  readonly v3Status?: string | boolean;
  readonly menuVersion?: string;
  /** The weekday's name in lower case. */
  readonly day?: string;
}

/** The menu or the add-on catalogue: JSON, deflated and written as Base64. */
export interface PackedAnswer {
  readonly data?: Text;
}

export interface AdvancedDiscountsAnswer {
  readonly advanced_discounts?: readonly AdvancedDiscountOffer[] | null;
}

export interface MenuAccessAnswer {
  readonly data?: { readonly isMenuAllowed?: LooseFlag };
}

export interface AccessRequestAnswer {
  /** 709: the customer has asked before. */
  readonly code?: LooseNumber;
  readonly message?: string;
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

/** Every item that is shown, by its id. */
export type ItemMap = ById<MenuItemRecord>;

/** The items of each deal, by the deal's id. */
export type DealMap = ById<readonly MenuItemRecord[]>;

/** What a filter run makes of the menu: what can be ordered on that day for that order type. */
export interface FilteredMenu {
  readonly uiFilteredMenu: readonly ShownCategory[] | null;
  readonly menuItemsObject: ItemMap | null;
  readonly menuAvailableObject: OrderTypeAvailability | null;
  readonly hasImageForAllCategories: boolean | null;
  readonly filterredFreeItems: readonly MenuItemRecord[] | null;
  readonly dealItemsObject: DealMap | null;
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
  /** What the postcode modal's search has picked. */
  readonly selectedAddressFormAFP: {
    readonly addressObj?: AddressRecord | null;
    readonly addressText?: string | null;
  } | null;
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
    readonly storeId?: LooseNumber;
  } | null;
  /** True: the menu is closed to this customer; null: not asked yet. */
  readonly isMenuRestriction: boolean | null;
  readonly isAlreadyRequested: boolean;
  /** The lowest price, with its add-ons, of each item that has none of its own. */
  readonly fromPriceCached: Readonly<Record<string, string>>;
}
