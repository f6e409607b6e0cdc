import { getCountryById } from '#/K3VBaseModule/Config/CountryData';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryList } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getFormattedTAPhoneNumber } from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { OrderRecord } from '../../OrderManagementModels';
import { getStorePhoneNumber } from '../../Utils/helpContacts';

/** How a number of the order's takeaway, by default its own, is dialled from the app's country. */
export function useStorePhone(order: OrderRecord, phone = getStorePhoneNumber({ data: order })) {
  const countryId = order.store?.country_id;
  const country = useAppSelector((state) => getCountryById(selectCountryList(state), countryId));
  const isAbroad = useAppSelector((state) => !isSameId(country?.id, selectCountryId(state)));
  return isValidString(phone)
    ? getFormattedTAPhoneNumber(phone, country?.iso, isAbroad)
    : undefined;
}
