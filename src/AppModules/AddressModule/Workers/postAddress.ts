import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { select } from '#/K3VBaseModule/Store/effects';
import type { AddressRecord, AddressSaveAnswer } from '../AddressModels';
import { AddressNetwork } from '../AddressNetwork';
import { selectSavedAddress } from '../AddressSelectors';

export const saysTheSame = (saved: AddressRecord, sent: AddressRecord) =>
  Object.entries(sent).every(([key, value]) => typeof value !== 'string' || saved[key] === value);

/** Adds an address to the account. */
export function* postAddress(
  addressObj: AddressRecord,
): Generator<unknown, AddressSaveAnswer | undefined> {
  const known = (yield* select(selectSavedAddress))?.data?.map(({ id }) => id) ?? [];
  try {
    return yield* apiCall(AddressNetwork.makePostAddAddressCall, { addressObj });
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    // Only the answer may have been lost, and another try would then make a second address.
    const book = (yield* apiCall(AddressNetwork.makeGetAddressCall))?.data;
    const saved = book?.find((one) => !known.includes(one.id) && saysTheSame(one, addressObj));
    if (!saved) throw failure;
    const { id, created_at, updated_at } = saved;
    return { outcome: Constants.SUCCESS, resource_id: Number(id), created_at, updated_at };
  }
}
