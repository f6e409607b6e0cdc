import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../AddressModels';
import { getAddressSuccessAction } from '../AddressResultActions';
import { selectSavedAddress } from '../AddressSelectors';
import { beginAddressBookTurn } from './makeGetAddressCall';

/** Puts the address in the place of the entry of that id, also where it came under a new one. */
export function* updateLocalAddressList(address: AddressRecord, id: AddressRecord['id']) {
  const held = (yield* select(selectSavedAddress))?.data;
  if (!held) return;
  const data = held
    .filter((entry) => isSameId(entry.id, id) || !isSameId(entry.id, address.id))
    .map((entry) => (isSameId(entry.id, id) ? address : entry));
  beginAddressBookTurn();
  yield* put(getAddressSuccessAction({ data }));
}
