import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';

/** Only an address that the user keeps has all of these. */
export const isSavedAddress = (address: AddressRecord | null | undefined): boolean =>
  [
    address?.house_number,
    address?.address_line1,
    address?.address_line2,
    address?.postcode,
    address?.id,
  ].every((part) => isValidElement(part));
