import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { AddressRecord, AddressSaveAnswer } from '../AddressModels';
import { AddressNetwork } from '../AddressNetwork';
import { addressIdChangedAction } from '../AddressResultActions';
import { selectSavedAddress } from '../AddressSelectors';
import { noteNewId } from '../Utils/newIds';

/** Each change renews the time of the last one. */
export const saysTheSame = (saved: AddressRecord, { updated_at, ...sent }: AddressRecord) =>
  Object.entries(sent).every(([key, value]) => typeof value !== 'string' || saved[key] === value);

/** Adds an address to the account, or changes the one of that id. */
export function* saveInAccount(
  addressObj: AddressRecord,
  id?: LooseNumber,
): Generator<unknown, AddressSaveAnswer | undefined> {
  const isNew = id === undefined;
  const known = (yield* select(selectSavedAddress))?.data?.map((one) => one.id) ?? [];
  try {
    if (isNew) return yield* apiCall(AddressNetwork.makePostAddAddressCall, { addressObj });
    return yield* apiCall(AddressNetwork.makeUpdateAddressCall, { id, addressObj });
  } catch (failure) {
    // Only the answer may have been lost. Another try would make a second address; a change is refused
    // then, if the one before has renewed the id.
    const isGone = !isNew && valueAt(failure, ['status']) === 404;
    if (!isUnanswered(failure) && !isGone) throw failure;
    const book = (yield* apiCall(AddressNetwork.makeGetAddressCall))?.data;
    const candidates = isNew ? book?.filter((one) => !known.includes(one.id)) : book;
    const saved = candidates?.find((one) => saysTheSame(one, addressObj));
    if (!saved) throw failure;
    const { created_at, updated_at } = saved;
    return {
      outcome: Constants.SUCCESS,
      resource_id: saved.id ?? undefined,
      created_at,
      updated_at,
    };
  }
}

/** The account may keep a changed address under a new id. Whatever goes by the old one follows. */
export function* idAfterChange(id: LooseNumber, answer: AddressSaveAnswer | Missing) {
  const newId = answer?.resource_id ?? id;
  if (isSameId(newId, id)) return id;
  noteNewId(id, newId);
  yield* put(addressIdChangedAction(id, newId));
  return newId;
}
