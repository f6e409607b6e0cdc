import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { addressParts } from '#/AppModules/AddressModule/Utils/addressParts';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { asUKPostcode } from '#/K3VBaseModule/Utils/Postcodes';
import { setSelectedAddressAction } from '../TakeawaySearchActions';

/** No address is known for some postcodes, and that of the last search would name another place. */
export function* forgetAddressOfOtherPostcode(postCode: string) {
  const last = yield* select(selectedAddressState);
  const postcode = asUKPostcode(postCode);
  if (asUKPostcode(addressParts(last ?? {}).postcode) !== postcode)
    yield* put(setSelectedAddressAction({ postcode }));
}
