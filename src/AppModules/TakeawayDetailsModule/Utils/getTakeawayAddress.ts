import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

interface AddressOfStore {
  readonly storeConfigAddress?: StoreConfiguration['address'] | null;
  readonly storeConfigNumber?: Text;
  readonly storeConfigStreet?: Text;
  readonly storeConfigTown?: Text;
  readonly storeConfigCity?: Text;
  readonly storeConfigPostcode?: Text;
}

/** "5 Micklegate, York, YO1 6JH". Without a postcode it ends in a comma and a blank. */
export function getTakeawayAddress(store: AddressOfStore): string {
  const { storeConfigAddress: whole, storeConfigNumber: number } = store;
  const { street, town, region } = typeof whole === 'object' && whole ? whole : {};
  const parts = [
    [store.storeConfigStreet, street],
    [store.storeConfigTown, town],
    [store.storeConfigCity, region],
  ].flatMap((choices) => choices.find(isValidString) ?? []);
  const start = isValidString(number) ? `${number} ` : '';
  const end = isValidString(store.storeConfigPostcode) ? store.storeConfigPostcode : '';
  return start + parts.map((part) => `${part}, `).join('') + end;
}
