import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { AddressRecord } from '../AddressModels';

type Id = AddressRecord['id'];

/** By an id that an address had before, on the device or in the account: a form or a check may still hold it. */
const newIds = new Map<string, LooseNumber>();

export const forgetNewId = (id: Id) => void newIds.delete(String(id));

export function noteNewId(id: Id, newId: LooseNumber) {
  forgetNewId(newId);
  newIds.set(String(id), newId);
}

/** The id by which the account knows the address now. */
export function idNow<Asked extends Id>(id: Asked): Asked | LooseNumber {
  const newId = newIds.get(String(id));
  return newId === undefined ? id : idNow(newId);
}
