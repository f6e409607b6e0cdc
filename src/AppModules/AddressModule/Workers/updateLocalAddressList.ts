import { put, select } from '#/K3VBaseModule/Store/effects';
import type { AddressRecord } from '../AddressModels';
import { getAddressSuccessAction } from '../AddressResultActions';
import { selectSavedAddress } from '../AddressSelectors';
import { beginAddressBookTurn } from './makeGetAddressCall';

/** Puts the address in the place of the entry of that id, also where it came under a new one. */
export function* updateLocalAddressList(address: AddressRecord, id: AddressRecord['id']) {
  const held = (yield* select(selectSavedAddress))?.data;
  if (!held) return;
  const data = held
    .filter((entry) => entry.id === id || entry.id !== address.id)
    .map((entry) => (entry.id === id ? address : entry));
  beginAddressBookTurn();
  yield* put(getAddressSuccessAction({ data }));
}
