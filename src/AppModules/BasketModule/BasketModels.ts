import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** An amount with its label; amounts come as texts with two decimals. */
export interface PriceRow extends ServerRecord {
  readonly label?: string;
  readonly value?: LooseNumber;
  readonly message?: string;
}

export interface BasketAddOn extends ServerRecord {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly price?: LooseNumber;
  readonly quantity?: LooseNumber;
  readonly item_addon_id?: LooseNumber;
  readonly item_addon_cat?: LooseNumber;
}

/** One line of the basket as the service keeps it. */
export interface BasketLine extends ServerRecord {
  readonly id?: LooseNumber;
  /** The menu item. */
  readonly item_id?: LooseNumber;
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

export interface BasketRecord extends ServerRecord {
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
  readonly total?: ServerRecord & { readonly value?: LooseNumber; readonly tax_type?: string };
  readonly coupon_code?: string;
  readonly cart_discounts?: readonly PriceRow[];
  readonly comments?: string;
  readonly order_time?: { readonly deliveryTime?: unknown; readonly preparationTime?: unknown };
  readonly currency_symbol?: string;
}

export interface CreatedBasket extends ServerRecord {
  /** The cart id that every request of the cart names. */
  readonly resource_id?: LooseNumber | null;
}

/** A menu item in the cart as the app counts it, ahead of the service. */
export interface CartEntry extends ServerRecord {
  readonly id?: LooseNumber;
  readonly quantity?: number;
  readonly item?: MenuItemRecord | BasketLine;
  readonly addOns?: readonly ServerRecord[] | null;
}

/** Which line of the service stands for which menu item. */
export interface LineReference {
  readonly resourceID?: LooseNumber;
  readonly id?: LooseNumber;
  readonly offer?: string;
  readonly addOns?: readonly ServerRecord[];
  readonly item?: ServerRecord;
}

/** More or less of a menu item. */
export interface ItemChange extends CartEntry {
  /** "ADD" or "MINUS". */
  readonly quantityType?: string;
  readonly fromBasket?: boolean;
}

export interface FailedChange {
  readonly id?: LooseNumber;
  readonly resourceID?: LooseNumber;
  readonly action: ItemChange;
}

/** The add-ons that were last chosen with an item. */
export interface RepeatEntry {
  readonly item: { readonly id?: LooseNumber };
  readonly addOns?: readonly ServerRecord[];
}

export interface RepeatAddOnState {
  readonly visibility: boolean;
  readonly items: readonly RepeatEntry[];
  readonly selectedID: LooseNumber | null;
  readonly quantity?: number;
  readonly addOnCatID?: LooseNumber | null;
  readonly editFromBasketPopup: boolean;
  readonly reOrderAddons: readonly ServerRecord[];
  readonly reOrderMenuItem: ServerRecord | null;
}

/** What becomes of the cart when its order type changes. */
export interface OrderChangeAnswer extends ServerRecord {
  readonly resource_id?: LooseNumber;
  readonly added_items?: readonly unknown[];
  readonly missing_items?: readonly unknown[];
}

export interface GroupOrderRecord extends ServerRecord {
  readonly groupId?: LooseNumber;
  readonly resourceId?: LooseNumber;
  readonly userId?: LooseNumber;
  readonly storeId?: LooseNumber;
  readonly name?: string;
  readonly serviceType?: string;
  readonly status?: string;
  readonly shortUrl?: string;
}

export interface CustomFieldOption extends ServerRecord {
  readonly id?: LooseNumber;
  readonly label?: string;
  readonly isSelected?: boolean;
  readonly template_fields?: readonly {
    readonly id?: LooseNumber;
    readonly isRequiredEnabled?: boolean;
  }[];
}

/** A question that the takeaway asks at checkout. */
export interface CustomField extends ServerRecord {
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
