/*
 * Builds the request body that carries a guest's contact details and address for one order. The
 * address is first given numeric coordinates and stripped of its id, then the contact fields are
 * put into a base request. Only an order sent as ORDER_TYPE_TO gets the address fields on top; any
 * other type returns the base alone.
 */
import type { AddressRecord, GuestProfileRequest } from '#/AppModules/AddressModule/AddressModels';
import { CHECK_ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isValidElement, isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';

const { ORDER_TYPE_DELIVERY, ORDER_TYPE_TO } = CHECK_ORDER_TYPE;

interface GuestOrder {
  readonly storeId: LooseNumber | Missing;
  readonly orderId: LooseNumber | Missing;
  readonly newAddressObj?: AddressRecord | null;
  readonly guestProfile?: ServerRecord | null;
  readonly orderType: string | Missing;
  readonly comment?: string | null;
}

function withNumericPosition(address: AddressRecord): AddressRecord {
  const { latitude, longitude } = address;
  // Converts only when both are text, so "51.5" and "-0.1" become 51.5 and -0.1; a mixed or
  // numeric pair passes through unchanged.
  return typeof latitude === 'string' && typeof longitude === 'string'
    ? { ...address, latitude: Number(latitude), longitude: Number(longitude) }
    : address;
}

/** The first of these that holds a value: records name their fields in two ways. */
const textOf = (...values: readonly unknown[]) => values.find(isValidElement)?.toString();

export function createGuestUserRequest(order: GuestOrder): GuestProfileRequest {
  // Taking the id out here also keeps it out of deliveryAddress below, which sends the rest of the
  // record whole.
  const { id: _id, ...address } = withNumericPosition(order.newAddressObj ?? {});
  const guest = order.guestProfile ?? {};
  const sending = order.orderType === ORDER_TYPE_DELIVERY ? ORDER_TYPE_TO : order.orderType;
  // The guest's own phone goes before the address's, and keeps digits alone: "+44 7400 123456" is
  // sent as "447400123456".
  const request = {
    storeId: order.storeId,
    orderId: order.orderId,
    postcode: address.postcode,
    mobileNo: textOf(guest.phone, address.mobileNo)?.replace(/\D/g, ''),
    email: textOf(guest.email, guest.emailId),
    firstName: textOf(guest.first_name, guest.firstName),
    lastName: textOf(guest.last_name, guest.lastName),
    sending,
    ...(isValidNotEmptyString(order.comment) && { comments: order.comment }),
  };
  if (sending !== ORDER_TYPE_TO) return request;
  return {
    ...request,
    addressLine1: textOf(address.address_line1, address.addressLine1),
    addressLine2: textOf(address.address_line2, address.addressLine2),
    latitude: address.latitude,
    longitude: address.longitude,
    flat: address.flat,
    houseNumber: textOf(address.house_number, address.houseNumber),
    deliveryInstructions: address.delivery_instructions || '',
    deliveryAddress: address,
  };
}
