/*
 * Builds the body of a basket update. An order paid by link gets a short body of its own;
 * otherwise the update type decides which fields are told, and a whole order joins customer,
 * details and the fields of its order type. A participant in a group leaves those of a whole order
 * out. Null and undefined are not the same here: JSON drops an undefined field, while null is
 * written out.
 */
import type { DeliveryLookupRequest } from '#/AppModules/AddressModule/AddressModels';
import type { DineInTableDetails } from '#/AppModules/DineInModule/DineInModels';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { formatDateString, isValidDate } from '#/K3VBaseModule/Utils/Dates';
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import type { GroupOrderRecord } from '../BasketModels';
import type { BasketUpdateBody, BasketUpdateRequest } from '../BasketUpdateModels';

const { VIEW, COUPON, SWIPE_CHECKOUT, NEW_BASKET, GIFT_CARD, CUSTOM_BASKET_FIELDS } =
  BASKET_UPDATE_TYPE;

interface Order {
  readonly userID?: LooseNumber;
  readonly orderType: string | Missing;
  readonly preOrderDate: string | Missing;
  readonly deliveryAddress: DeliveryLookupRequest;
  readonly contactFreeDelivery: boolean | Missing;
  readonly profileResponse: UserProfile | Missing;
  readonly pushNotificationToken: string | Missing;
  readonly orderComments: string | Missing;
  readonly paymentMode: string | Missing;
  readonly driver_tip?: LooseNumber;
  readonly dineInDetails: DineInTableDetails | Missing;
  readonly customFieldsPayload: unknown;
  readonly isDealEnabled: boolean;
}

interface UpdateData {
  readonly action: BasketUpdateRequest;
  readonly object: Order;
  readonly getBasket: Pick<BasketUpdateBody, 'basket' | 'payment_mode'>;
  /** The cart is an order that is paid by link, and not the held basket. */
  readonly isPblOrder?: boolean;
  /**
   * Spread before the fields of the order type, so the table_id of a restaurant order replaces
   * this one.
   */
  readonly eventOrderData?: Pick<BasketUpdateBody, 'table_id' | 'wait'>;
  /** Fills the basket of somebody else's group. */
  readonly groupParticipant?: boolean;
  readonly groupOrderData?: GroupOrderRecord | null;
}

/**
 * A delivery paid by card gives '1' when the customer wishes it. The same order paid in cash gives
 * '0', as does a collection, whatever the wish.
 */
export function getContactLessValue({
  contactFreeDelivery,
  orderType,
  paymentMode,
}: Pick<Order, 'contactFreeDelivery' | 'orderType' | 'paymentMode'>): '1' | '0' {
  const isPossible = orderType === ORDER_TYPE.DELIVERY && paymentMode !== PAYMENT_TYPE.CASH;
  return isPossible && contactFreeDelivery ? '1' : '0';
}

/** As the service writes it. A slot is kept by the 24-hour clock, and was once by the other. */
export function timeOfSlot(slot: string | Missing): string | null {
  // Only the 12-hour form ends in AM or PM, so a final m, large or small, picks the format: a slot
  // ending in '07:30 PM' and one ending in '19:30' come out as the same time.
  const format = /m$/i.test(slot ?? '')
    ? DATE_FORMAT.YYYY_MM_DD_hh_mm_A
    : DATE_FORMAT.YYYY_MM_DD_HH_mm;
  // A slot that can't be read as a time gives null, just as no slot does.
  const isTime = slot && isValidDate(slot, format);
  return isTime ? formatDateString(slot, format, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS) : null;
}

/**
 * Turns null into undefined, so that the field is left out. An empty text, 0 and false stay as
 * they are.
 */
const present = <Value>(value: Value): NonNullable<Value> | undefined => value ?? undefined;

/** The service writes the answers behind the notes: notes that are told alone would write over them. */
const commentsOf = ({ orderComments, customFieldsPayload }: Order) => ({
  comments: present(orderComments),
  additionalInfo: present(customFieldsPayload),
});

const customerOf = ({ profileResponse, pushNotificationToken }: Order) => ({
  ...deviceInformation,
  email: present(profileResponse?.email),
  firstname: present(profileResponse?.first_name),
  lastname: present(profileResponse?.last_name),
  phone: present(profileResponse?.phone),
  country_code: present(profileResponse?.phoneCountryCode),
  check_validation: true as const,
  notify_token: present(pushNotificationToken),
});

/**
 * pre_order_time is null and not undefined without a slot, so the body says that there is none
 * instead of keeping silent.
 */
const detailsOf = (order: Order): Partial<BasketUpdateBody> => ({
  pre_order_time: timeOfSlot(order.preOrderDate),
  preorder_time: null,
  contactless: getContactLessValue(order),
  driver_tip: isValidString(order.driver_tip) ? order.driver_tip : undefined,
});

/**
 * Differs from commentsOf in one point: missing answers go out as null here and are not left out.
 */
const deliveryOf = ({ deliveryAddress: address, ...order }: Order): Partial<BasketUpdateBody> => ({
  sending: 'to',
  houseno: address.house_number,
  flat: address.flat ?? '',
  address1: address.address_line1,
  address2: address.address_line2,
  postcode: address.postcode,
  area: address.area,
  latitude: address.latitude,
  longitude: address.longitude,
  comments: present(order.orderComments),
  additionalInfo: order.customFieldsPayload ?? null,
  formatted_address: address.instructions,
  customer_address_id: address.customer_address_id,
  meta_address: address.meta_address,
});

/**
 * Spread last in a whole order, after detailsOf. That order lets a restaurant order set
 * pre_order_time back to null although a slot was chosen. A waiting order carries no notes, and an
 * unknown or missing type adds nothing, not even `sending`.
 */
function orderTypeFields(order: Order): Partial<BasketUpdateBody> {
  switch (order.orderType) {
    case ORDER_TYPE.COLLECTION:
      return { sending: 'collection', ...commentsOf(order) };
    case ORDER_TYPE.DELIVERY:
      return deliveryOf(order);
    case ORDER_TYPE.RESTAURANT:
      return {
        ...commentsOf(order),
        table_id: order.dineInDetails?.table_id,
        table_name: order.dineInDetails?.table_name,
        sending: 'restaurant',
        pre_order_time: null,
        preorder_time: null,
      };
    case ORDER_TYPE.WAITING:
      return { sending: 'waiting' };
    default:
      return {};
  }
}

function fieldsOfType({ action, object }: UpdateData): Partial<BasketUpdateBody> {
  // No coupon leaves the field out, but an empty text stays in the body.
  const coupon_code = present(action.coupon);
  switch (action.updateType) {
    case VIEW:
    case SWIPE_CHECKOUT:
    case NEW_BASKET:
      return {
        coupon_code,
        ...customerOf(object),
        ...detailsOf(object),
        ...orderTypeFields(object),
      };
    case COUPON:
      return { coupon_code, ...deviceInformation };
    case GIFT_CARD:
      return deviceInformation;
    case CUSTOM_BASKET_FIELDS:
      // additionalInfo must stand after the spread: commentsOf would leave missing answers
      // undefined, and this update has to mention them even then.
      return { ...commentsOf(object), additionalInfo: object.customFieldsPayload ?? null };
    default:
      return {};
  }
}

/**
 * Must name the same types as the first cases of fieldsOfType. A type that is added only there
 * would send a participant's own address and name with the group's order.
 */
const WHOLE_ORDER: readonly string[] = [VIEW, SWIPE_CHECKOUT, NEW_BASKET];

/** Other updates say only what is new, and keep their place in the queue. */
export const tellsWholeOrder = ({ updateType }: BasketUpdateRequest): boolean =>
  WHOLE_ORDER.includes(updateType);

/** The body of an update of the whole basket. */
export function formAPIData(data: UpdateData): BasketUpdateBody {
  const { action, object, groupParticipant = false } = data;
  // Of an order behind a link only the customer is new; all else here describes the held basket.
  if (data.isPblOrder) {
    // Returns before the held basket is looked at, so its payment mode, coupon, slot and address
    // can't slip into the other order.
    const customers_id = object.userID;
    return { basket: true, payment_mode: 'CARD', customers_id, ...customerOf(object) };
  }
  // The order is the creator's: a participant's own name, address, slot or seat would send it elsewhere.
  const isOthersOrder = groupParticipant && tellsWholeOrder(action);
  // A participant who views the basket sends the getBasket fields, the customers_id from the
  // group's record and perhaps isDealEnabled, no more. With a coupon the same participant still
  // adds its code and the device. A false isDealEnabled becomes undefined and is left out.
  return {
    ...data.getBasket,
    ...(groupParticipant ? {} : data.eventOrderData),
    customers_id: groupParticipant ? data.groupOrderData?.userId : object.userID,
    isDealEnabled: object.isDealEnabled || undefined,
    ...(isOthersOrder ? {} : fieldsOfType(data)),
  };
}
