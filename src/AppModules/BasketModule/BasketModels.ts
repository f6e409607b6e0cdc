import type { AddOnOption, MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { LooseNumber, Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** An amount with its label; amounts come as texts with two decimals. */
export interface PriceRow {
  readonly label?: string;
  readonly value?: LooseNumber;
  readonly message?: string;
}

/** A deal or a cash discount. */
export interface CartDiscount extends PriceRow {
  readonly deal_item_id?: LooseNumber;
  /** False: the deal is incomplete; absent: it is no deal. */
  readonly deal_applied?: boolean;
}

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
  readonly offer?: string;
  /** The free or half-priced partner of such a pair. */
  readonly bogoFree?: unknown;
  readonly free?: unknown;
  readonly coupon_allowed?: unknown;
  readonly addons?: readonly BasketAddOn[];
  readonly comments?: string;
  readonly misc?: unknown;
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
  readonly sub_total?: PriceRow;
  readonly delivery_charge?: PriceRow;
  readonly online_discount?: PriceRow;
  readonly collection_discount?: PriceRow;
  readonly coupon?: PriceRow;
  readonly redeem_amount?: PriceRow;
  readonly redeem?: unknown;
  readonly driver_tip?: PriceRow;
  readonly card_service_fee?: PriceRow;
  readonly gift_card?: PriceRow;
  readonly total?: PriceRow & { readonly tax_type?: string };
  readonly coupon_code?: string;
  readonly cart_discounts?: readonly CartDiscount[];
  readonly comments?: string;
  readonly order_time?: { readonly deliveryTime?: unknown; readonly preparationTime?: unknown };
  readonly currency_symbol?: string;
  /** What keeps the order from being placed, in English. */
  readonly errors?: readonly string[];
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
  readonly offer?: string;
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

/** The order of a pay link, by the link's code or by its own id. */
export interface PayByLinkTarget {
  readonly short_code?: string | null;
  readonly order_id?: LooseNumber | null;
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

/** What becomes of the cart when its order type changes, and of an order that is placed again. */
export interface OrderChangeAnswer extends CreatedBasket {
  readonly added_items?: readonly unknown[];
  readonly missing_items?: readonly unknown[];
}

export interface BasketUpdateAnswer extends CreatedBasket {
  readonly basket?: BasketRecord;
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
  readonly customTip?: unknown;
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

export interface PaymentProviderAnswer extends Outcome {
  /** The gateway's name, as "checkout" or "adyen". */
  readonly data?: { readonly dw_gateway?: string | null };
}

/** How a payment went, or the page on which it goes on. */
export interface PaymentAnswer extends Outcome {
  readonly url?: string;
  /** The reason, or what has sold out meanwhile. */
  readonly message?: string | OrderChangeAnswer;
  readonly verifyToken?: string;
}

/** Whether the takeaway's rules allow what is in the basket; `data.status` false stops the order. */
export interface TaggedItemsAnswer extends Outcome {
  readonly data?: { readonly status?: boolean; readonly message?: string };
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

export interface CustomFieldOption {
  readonly id?: LooseNumber;
  readonly label?: string;
  readonly isSelected?: boolean;
  readonly template_fields?: readonly {
    readonly id?: LooseNumber;
    readonly isRequiredEnabled?: boolean;
  }[];
}

/** A question that the takeaway asks at checkout. */
export interface CustomField {
  readonly id?: LooseNumber;
  /** "text", "radio", "checkbox" or "select". */
  readonly type?: string;
  readonly value?: string | null;
  readonly minimumLength?: LooseNumber;
  readonly required?: boolean;
  readonly isEnabled?: boolean;
  readonly isVisible?: boolean;
  readonly options?: readonly CustomFieldOption[];
  /** Of a field that another field's option reveals. */
  readonly tempId?: string;
  readonly isTemplateField?: boolean;
}

export type FieldErrors = Readonly<Record<string, string>>;

/** A payment on its way; it waits in this form while an address is added. Never stored: see `cvv`. */
export interface PaymentAction {
  readonly paymentType?: string | null;
  readonly showToastMessage?: unknown;
  readonly isLandscapeTabletWebDevice?: boolean;
  readonly proceedCheckout?: boolean;
  readonly cvv?: string | null;
  readonly isFromInstantCheckout?: boolean;
  readonly paymentPayload?: ServerRecord;
  readonly applePaySession?: unknown;
  readonly isFromBasketScreen?: boolean;
}
