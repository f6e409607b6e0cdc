import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectDeliveryAddressAction } from '../AddressActions';
import type { AddressRecord } from '../AddressModels';
import { selectSavedAddress } from '../AddressSelectors';
import { isLocalAddress } from '../Utils/addressList';
import { handleToastMessage } from './handleToastMessage';
import { postAddress } from './postAddress';
import { updateLocalAddressList } from './updateLocalAddressList';

/** Answers whether the account has it now. */
function* moveToAccount({ id, ...record }: AddressRecord) {
  const isDeliveredTo = (yield* select(selectDeliveryAddress))?.id === id;
  try {
    const answer = yield* postAddress(record);
    if (answer?.outcome !== Constants.SUCCESS) return false;
    const saved = { ...record, id: answer.resource_id };
    yield* updateLocalAddressList(saved, id);
    if (isDeliveredTo) yield* put(selectDeliveryAddressAction(saved));
    return true;
  } catch (failure) {
    reportUnexpected(failure);
    if (isDeliveredTo) yield* put(selectDeliveryAddressAction(null));
    return false;
  }
}

/** After a sign-in, before the account's list is fetched. A second run sends nothing twice. */
export function* addLocalAddressToUser() {
  const onDevice = (yield* select(selectSavedAddress))?.data?.filter(isLocalAddress) ?? [];
  let hasFailed = false;
  for (const address of onDevice) {
    if (!(yield* moveToAccount(address))) hasFailed = true;
  }
  if (hasFailed) handleToastMessage(LOCALIZATION_STRINGS.ADD_ADDRESS_ERROR_MESSAGE);
}
