import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isRecord } from '#/K3VBaseModule/Utils/records';

/** An outside firm whose customers alone may order at a takeaway. */
export interface Partner {
  readonly key?: string;
  readonly name?: string;
  /** The address of its logo. */
  readonly image?: string;
  readonly storeId?: LooseNumber;
}

type StoreId = LooseNumber | Missing;

/** The configuration has a list, or a record by key. */
export const partnersOf = (partners: unknown): readonly (readonly [string, Partner])[] =>
  isRecord(partners) || Array.isArray(partners)
    ? Object.entries(partners).filter((entry): entry is [string, Partner] => isRecord(entry[1]))
    : [];

const entryOf = (storeId: StoreId, partners: unknown) =>
  partnersOf(partners).find(([, partner]) => partner.storeId === storeId);

export const getPartnerByStoreId = (storeId: StoreId, partners: unknown): string =>
  entryOf(storeId, partners)?.[0] ?? '';

export const getPartnerInfo = (storeId: StoreId, partners: unknown): Partner | null =>
  entryOf(storeId, partners)?.[1] ?? null;

export const isStoreIdMatchingPartner = (storeId: StoreId, partners: unknown): boolean =>
  entryOf(storeId, partners) !== undefined;

export const isPartnerLoginRequired = isStoreIdMatchingPartner;
