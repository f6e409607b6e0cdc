import type { AddOnOption } from '#/AppModules/MenuModule/AddOnModels';
import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { LooseFlag, LooseNumber, Outcome, Text } from '#/K3VBaseModule/Network/ServerModels';

/** An amount with its label; amounts come as texts with two decimals. */
export interface PriceRow {
  readonly label?: string;
  readonly value?: LooseNumber;
  /** The label as a template, with what fills it. */
  readonly message?: string;
  readonly message_value?: LooseNumber;
  readonly placeholder?: LooseNumber;
  readonly errorValue?: LooseNumber;
  /** Set by the app: "discount" for what comes off the total. */
  readonly type?: string;
  /** Set by the app. */
  readonly isDeliveryCharge?: boolean;
}

/** A deal or a cash discount. */
export interface CartDiscount extends PriceRow {
  readonly deal_item_id?: LooseNumber;
  /** False: the deal is incomplete; absent: it is no deal. */
  readonly deal_applied?: LooseFlag;
}

/** The row’s `message` names the code by "<placeholder>" and what it gives by "<message_value>". */
export interface CouponRow extends PriceRow {
  /** 3301: no tax is charged. */
  readonly message_code?: LooseNumber;
}

export interface TotalRow extends PriceRow {
  /** The tax that the prices include. */
  readonly tax_type?: string;
}

export interface TipRow extends PriceRow {
  readonly percent?: LooseNumber;
}

/** A dish that a coupon gives away. */
export interface FreeItem {
  readonly item?: MenuItemRecord &
    Pick<BasketLine, 'item_id' | 'quantity' | 'menu_price'> & {
      /** 1 when it can be had for that order type. */
      readonly delivery?: LooseNumber;
      readonly collection?: LooseNumber;
    };
  /** JSON: the add-ons that it comes with, and the groups that it asks for. */
  readonly addons?: string;
}

/** One of the free items to choose from. */
export type GiftItem = MenuItemRecord &
  Pick<BasketLine, 'item_id'> & {
    /** How many a coupon gives away. */
    readonly quantity?: LooseNumber;
    readonly addons?: string;
  };

export interface BasketAddOn extends AddOnOption {
  readonly item_addon_id?: LooseNumber;
  /** What `item_addon_cat` is called on its way to the service. */
  readonly cat_id?: LooseNumber;
  /** The path of one that was chosen under another; it ends with its own group and id. */
  readonly parent_path?: string | null;
  readonly menu_price?: LooseNumber;
}

/** One line of the basket as the service keeps it. */
export interface BasketLine {
  readonly id?: LooseNumber;
  /** The menu item. */
  readonly item_id?: LooseNumber;
  /** The ids of its subcategory and its category. */
  readonly subcat?: LooseNumber | null;
  readonly category_id?: LooseNumber;
  readonly name?: string;
  readonly second_language_name?: string;
  readonly quantity?: LooseNumber;
  readonly price?: LooseNumber;
  readonly menu_price?: LooseNumber;
  readonly totalPrice?: string;
  /** "BOGOF" or "BOGOH": buy one, get one free or for half; "NONE" otherwise. */
  readonly offer?: Text;
  /** The free or half-priced partner of such a pair. */
  readonly bogoFree?: LooseFlag;
  readonly free?: LooseFlag;
  readonly coupon_allowed?: LooseFlag;
  readonly addons?: readonly BasketAddOn[];
  readonly comments?: string;
  readonly misc?: unknown;
  readonly allergen?: unknown;
  /** Of the menu item: its calories, and its `restriction_tag`. */
  readonly nutrition?: MenuItemRecord['nutrition'];
  readonly customer_id?: LooseNumber;
  readonly sequence?: LooseNumber;
  readonly isDeleting?: boolean;
}

/** An error or a warning by its code, with the values that fill its text. */
export interface CodedMessage {
  readonly errorCode?: LooseNumber;
  readonly message_value?: LooseNumber;
  readonly placeholder?: LooseNumber;
  readonly errorValue?: LooseNumber;
}

export interface BasketRecord {
  readonly item?: readonly BasketLine[];
  /** Empty in place of `item` when the last line has gone. */
  readonly data?: readonly unknown[];
  readonly sub_total?: PriceRow;
  /** Tax that comes on top of the prices. */
  readonly vat?: PriceRow;
  readonly carry_bag?: PriceRow;
  readonly restaurant_service_charge?: PriceRow;
  readonly admin_fee?: PriceRow;
  readonly surcharge?: PriceRow;
  /** Further charges. */
  readonly charges?: readonly PriceRow[];
  readonly delivery_charge?: PriceRow;
  readonly online_discount?: PriceRow;
  readonly collection_discount?: PriceRow;
  readonly coupon?: CouponRow;
  readonly redeem_amount?: PriceRow;
  readonly redeem?: LooseFlag;
  readonly driver_tip?: TipRow;
  readonly card_service_fee?: PriceRow;
  readonly gift_card?: PriceRow;
  readonly total?: TotalRow;
  readonly coupon_code?: string | null;
  readonly universal_coupon?: unknown;
  /** What the coupon gives away. */
  readonly free_items?: readonly FreeItem[];
  /** The basket has earned one of the menu's free items. */
  readonly free_gift?: LooseFlag;
  readonly cart_discounts?: readonly CartDiscount[] | null;
  readonly comments?: string;
  readonly order_time?: {
    readonly deliveryTime?: unknown;
    readonly preparationTime?: unknown;
    /** Why the kitchen takes longer than usual. */
    readonly preparationTimeReason?: string | null;
    readonly deliveryTimeReason?: string | null;
  };
  readonly currency_symbol?: string;
  /** The order type: "delivery" or "to", "collection", "restaurant" … */
  readonly type?: string;
  readonly pre_order_time?: string | null;
  readonly customer_id?: LooseNumber | null;
  /** What keeps the order from being placed, in English. */
  readonly errors?: readonly string[];
  readonly warnings?: readonly (string | { readonly message?: string })[];
  readonly validation?: readonly CodedMessage[];
}

export interface CreatedBasket extends Outcome {
  /** The cart id that every request of the cart names. */
  readonly resource_id?: LooseNumber | null;
}

/** A menu item in the cart as the app counts it, ahead of the service. */
export interface CartEntry {
  readonly id?: LooseNumber;
  readonly quantity?: number;
  readonly item?: MenuItemRecord | BasketLine;
  readonly addOns?: readonly BasketAddOn[] | null;
  readonly customer_id?: LooseNumber;
  /** Of the press that made the entry. */
  readonly type?: string;
  readonly quantityType?: QuantityDirection | '';
  readonly fromBasket?: boolean;
  readonly fromFreeItems?: unknown;
}

/** Which line of the service stands for which menu item. */
export interface LineReference {
  readonly resourceID?: LooseNumber;
  readonly id?: LooseNumber;
  readonly offer?: Text;
  readonly addOns?: readonly BasketAddOn[];
  readonly item?: MenuItemRecord | BasketLine;
}

/** More or less of a menu item. */
export type ItemChange = CartEntry;

export type QuantityDirection = 'ADD' | 'MINUS';

/** What a line shows ahead of the service's answer. */
export interface InstantChange {
  /** Of the line. */
  readonly id?: LooseNumber;
  readonly quantity?: number;
  readonly isDeleting?: boolean;
}

/** A tap whose effect on the totals is shown ahead of the service. */
export interface LocalTap {
  readonly itemDetails: MenuItemRecord | BasketLine;
  readonly addOns?: readonly BasketAddOn[] | null;
  readonly fromBasket?: boolean;
  /** From the menu the count that is added, from the basket the line's new one. */
  readonly quantity?: number;
  readonly timeZone?: string | null;
  readonly userSelectedPreorderSlot?: string | null;
}

export interface FailedChange {
  readonly id?: LooseNumber;
  readonly resourceID?: LooseNumber;
  readonly action: ItemChange;
}

/** The add-ons that were last chosen with an item. */
export interface RepeatEntry {
  readonly item: { readonly id?: LooseNumber };
  readonly addOns?: readonly BasketAddOn[];
}

export interface RepeatAddOnState {
  readonly visibility: boolean;
  readonly items: readonly RepeatEntry[];
  readonly selectedID: LooseNumber | null;
  readonly quantity?: number;
  readonly addOnCatID?: LooseNumber | null;
  readonly editFromBasketPopup: boolean;
  readonly reOrderAddons: readonly BasketAddOn[];
  readonly reOrderMenuItem: MenuItemRecord | null;
}

/**
 * Why lines can't be ordered: another order type or time was chosen, a payment says so, or the menu
 * has lost them.
 */
export type ItemCause = 'orderType' | 'time' | 'payment' | 'menu';

interface MissingItem {
  readonly name?: Text;
  /** 4002: the item can't be had in so small a quantity. */
  readonly warning?: unknown;
}

/** What becomes of the cart when its order type changes, and of an order that is placed again. */
export interface OrderChangeAnswer extends CreatedBasket {
  readonly added_items?: readonly BasketLine[];
  readonly missing_items?: readonly MissingItem[];
  /** The add-ons that its lines may have. */
  readonly addons?: readonly BasketAddOn[];
}

export interface BasketUpdateAnswer extends CreatedBasket {
  /** Set when a line was added or changed. */
  readonly success?: unknown;
  readonly basket?: BasketRecord;
  readonly minimum_order?: LooseNumber;
  /** What delivery costs, and the sub-total above which it is free. */
  readonly charge?: LooseNumber;
  readonly free_delivery_above?: LooseNumber;
  /** Why the update wasn't taken. */
  readonly errors?: Readonly<Record<string, unknown>>;
  readonly error?: { readonly message?: string };
}

/** The lines that the chosen time can't serve, by name. */
export interface UnavailableItems {
  /** "all_items_missing" or "some_items_missing". */
  readonly status?: string;
  readonly items?: readonly BasketLine['name'][];
}

/** The tip's chip that was chosen, and its place in the row: a number is a percentage. */
export interface ChosenTip {
  readonly item?: string | number;
  readonly itemIndex?: number;
  readonly customTip?: LooseNumber | null;
}

/** What was given to the order beside its dishes, and the service hasn't answered yet. */
export interface Unanswered {
  readonly coupon?: string;
  /** An amount, or a text such as "10%". */
  readonly tip?: LooseNumber;
  /** Whether points are to pay a part. */
  readonly redeem?: boolean;
}

/** The look-up's answer with the code that was asked for, or its failure. */
export interface CouponAnswer {
  readonly coupon?: string;
  readonly message?: string;
  readonly coupon_type_id?: LooseNumber;
  readonly is_reseller_masking?: unknown;
  /** Of a failure. */
  readonly code?: LooseNumber;
}

export interface LoyaltyPoints {
  readonly loyalty_point_available?: LooseNumber;
  readonly message?: string;
  /** Of the newer scheme only: "ENABLED" when points can be redeemed. */
  readonly status?: string;
}

export interface GroupOrderRecord {
  readonly groupId?: LooseNumber;
  readonly resourceId?: LooseNumber;
  readonly userId?: LooseNumber;
  readonly storeId?: LooseNumber;
  readonly name?: string;
  readonly serviceType?: string;
  readonly status?: string;
  readonly shortUrl?: string;
}

/** A group order that its creator has given up, and that is to be closed. */
export interface LeftGroup {
  readonly groupId: LooseNumber;
  readonly storeID?: LooseNumber;
  /** The creator, if his session has ended: the group waits until he signs in again. */
  readonly ownerId?: LooseNumber;
}
