import type {
  AddressRecord,
  AddressState,
  GeocodedPlace,
} from '#/AppModules/AddressModule/AddressModels';
import { extractAddress } from '#/AppModules/AddressModule/Utils/extractAddress';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';

/** An address in one line, spaced as analytics has always had it. */
export function addressStringFromAddressObj(
  address: AddressRecord | Missing,
  withLine2 = false,
): string {
  if (!address) return '';
  const { house_number, flat, address_line1, address_line2, area, postcode } = address;
  const lines = [flat, address_line1, withLine2 ? address_line2 : '', area];
  return [
    isNonEmptyString(house_number) ? `${house_number} ` : '',
    ...lines.filter(isNonEmptyString).map((line) => ` ${line}, `),
    isNonEmptyString(postcode) ? ` ${postcode}` : '',
  ].join('');
}

export const isCollectionOrder = ({ orderType }: { readonly orderType: Text }): boolean =>
  orderType?.toLowerCase() === ORDER_TYPE.COLLECTION;

interface OrderPlace {
  readonly orderType: Text;
  readonly takeAwayAddress?: Text;
  readonly deliveryAddress: AddressRecord | Missing;
}

export const getDeliveryAddressForQCFlow = (order: OrderPlace): AddressRecord | '' =>
  isCollectionOrder(order) ? '' : (order.deliveryAddress ?? '');

/** Where the order is handed over. */
export const getAddressForQCFlow = (order: OrderPlace): string =>
  isCollectionOrder(order)
    ? (order.takeAwayAddress ?? '')
    : addressStringFromAddressObj(order.deliveryAddress);

/** The user has an address book that isn't empty. */
export const hasDeliveryAddress = ({
  addressResponse,
}: Pick<AddressState, 'addressResponse'>): boolean => isArrayNonEmpty(addressResponse?.data);

/** The place that was found lies in another postcode than the address; nothing when one is missing. */
export function isDifferentPostCodeFromLocation(
  place: GeocodedPlace | Missing,
  address: AddressRecord | Missing,
  country: CountryRecord | Missing,
): boolean | undefined {
  const found = country ? extractAddress(place, country)?.postcode : undefined;
  return found && address?.postcode ? found !== address.postcode : undefined;
}
