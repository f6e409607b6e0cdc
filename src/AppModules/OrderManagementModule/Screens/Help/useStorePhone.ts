import { selectPhoneToDial } from '#/K3VBaseModule/Selectors/PhoneSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../../OrderManagementModels';
import { getStorePhoneNumber } from '../../Utils/helpContacts';

/** How a number of the order's takeaway, by default its own, is dialled from the app's country. */
export function useStorePhone(order: OrderRecord, phone = getStorePhoneNumber({ data: order })) {
  return useAppSelector((state) =>
    isValidString(phone) ? selectPhoneToDial(state, phone, order.store?.country_id) : undefined,
  );
}
