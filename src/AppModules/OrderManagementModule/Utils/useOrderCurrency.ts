import { selectCurrencyFromS3Config } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getCurrencyFromBasketResponse } from '#/K3VBaseModule/Utils/Money';
import type { OrderRecord } from '../OrderManagementModels';
import { getStoreDetailsForOrder } from './orderGetters';

/** The symbol of the order's own currency, else of its takeaway's, else of the country's. */
export function useOrderCurrency({ id, currency, store }: OrderRecord): string {
  const ofListed = useAppSelector(
    ({ orderManagementState }) =>
      getStoreDetailsForOrder(orderManagementState.orderListObject, id)?.currency,
  );
  const ofCountry = useAppSelector(selectCurrencyFromS3Config);
  if (isValidString(currency)) return String(currency);
  return getCurrencyFromBasketResponse(ofListed ?? store?.currency, ofCountry);
}
