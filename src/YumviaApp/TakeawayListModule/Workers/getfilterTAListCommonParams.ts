import { getPostocdeFromAddressState } from '#/AppModules/AddressModule/Utils/formState';
import { selectTAListMilesRestrictionConfig } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { selectSelectedAddress, selectSelectedPostcode } from '../TakeawayListSelectors';
import type { PartitionRequest } from '../Utils/filterTakeawayList';

/** The request with the searched postcode and the country's limit on distances, unless told not to. */
export function* getfilterTAListCommonParams({
  hasMileresriction = true,
  ...request
}: PartitionRequest & { readonly hasMileresriction?: boolean }) {
  if (!hasMileresriction) return request;
  const address = yield* select(selectSelectedAddress);
  const mileRestrictionConfig = yield* select(selectTAListMilesRestrictionConfig);
  const searched = yield* select(selectSelectedPostcode);
  const postcode = searched ?? (getPostocdeFromAddressState(address) || null);
  return { ...request, postcode, mileRestrictionConfig };
}
