import type { LooseNumber, ServerRecord, Text } from '#/K3VBaseModule/Network/ServerModels';

/** What an update of the whole basket is about. */
export interface BasketUpdateRequest {
  /** One of `BASKET_UPDATE_TYPE`. */
  readonly updateType: string;
  /** Instructions in place of those that the basket holds. */
  readonly allergyInfo?: string | null;
  /** The empty text takes the coupon off. */
  readonly coupon?: string | null;
  /** The cart that takes the place of the held one. */
  readonly newBasketId?: LooseNumber;
  /** The slots are checked already, so the way to pay stands. */
  readonly isFromPreorderSlots?: boolean;
  /** For analytics. */
  readonly storeId?: LooseNumber | null;
  readonly isFromReOrder?: boolean;
  /** The order type of an order that is placed again. */
  readonly sending?: string | null;
  readonly isLandscapeWebView?: boolean;
  /** The cart is an order that is paid by link. */
  readonly isPblOrder?: boolean;
}

interface Contact {
  readonly customers_id?: LooseNumber;
  readonly email?: Text;
  readonly firstname?: Text;
  readonly lastname?: Text;
  readonly phone?: Text;
  readonly country_code?: Text;
  /** The device's push token. */
  readonly notify_token?: string;
  readonly platform?: string;
  readonly os?: string;
  readonly browser?: string;
  readonly device?: string;
}

interface DeliveryAddress {
  readonly customer_address_id?: LooseNumber;
  readonly houseno?: string;
  readonly flat?: string;
  readonly address1?: string;
  readonly address2?: string;
  readonly postcode?: string;
  readonly area?: string;
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  /** Despite its name: the instructions for the driver. */
  readonly formatted_address?: string;
  readonly meta_address?: ServerRecord;
}

/** All that an order is beside its lines. */
export interface BasketUpdateBody extends Contact, DeliveryAddress {
  /** Asks for the whole basket in the answer. */
  readonly basket: true;
  readonly payment_mode: 'CARD' | 'CASH' | 'WALLET';
  readonly check_validation?: true;
  readonly isDealEnabled?: true;
  /** "to" is a delivery. */
  readonly sending?: 'collection' | 'to' | 'restaurant' | 'waiting';
  /** The empty text takes the coupon off. */
  readonly coupon_code?: string;
  readonly driver_tip?: LooseNumber;
  readonly contactless?: '1' | '0';
  readonly comments?: string;
  /** The answers to the takeaway's own questions. */
  readonly additionalInfo?: unknown;
  /** "YYYY-MM-DD HH:mm:ss"; null for as soon as possible. */
  readonly pre_order_time?: string | null;
  readonly preorder_time?: null;
  readonly table_id?: LooseNumber;
  readonly table_name?: string;
  /** Of an event order, as "HH:mm". */
  readonly wait?: string;
}

/** The card's reference goes under one of two names; without a card the block is empty. */
export interface GiftCardBlock {
  readonly cardCode?: string;
  readonly cardRefId?: string;
  readonly amount?: LooseNumber;
  readonly franchiseId?: LooseNumber;
  readonly isFranchise?: boolean;
  readonly giftCardServiceProvider?: string;
}
