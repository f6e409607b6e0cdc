import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import type { AddressRecord } from '../AddressModels';
import { selectTAOrderType } from '../AddressSelectors';

/** What a takeaway search at an address asks for. Outside the UK a postcode is no place. */
export function* searchAround({ postcode, latitude, longitude }: AddressRecord) {
  const orderType = yield* select(selectTAOrderType);
  return isUKApp(yield* select(selectCountryId))
    ? { orderType, postCode: postcode ?? null, searchByAddress: false }
    : { orderType, postCode: null, searchByAddress: true, lat: latitude, lng: longitude };
}
